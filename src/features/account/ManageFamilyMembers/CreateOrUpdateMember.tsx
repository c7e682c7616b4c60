import type { StaticScreenProps } from '@react-navigation/native';
import { getMember } from '../../../services/requests/profile';
import { useAuth } from '../../../state/AuthProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { goBack, open } from '../../../state/navigation';
import { useLoad } from '../../../state/useLoad';
import { HeaderAnimatedTolV2 } from '../../../ui/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { ListState } from '../../../ui/ListState/ListState';
import { MemberEditor } from './MemberEditor';

type Props = StaticScreenProps<{ memberId?: number } | undefined>;

const ways = {
  onSaved: () => open('manageFamilyMembersListing', { refresh: true }),
  onQuit: () => open('manageFamilyMembersListing'),
};

/** Adds a family member, or changes the one with `memberId`. */
export default function CreateOrUpdateMember({ route }: Props) {
  const memberId = route.params?.memberId;
  return memberId ? <StoredMember key={memberId} memberId={memberId} /> : <MemberEditor {...ways} />;
}

function StoredMember({ memberId }: { memberId: number }) {
  const { translate } = useLocalization();
  const uuid = useAuth().profile?.uuid;
  const { data, hasFailed, reload } = useLoad(uuid, async () => {
    const { data: member } = await getMember(uuid as string, memberId);
    if (!member || !Object.keys(member).length) throw new Error('no such member');
    return { ...member, id: memberId };
  });
  if (data) return <MemberEditor {...ways} member={data} />;
  return (
    <HeaderAnimatedTolV2
      title={translate('managefamilymembers', 'updatefamilydetails_Header')}
      headerType="no-stepper"
      showCloseBtn
      onPressClose={goBack}
    >
      {hasFailed && <ListState hasFailed onRetry={reload} />}
    </HeaderAnimatedTolV2>
  );
}
