import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { emit } from '@/base/events';
import { keyValueStore } from '@/platform/keyValueStore';
import { type OnboardingAnswerItem, type OnboardingAnswers, saveQuestionaire } from '@/services/requests/onboarding';
import { useAuth } from '@/state/AuthProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { signedInUuid } from '@/state/session';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderWithSteps } from '@/ui/headers/HeaderWithSteps';
import { TouchGuard } from '@/ui/pages/Appear/TouchGuard';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';
import { CareToShare } from './components/CareToShare';
import { NoQuestions } from './components/NoQuestions';
import { StepWidget } from './components/StepWidget';
import { goHome } from './goHome';
import { finishedAnswers, partialAnswers } from './onboardingAnswers';
import {
  firstPosition,
  hasChildren,
  isResumed,
  type OnboardingAnswerMap,
  type OnboardingRouteParams,
  questionnaireFrontEnd,
  restoredAnswers,
  stepsOf,
} from './questionnaireFrontEnd';

type Props = StaticScreenProps<OnboardingRouteParams | undefined>;

/** Asks one question after the other. The answers live here until they are sent. */
export default function OnboardQuest({ route: { params } }: Props): React.JSX.Element {
  const { translate, language } = useLocalization();
  const answered = Number(params?.resumeJourney); // some servers send the number as a string
  const [steps] = useState(() => stepsOf(params?.questions));
  const [answers, setAnswers] = useState(() => restoredAnswers(steps, params?.answeredQuestions));
  const [position, setPosition] = useState(() => firstPosition(answered, answers));
  const [isLeaving, setIsLeaving] = useState(false);
  const save = useSaving(isResumed(answered));
  const step = steps[position];

  function moveToBack() {
    const { prev } = questionnaireFrontEnd[position] ?? {};
    if (prev) setPosition(prev(answers));
    else if (step) setIsLeaving(true);
    else goHome();
  }
  useBackKey(moveToBack);

  const submitQuestAnswers = (given: OnboardingAnswerMap) =>
    save(finishedAnswers(given), async (isStillOpen) => {
      await keyValueStore.set('@isOnBoardingQuestionnaireVisited', 'true').catch(() => {}); // the server knows it too
      if (isStillOpen()) open('QuestFeedback');
      else emit('refreshNotificationList');
    });

  function handleUserExit() {
    const given = partialAnswers(answers);
    if (!given.questions.length) return goHome();
    const leave: Afterwards = (isStillOpen) => (isStillOpen() ? goHome() : emit('refreshNotificationList'));
    // With no step to go back to, this is the only way out, so a failed save must not block it.
    save(given, leave, step?.prev ? undefined : leave);
  }

  function saveLocalAnswers(given: OnboardingAnswerItem[] | 'skipped') {
    if (!step) return;
    OrvantaToast.onPress(); // hides the validation toast
    const updated = { ...answers, [step.key]: given };
    setAnswers(updated);
    if (step.next) setPosition(step.next(updated));
    else submitQuestAnswers(updated);
  }

  const close = () => setIsLeaving(true);
  const isBangla = language === 'bd';
  return (
    <KeyboardRoom style={styles.page}>
      {!step ? (
        <NoQuestions onClose={position ? close : goHome} />
      ) : step.key === 'careToShare' ? (
        <CareToShare
          onContinue={() => step.next && setPosition(step.next(answers))}
          onSkip={() => submitQuestAnswers(answers)}
          onBack={moveToBack}
          onClose={close}
        />
      ) : (
        <>
          <HeaderWithSteps
            title={(isBangla && step.textInBd) || step.text}
            titleLine={3}
            currentStep={step.current}
            finalStep={step.final?.(hasChildren(answers))}
            showBackButton={position > 0}
            onPressBack={moveToBack}
            onPressClose={close}
          />
          <StepWidget
            key={step.key}
            step={step}
            answers={answers[step.key]}
            isBangla={isBangla}
            onNext={(given, error) => (error ? showErrorToast(error) : saveLocalAnswers(given))}
            onSkip={() => saveLocalAnswers('skipped')}
          />
        </>
      )}
      <TouchGuard key={position} />
      <ToastPopup />
      <QuitQuestion
        isVisible={isLeaving}
        modalHeight="auto"
        title={translate('onboardingquestionnaire', 'exit_modal_title').replace('\n', ' ')}
        description={translate('onboardingquestionnaire', 'exit_modal_desc').replace('\n', ' ')}
        button={translate('onboardingquestionnaire', 'proceed_button')}
        onQuit={handleUserExit}
        onClose={() => setIsLeaving(false)}
      />
    </KeyboardRoom>
  );
}

type Afterwards = (isStillOpen: () => boolean) => unknown;

/** Sends the answers, one request at a time. A failure shows a toast. */
function useSaving(isResumedRun: boolean) {
  const { profile } = useAuth();
  const oneAtATime = useOneAtATime();
  const notSaved = useNotSaved();
  async function send(body: OnboardingAnswers) {
    const uuid = profile?.uuid || (await signedInUuid());
    const { status } = await saveQuestionaire(uuid, body, isResumedRun ? 'PUT' : 'POST');
    if (status !== 200) throw new Error('The answers were not saved');
  }
  return (body: OnboardingAnswers, whenSaved: Afterwards, whenFailed?: Afterwards) =>
    void oneAtATime((isStillOpen) =>
      send(body).then(
        () => whenSaved(isStillOpen),
        (failure) => {
          notSaved(failure);
          whenFailed?.(isStillOpen);
        },
      ),
    );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
