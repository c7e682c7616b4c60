/*
 * Sends the measures to the server in up to two steps, first to the profile if the user wants
 * that, and then with the BMI as a result. Both steps report a refusal as false, which `save`
 * turns into a toast.
 */
import { bodyMassIndex } from '@/base/risk';
import { isMyself, type SelectedProfile } from '@/features/vitalis/Assessments/selectedProfile';
import type { BodyMeasures } from '@/features/vitalis/Assessments/useBodyMeasures';
import { useSaveAnswers } from '@/features/vitalis/Assessments/useSaveAnswers';
import { device } from '@/platform/device';
import { eventBasedPushNotifi } from '@/services/requests/notifications';
import { calculateBMIResult, saveProfileData } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { open } from '@/state/navigation';
import { CONSTANTS } from './constants';

/** Saves the BMI and opens the result. After a failure the screen stays open, and the user can retry. */
export function useBmiCalculation(item: SelectedProfile) {
  const { setProfile } = useAuth();
  const { save } = useSaveAnswers();
  const myself = isMyself(item);
  const { id } = item;

  async function saveToProfile(uuid: string, measures: BodyMeasures) {
    // The user's own measures go as one string, such as "5.50,70"; a relative's go as separate
    // fields with the id.
    const body = myself ? { payload: `${measures.height},${measures.weight}` } : { id, ...measures };
    const { status } = await saveProfileData(uuid, body, 'height_weight', !myself);
    if (status !== 200) return false;
    // The signed-in profile holds the user's own measures, so a relative's must not be written
    // into it.
    if (myself)
      setProfile(
        (current) => current && { ...current, height: Number(measures.height), weight: Number(measures.weight) },
      );
    return true;
  }

  return (measures: BodyMeasures, isSaving: boolean) =>
    save(
      async (uuid) => {
        // Not awaited, and its failure is ignored, so the notification can neither delay nor
        // prevent the result.
        eventBasedPushNotifi(uuid, device.os, 'BMI').catch(() => {});
        // If the profile is refused, no result is recorded either, and a retry repeats both steps.
        if (isSaving && !(await saveToProfile(uuid, measures))) return false;
        const bmi = bodyMassIndex(measures.height, measures.weight);
        // Spreading false adds nothing, so the user's own record has no `associateId`.
        const record = { ...measures, result: bmi, ...(!myself && { associateId: id }) };
        const { status } = await calculateBMIResult(record, uuid);
        return status === 200 && bmi;
      },
      (bmi) =>
        open('BmiResults', {
          bmi,
          checked: isSaving,
          item: isSaving ? { ...item, ...measures } : item,
          journey: myself ? CONSTANTS.MYSELF : CONSTANTS.FAMILY,
        }),
    );
}
