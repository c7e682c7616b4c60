import type { ComponentProps } from 'react';
import { getMember } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { MemberEditor } from './MemberEditor';

type Editor = Omit<ComponentProps<typeof MemberEditor>, 'member'>;

/** The member form: empty, or with what the server keeps of the member. */
export function KnownMember({ memberId, ...editor }: Editor & { memberId?: number }) {
  return memberId ? <StoredMember key={memberId} memberId={memberId} {...editor} /> : <MemberEditor {...editor} />;
}

function StoredMember({ memberId, ...editor }: Editor & { memberId: number }) {
  const { translate } = useLocalization();
  const uuid = useAuth().profile?.uuid;
  const { data, hasFailed, reload } = useLoad(uuid, async () => {
    const { data: member } = await getMember(uuid as string, memberId);
    return { ...member, id: memberId };
  });
  if (data) return <MemberEditor {...editor} member={data} />;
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
