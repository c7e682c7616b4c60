/*
 * Loads the symptoms and the possible durations in one request, lets the patient tick several
 * symptoms and passes their ids on together with the durations, which the next screen shows
 * without loading them. Ticking the entry named by otherSymptoms adds a text field that must be
 * filled in before going on. chosen holds the very objects of the loaded list, and both the check
 * marks and toggle() compare them by reference.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { type ComponentProps, type ComponentRef, useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { otherSymptoms } from '@/features/shared/EntryRules/constants';
import { diagnosisList, type SymptomOption } from '@/services/requests/doctorConsultation';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { CheckBox } from '@/ui/choices/CheckBox/CheckBox';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { DialogBox } from '@/ui/sheets/DialogBox';
import { SymptomPage } from './components/SymptomPage';
import { type ConsultationJourneyParams, leaveFor, modeOf, patientOf, placeAfterQuitting } from './journey';

type Props = StaticScreenProps<ConsultationJourneyParams | undefined>;

const CLICK = 'tolmar:premium:fdc:select symptoms';

/** The symptom picker. */
export default function SymptomsList({ route: { params = {} } }: Props) {
  const { translate, language } = useLocalization();
  const { linkClick } = useAnalytics();
  const { data, hasFailed, reload } = useLoad('', async () => (await diagnosisList()).data.data);
  const [chosen, setChosen] = useState<SymptomOption[]>([]);
  const [others, setOthers] = useState('');
  const [isMissing, setIsMissing] = useState(false);
  const list = useRef<ScrollView>(null);
  // Derived from chosen instead of being stored, so the text field and its check cannot drift from
  // the tick. It compares name, not nameInBd, and so works the same in both languages.
  const isDescribed = chosen.some(({ name }) => name === otherSymptoms);
  const mode = modeOf(params);

  // Keeps the order of ticking: with A and B chosen, toggling A leaves B, and toggling A again
  // gives B, A.
  function toggle(symptom: SymptomOption) {
    setChosen(chosen.includes(symptom) ? chosen.filter((other) => other !== symptom) : [...chosen, symptom]);
    if (symptom.name === otherSymptoms) setTimeout(() => list.current?.scrollToEnd(), 500); // after the text box has appeared or disappeared
  }

  // The checks come before linkClick, so a refused press is not reported as a click on next.
  function next() {
    if (!chosen.length) return showErrorToast(translate('freedoctorconsultation', 'checkbox_toast_msg'));
    if (isDescribed && !others.trim()) return setIsMissing(true);
    linkClick(CLICK, 'next');
    // Taken out of rest because SymptomsDays receives them under other names; the old keys do not
    // travel on beside the new ones.
    const { firstName, lastName, id, ...rest } = params;
    // A journey opened from outside has no mode yet.
    if (!mode) return open('FreeDoctorConsultation', patientOf(params));
    // The typed text outlives the unticking of its symptom, hence the test of isDescribed: " cough
    // " is passed on as "cough" while the entry is ticked and as undefined once it is not.
    open('SymptomsDays', {
      ...rest,
      selectedFirstName: firstName,
      selectedLastName: lastName,
      associateId: id,
      symptoms: chosen.map((symptom) => String(symptom.id)),
      symptomsDuration: data?.symptomDuration,
      others: isDescribed ? others.trim() : undefined,
    });
  }

  // While the first request runs there is neither data nor a failure, so ListState stays away. It
  // appears for an empty list, or for a failure that leaves no symptoms to show.
  return (
    <SymptomPage
      question={translate('freedoctorconsultation', 'symptoms_header')}
      mode={mode}
      scrollRef={list}
      onNext={next}
      onClose={() => linkClick(CLICK, 'close')}
      onQuit={() => leaveFor(placeAfterQuitting(params, true))}
    >
      {data?.symptoms.map((symptom) => (
        <View key={symptom.id} style={styles.row}>
          <CheckBox
            checked={chosen.includes(symptom)}
            onClick={() => toggle(symptom)}
            text={language === 'bd' ? symptom.nameInBd : symptom.name}
          />
        </View>
      ))}
      {isDescribed && (
        <Description
          value={others}
          isError={isMissing}
          onChangeText={(text) => {
            // Typing removes the error mark even if the text is still blank; next() checks it
            // again.
            setOthers(text);
            setIsMissing(false);
          }}
        />
      )}
      {!data?.symptoms.length && (data || hasFailed) ? <ListState hasFailed={hasFailed} onRetry={reload} /> : null}
    </SymptomPage>
  );
}

/** The free-text field for symptoms that are not in the list. */
function Description(props: Pick<ComponentProps<typeof DialogBox>, 'value' | 'isError' | 'onChangeText'>) {
  const { translate } = useLocalization();
  const box = useRef<ComponentRef<typeof DialogBox>>(null);
  // Runs once per mount. The field is mounted only while its symptom is ticked, so each new tick
  // moves the focus here, and the earlier text returns because the parent keeps it.
  useEffect(() => box.current?.focus(), []);
  return (
    <DialogBox
      {...props}
      ref={box}
      label={translate('freedoctorconsultation', 'symptoms_field')}
      maxLength={100}
      height={120}
      bottomTextType="countup"
      showErrMsg={false}
      style={styles.description}
    />
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: COLORS.gray },
  description: { marginTop: 16 },
});
