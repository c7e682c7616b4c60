import type { StaticScreenProps } from '@react-navigation/native';
import { emit } from '@/base/events';
import { MemberPicker } from '@/features/vitalis/Assessments/MemberPicker';
import type { Member } from '@/state/hooks/useFamilyMembers';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, openByName } from '@/state/navigation';

/** `resultPage` means that the user's own result was just shown, so the result lists are stale. */
type Props = StaticScreenProps<{ prevRoute?: string; tabName?: string; resultPage?: boolean } | undefined>;

export default function SelectMember({ route }: Props) {
  const { translate } = useLocalization();
  const { prevRoute, tabName, resultPage } = route.params ?? {};

  function start(selectedProfile: Member) {
    const myself = selectedProfile.relationship?.toLowerCase() === 'myself';
    const { dateOfBirth, membership, id } = selectedProfile;
    const associateId = myself ? null : id;
    open('FamilyMemeberAssessment', {
      prevRoute,
      tabName,
      dateOfBirth,
      membership,
      associateId,
      myself,
      selectedProfile,
    });
  }
  function close() {
    if (resultPage) emit('refreshMyHealthList');
    openByName(prevRoute ?? 'dashboard', { screen: tabName });
  }
  return (
    <MemberPicker
      title={translate('diabetesriskassessment', 'select_profile_page_title')}
      onMemberSelect={start}
      onClickAddMember={() => open('MemberDetail', { prevRoute, tabName })}
      onPressClose={close}
    />
  );
}
