import type { StaticScreenProps } from '@react-navigation/native';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { MemberPicker } from '../Assessments/MemberPicker';
import type { Origin } from '../Assessments/selectedProfile';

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
