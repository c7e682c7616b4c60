/*
 * Lets the patient pick one duration, saves it together with the symptoms handed over in the route
 * params, and only then shows a sheet whose button starts the consultation. The mode decides where
 * that button leads: audio leaves the journey and prompts a phone call, while video and chat open
 * their own screens with the remaining journey params. isReady links the two steps: a successful
 * save sets it, and starting or dismissing the sheet clears it.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { logs } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { config } from '@/config';
import { promptCall } from '@/platform/callHotline';
import { keyValueStore } from '@/platform/keyValueStore';
import { type SymptomOption, saveSymptoms } from '@/services/requests/doctorConsultation';
import { FreeAudioCallUrl, FreeAudioCallWaveId } from '@/services/surveyLinks';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { Radio } from '@/ui/choices/Radio';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import { SymptomPage } from './components/SymptomPage';
import {
  type ConsultationJourneyParams,
  leaveFor,
  modeOf,
  placeAfterConsultation,
  placeAfterQuitting,
} from './journey';

type Props = StaticScreenProps<ConsultationJourneyParams | undefined>;

/**
 * The keys are spelled out because they follow no common pattern: audio uses video_audio_label, so
 * a key cannot be built from the mode.
 */
const startLabels = { video: 'video_start_label', audio: 'video_audio_label', chat: 'chat_start_label' } as const;

/**
 * Shown both when the request fails and when the answer reports no success.
 */
const notSaved = {
  en: 'Your answers could not be saved. Please try again.',
  bd: 'আপনার উত্তরগুলো সেভ করা যায়নি। অনুগ্রহ করে আবার চেষ্টা করুন।',
};

/** Asks how long the symptoms have lasted, then starts the consultation. */
export default function SymptomsDays({ route: { params = {} } }: Props) {
  const { translate, language } = useLocalization();
  const notSavedText = useOwnTexts(notSaved);
  const { profile } = useAuth();
  const oneAtATime = useOneAtATime();
  // Undefined until a choice is made. next() compares with undefined instead of testing for
  // truthiness, so an id of 0 would still count as an answer.
  const [duration, setDuration] = useState<SymptomOption['id']>();
  const [isReady, setIsReady] = useState(false);
  // Whatever stays in journey travels on to the video or chat screen, so the answers, the title
  // and the next route are taken out here. The empty defaults let the screen open without params;
  // it then shows ListState in place of the choices.
  const { title: _title, nextRoute: _next, symptoms = [], symptomsDuration = [], others, ...journey } = params;
  const mode = modeOf(params);

  const next = () =>
    duration === undefined
      ? showErrorToast(translate('freedoctorconsultation', 'option_toast_msg'))
      : oneAtATime(async () => {
          const answers = { uuid: profile?.uuid, durationId: String(duration), symptoms };
          const { data } = await saveSymptoms({ ...answers, ...(others && { 'Other symptom': others }) });
          // Throwing sends a refused save down the same path as a failed request: the toast
          // appears, the sheet stays hidden and the chosen duration is kept for another try.
          if (!data.success) throw new Error('not saved');
          setIsReady(true);
        }).catch(() => showErrorToast(notSavedText));

  // The sheet is hidden first, because isReady would otherwise stay true for as long as this
  // screen remains mounted. A journey without a mode falls through to DoctorChat.
  function start() {
    setIsReady(false);
    if (mode === 'audio') call(params);
    else open(mode === 'video' ? 'DoctorVideoCall' : 'DoctorChat', journey);
  }

  return (
    <>
      <SymptomPage
        question={translate('freedoctorconsultation', 'symptoms_days_title').replace(' ?', '?')}
        mode={mode}
        onNext={next}
        onQuit={() => leaveFor(placeAfterQuitting(params, false))}
      >
        {symptomsDuration.length ? (
          <RadioGroup value={duration} onValueChange={setDuration} direction="column">
            {symptomsDuration.map(({ id, name, nameInBd }) => (
              <View key={id} style={styles.row}>
                <Radio value={id} label={language === 'bd' ? nameInBd : name} />
              </View>
            ))}
          </RadioGroup>
        ) : (
          <ListState />
        )}
      </SymptomPage>
      <ExitAlert
        isVisible={isReady}
        titleText=""
        descriptionText={translate('freedoctorconsultation', 'exit_modal_text')}
        showSecondaryBtn={false}
        primaryButtonText={mode && translate('freedoctorconsultation', startLabels[mode])}
        onPressPrimaryButton={start}
        onPressClose={() => setIsReady(false)}
        onPressBackdrop={() => setIsReady(false)}
      />
    </>
  );
}

/** The app cannot tell when a phone call ends, so it leaves the journey before dialling. */
function call(params: ConsultationJourneyParams) {
  // Not awaited: a failed write goes to the log handler and does not hold up the call.
  keyValueStore.set('audioCallTrigger', 'true').catch(logs('The call was not noted.'));
  const place = placeAfterConsultation(params, false);
  // The first element of place is the route name. The survey is requested only if the journey ends
  // on one of these two screens; for another destination nothing is emitted.
  if (['dashboard', 'FreeDoctorConsultation'].includes(place[0]))
    emit('refreshOpinatScreen', {
      uri: FreeAudioCallUrl,
      title: 'Rate Free Audio Consultation',
      showOpinat: true,
      waveId: FreeAudioCallWaveId,
    });
  leaveFor(place);
  promptCall(config.DOCTOR_HOTLINE);
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6, borderBottomWidth: 1, borderColor: COLORS.gray },
});
