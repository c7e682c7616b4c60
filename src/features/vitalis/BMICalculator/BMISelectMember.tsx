/*
 * Asks whom the BMI is for: a chosen person leads to the calculator, adding a member to the form
 * for one, and closing to the dashboard.
 */
import { MemberPicker } from '@/features/vitalis/Assessments/MemberPicker';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

export default function BMISelectMember() {
  const { translate } = useLocalization();
  return (
    <MemberPicker
      title={translate('bmicalculator', 'select_profile')}
      onMemberSelect={(item) => open('BmiDetail', { item })}
      onClickAddMember={() => open('FamilyMemberDetail')}
      onPressClose={() => open('dashboard')}
    />
  );
}
