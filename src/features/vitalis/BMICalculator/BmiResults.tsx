/*
 * Shows a calculated BMI with its meaning and offers what to do next. The values come from the
 * route or, when the screen is reopened by name alone, from those remembered in the lead form
 * state; without either, the user picks a person. The band decides which next step is offered and
 * whether closing leaves a flag for the dashboard. Closing refreshes the lists and triggers the
 * rating before it leaves, while the back key returns to the form.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { bmiBandOf } from '@/base/risk';
import { fontStyles } from '@/base/theme/theme';
import { CreateAccountLink } from '@/features/vitalis/Assessments/CreateAccountLink';
import { getToastMessages, useShowSavedToProfile } from '@/features/vitalis/Assessments/getToastMessages';
import { NextStep } from '@/features/vitalis/Assessments/NextStep';
import { noteGoodResult } from '@/features/vitalis/Assessments/noteGoodResult';
import { PoweredbyZH } from '@/features/vitalis/Assessments/PoweredbyZH';
import type { SelectedProfile } from '@/features/vitalis/Assessments/selectedProfile';
import { useResultParams } from '@/features/vitalis/Assessments/useResultParams';
import { BmiCalculatorUrl, BmiCalculatorWaveId } from '@/services/surveyLinks';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useTimeout } from '@/state/hooks/useTimeout';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { FontedText } from '@/ui/text/FontedText';
import BMISelectMember from './BMISelectMember';
import { BmiBar } from './components/BmiBar';
import { type BmiJourney, CONSTANTS } from './constants';

export type BmiResultParams = {
  /** With two decimals. */
  bmi: string;
  /** Whether height and weight were also saved to the profile. */
  checked: boolean;
  /**
   * Includes the entered height and weight if they were saved; otherwise it still has the values
   * from before.
   */
  item: SelectedProfile;
  /**
   * Only `MYSELF` selects the texts that address the user; any other value gives those for a
   * relative.
   */
  journey: BmiJourney;
};
type Props = StaticScreenProps<BmiResultParams | undefined>;

/** Shows the member picker if there is no BMI in the parameters. */
export default function BmiResults({ route }: Props): React.JSX.Element {
  // Remembered values may be incomplete, or `{}` after a logout, hence the defaults and the check
  // for a BMI.
  const { bmi, item = {}, journey = CONSTANTS.FAMILY } = useResultParams('BmiResults', route.params);
  if (!bmi) return <BMISelectMember />;
  // `checked` is read from the route only, so a result restored from memory does not announce the
  // saving again.
  return <Result bmi={bmi} item={item} journey={journey} checked={!!route.params?.checked} />;
}

/** The BMI on its scale, what it means, and the next step. */
function Result({ bmi, item, journey, checked }: BmiResultParams) {
  const { translate } = useLocalization();
  const showSavedToProfile = useShowSavedToProfile();
  const isStillOpen = useIsStillOpen();
  const isSelf = journey === CONSTANTS.MYSELF;
  // A good result means the "Acceptable" band alone; the bands on both sides of it count as not
  // good.
  const isGood = bmiBandOf(bmi) === 'Acceptable';
  // Passes a new parameter object each time, which makes `BmiDetail` reset its fields to the
  // values in `item`.
  const calculateAgain = () => open('BmiDetail', { item, journey });
  // The hardware key does the same as the recalculate button, so it leads to the form whatever
  // screen came before.
  useBackKey(calculateAgain);
  // The toast follows 100 ms after opening, and only if the measures went to the profile too.
  useTimeout(() => showSavedToProfile(getToastMessages(isSelf).HW_TOAST_MESSAGE), checked ? 100 : null);

  // The order matters: the flag must be stored before the dashboard opens, as it is read there.
  async function close() {
    // `noteGoodResult` swallows its own errors, so failing storage cannot keep the user on this
    // screen.
    if (isGood) await noteGoodResult(); // the home tab reads it
    emit('refreshMyHealthList');
    emit('refreshOpinatScreen', {
      uri: BmiCalculatorUrl,
      title: 'Rate BMI Calculator',
      showOpinat: true,
      waveId: BmiCalculatorWaveId,
    });
    // The user may have left while the flag was being written; opening the dashboard then would
    // pull them away from where they went.
    if (isStillOpen()) open('dashboard');
  }
  // Only the name, relationship and id go on to the next step, not the birth date or measures.
  const { firstName, lastName, relationship, id } = item;
  return (
    <View style={styles.page}>
      <HeaderAnimatedTol
        title={translate('bmicalculator', 'bmi_result_title').trim()}
        isProgressBar={false}
        showCloseBtn
        closeHandler={close}
        childrenContainerStyles={styles.content}
      >
        <FontedText role="heading" text={translate('bmicalculator', 'bmi_range_title')} style={styles.heading} />
        <BmiBar bmi={bmi} isMyself={isSelf} />
        <PoweredbyZH />
        <View style={styles.buttons}>
          <NextStep
            isGood={isGood}
            texts={{
              MyHealth: translate('bmicalculator', 'try_other_assessments_button'),
              FreeDoctorUpgradeSplash: translate('bmicalculator', 'unlock_free_doctor_consultation'),
              FreeDoctorConsultation: translate('bmicalculator', 'consult_doctor_button'),
            }}
            person={{ firstName, lastName, relationship, id }}
          />
          <OrvantaButton
            isFullWidth
            variant="secondary"
            text={translate('bmicalculator', 're_calculate_bmi_button')}
            onPress={calculateAgain}
          />
          <CreateAccountLink prevRoute="BmiResults" />
        </View>
      </HeaderAnimatedTol>
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 24, paddingHorizontal: 16 },
  heading: { ...fontStyles.h3, marginTop: 24 },
  buttons: { gap: 12, marginBottom: 24 },
});
