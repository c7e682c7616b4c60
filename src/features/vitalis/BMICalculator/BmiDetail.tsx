/*
 * Takes a person's height and weight and hands them to the BMI calculation, which saves them and
 * opens the result. The outer component decides whether there is a person to assess, and owns what
 * must outlive the form: the checkbox and a count of openings. The inner form holds the fields,
 * validates them on submit and asks before it is closed with values in it.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BodyFields } from '@/features/vitalis/Assessments/BodyFields';
import { canBeAssessed, isMyself, type SelectedProfile } from '@/features/vitalis/Assessments/selectedProfile';
import { useBodyMeasures } from '@/features/vitalis/Assessments/useBodyMeasures';
import { useTimeout } from '@/state/hooks/useTimeout';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Checkbox } from '@/ui/choices/Checkbox';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import BMISelectMember from './BMISelectMember';
import { type BmiJourney, CONSTANTS } from './constants';
import { useBmiCalculation } from './useBmiCalculation';

type Params = { item?: SelectedProfile; journey?: BmiJourney };
type Props = StaticScreenProps<Params | undefined>;

/** One person's height and weight; shows the member picker if no person is given. */
export default function BmiDetail({ route }: Props): React.JSX.Element {
  const { item, journey } = route.params ?? {};
  // Parameters are compared by identity, so each navigation with a new object counts as an
  // opening, even if its contents are equal. Starting from the current parameters keeps the first
  // render from counting as a second opening.
  const [opening, setOpening] = useState({ params: route.params, number: 0 });
  // Kept outside `Calculator`, whose state is lost when its key changes, so the choice is still
  // there for a recalculation.
  const [isSaving, setIsSaving] = useState(false);
  // Setting state during render makes React start over before it renders the children, so the old
  // form never appears with the new person. The condition ends the loop: once the parameters are
  // stored they are equal, and the number has gone from 0 to 1.
  if (opening.params !== route.params) setOpening({ params: route.params, number: opening.number + 1 });
  // Must stay below the hooks, which have to run in the same order on every render. It also
  // narrows `item`, which `Calculator` requires.
  if (!canBeAssessed(item)) return <BMISelectMember />;
  // The key resets the form to the stored values when a result navigates back here.
  return (
    <Calculator key={opening.number} item={item} journey={journey} isSaving={isSaving} onCheckSaving={setIsSaving} />
  );
}

type CalculatorProps = Params & {
  /**
   * Required here, unlike in `Params`, as the caller has already checked the person.
   */
  item: SelectedProfile;
  isSaving: boolean;
  onCheckSaving: (isSaving: boolean) => void;
};

function Calculator({ item, journey, isSaving, onCheckSaving }: CalculatorProps) {
  const { translate } = useLocalization();
  const [isQuitting, setIsQuitting] = useState(false);
  const stay = () => setIsQuitting(false);
  const calculate = useBmiCalculation(item);
  // The rules apply to stored values too. A weight of "70" passes, "70.5" and "070" are invalid,
  // "0" is too small, and an empty field is required.
  const { fields, read } = useBodyMeasures(item, {
    required: translate('bmicalculator', 'field_error'),
    invalid: 'Enter a valid number.',
    tooSmall: CONSTANTS.MINIMUM_VALUE_ERROR_TEXT,
  });
  const isEmpty = !item.height && !fields.kilograms.value;
  // A result passes on `MYSELF` or `FAMILY`, never `ADDFAMILY`, so recalculating for a new member
  // does not repeat this toast.
  useMemberSavedToast(journey === CONSTANTS.ADDFAMILY);

  return (
    <View style={styles.page}>
      <HeaderAnimatedTol
        title={translate('bmicalculator', isMyself(item) ? 'bmi_detail_title_self' : 'bmi_detail_title_family')}
        isProgressBar={false}
        showCloseBtn
        closeHandler={() => (isEmpty ? goBack() : setIsQuitting(true))}
        keyboardShouldPersistTaps="handled"
        childrenContainerStyles={styles.content}
      >
        <View style={styles.fields}>
          <BodyFields {...fields} weightLabel={translate('bmicalculator', 'weight_field')} weightMaxLength={3} />
          <Checkbox isChecked={isSaving} onCheck={onCheckSaving}>
            {translate('bmicalculator', 'save_to_profile_title').trim()}
          </Checkbox>
        </View>
        <View style={styles.foot}>
          <OrvantaButton
            isFullWidth
            text={translate('bmicalculator', 'calculate_bmi_button')}
            onPress={() => {
              // `read` shows the errors itself and returns undefined, so nothing is sent while a
              // field is invalid.
              const measures = read();
              if (measures) calculate(measures, isSaving);
            }}
          />
        </View>
      </HeaderAnimatedTol>
      <ToastPopup />
      <QuitQuestion
        isVisible={isQuitting}
        modalHeight="auto"
        title={translate('bmicalculator', 'quit_modal_header')}
        description={translate('bmicalculator', 'quit_modal_description')}
        button={translate('bmicalculator', 'quit_modal_button')}
        onQuit={goBack}
        onClose={stay}
      />
    </View>
  );
}

/**
 * Confirms that the new member was stored, 100 ms after the form opens; otherwise the delay is
 * null.
 */
function useMemberSavedToast(isWanted: boolean) {
  const { translate } = useLocalization();
  // Limiting the number to 1, 2 or 3 lets the compiler check the composed translation keys.
  const line = (number: 1 | 2 | 3) => translate('bmicalculator', `add_family_toast_line${number}`);
  useTimeout(
    () =>
      OrvantaToast.show({ type: 'success', text1: <MarkedParagraph text={`${line(1)}**${line(2)}**${line(3)}`} /> }),
    isWanted ? 100 : null,
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 16 },
  fields: { gap: 12, marginVertical: 24 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', marginBottom: 16 },
});
