import { NewMember } from '@/features/vitalis/Assessments/NewMember';
import { replace } from '@/state/navigation';
import { CONSTANTS } from './constants';

/** Replaces the form, so that going back from the calculator leads to the list with the new member. */
export default function BMIAddMember() {
  return <NewMember onSaved={(item) => replace('BmiDetail', { item, journey: CONSTANTS.ADDFAMILY })} />;
}
