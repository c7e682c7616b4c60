import type { StaticScreenProps } from '@react-navigation/native';
import { MemberPicker } from '@/features/vitalis/Assessments/MemberPicker';
import type { Origin } from '@/features/vitalis/Assessments/selectedProfile';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

type Props = StaticScreenProps<Origin | undefined>;

export default function CalorieSelectMember({ route }: Props) {
  const { translate } = useLocalization();
  return (
    <MemberPicker
      title={translate('caloriecalculator', 'select_profile_title')}
      onMemberSelect={(selectedProfile) => open('CalorieJourney', { ...route.params, selectedProfile })}
      onClickAddMember={() => open('CalorieAddMember', { routeData: route.params })}
      onPressClose={() => open('dashboard')}
    />
  );
}
