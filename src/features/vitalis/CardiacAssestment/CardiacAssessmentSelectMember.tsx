import type { StaticScreenProps } from '@react-navigation/native';
import { MemberPicker } from '@/features/vitalis/Assessments/MemberPicker';
import type { Origin } from '@/features/vitalis/Assessments/selectedProfile';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

type Props = StaticScreenProps<Origin | undefined>;

export default function CardiacAssessmentSelectMember({ route }: Props) {
  const { translate } = useLocalization();
  return (
    <MemberPicker
      title={translate('cardiacassessment', 'select_profile_page_header')}
      onMemberSelect={(selectedProfile) => open('CardiacJourney', { selectedProfile, ...route.params })}
      onClickAddMember={() => open('CardiacAssessmentMemberDetail', { routeData: route.params })}
      onPressClose={() => open('dashboard')}
    />
  );
}
