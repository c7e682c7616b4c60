/*
 * Asks today's health questions one at a time and then shows an outcome screen. The engine
 * functions work out the next progress from the current one and the question sets, while this
 * component holds the result in state. A chosen or skipped answer goes through `take`, which also
 * sends the completed record once an outcome is reached. Quitting midway sends the same kind of
 * record marked as unfinished.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { noteGoodResult } from '@/features/vitalis/Assessments/noteGoodResult';
import { useSaveAnswers } from '@/features/vitalis/Assessments/useSaveAnswers';
import { saveDailyAssessment } from '@/services/requests/assessments';
import { useAuth } from '@/state/AuthProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useGivenName } from '@/state/hooks/useGivenName';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderWithPageReference } from '@/ui/headers/HeaderWithPageReference';
import { FreshStep } from '@/ui/pages/Appear/FreshStep';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';
import { AssessmentOptions } from './components/AssessmentOptions';
import { CustomSplashLeadGen } from './components/CustomSplashLeadGen';
import {
  currentQuestion,
  type Outcome,
  onNext,
  onPressBackArrow,
  onSkip,
  recordOf,
  type Step,
  setSavedAnswersLocally,
} from './engine';
import { goHome, refreshHome } from './goHome';
import { getGoodQuestionsSet, getRestlessQuestionsSet } from './questions';
import RestlessFeedback from './RestlessFeedback';

/** The home tab passes the progress of today's unfinished assessment. */
type Props = StaticScreenProps<{ savedAnswers?: unknown[]; progressStage?: string } | undefined>;

/** A few questions about today. An unfinished assessment can be resumed. */
export default function DailyAssessment({ route: { params } }: Props) {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const givenName = useGivenName();
  const { save, leaveStep } = useSaveAnswers(refreshHome);
  // `||` also replaces an empty first name by the given name.
  const name = profile?.firstName || givenName;
  const sets = { good: getGoodQuestionsSet(translate, name), restless: getRestlessQuestionsSet(translate, name) };
  // The initializer runs on the first render only, so a later change of the route parameters does
  // not overwrite answers given since.
  const [progress, setProgress] = useState(() => setSavedAnswersLocally(params?.savedAnswers, sets));
  // Stays undefined until the completed record is saved; setting it switches from the questions to
  // the outcome.
  const [outcome, setOutcome] = useState<Outcome>();
  const [isLeaving, setIsLeaving] = useState(false);
  const { qid, question, pageRef, data, skip } = currentQuestion(progress, sets);
  const stay = () => setIsLeaving(false);

  /** Sends the answers; after a failure the same tap sends them again. */
  const saveDailyAssessmentData = (given: typeof progress, isCompleted: boolean, whenSaved: () => void) =>
    save(
      async (uuid) => (await saveDailyAssessment(recordOf(given, sets, uuid, isCompleted))).status === 200,
      whenSaved,
    );

  // Saves `given` rather than the `progress` state, which still holds the old value during this
  // call. If saving fails, `outcome` stays unset and the questions remain on screen.
  function take({ progress: given, outcome: reached }: Step) {
    setProgress(given);
    if (!reached) return;
    saveDailyAssessmentData(given, true, () => {
      if (reached === 'Good') noteGoodResult();
      setOutcome(reached);
    });
  }
  // Serves both the header arrow and the device's back key. On the outcome screen it goes home,
  // since the answers are already saved; on a question it steps back, or closes the screen if
  // there is no earlier question.
  function back() {
    if (outcome) return goHome();
    leaveStep();
    const before = onPressBackArrow(progress, sets);
    if (before) setProgress(before);
    else goBack();
  }
  // Must stay above the early return for the outcome, because hooks have to run in the same order
  // on every render.
  useBackKey(back);

  // Sends the unfinished answers with `isCompleted` false and goes home once they are saved.
  function handleProceed() {
    saveDailyAssessmentData(progress, false, () => goHome());
    refreshHome();
  }

  if (outcome) {
    // A missing profile or any other tier gives false, which leads to the consultation buttons
    // instead of the upgrade.
    const isBasic = profile?.membershipType === 'Basic' || profile?.membershipType === 'Standard';
    const text = (key: 'title' | 'title_2' | 'subtitle' | 'premium_tier_subtitle') =>
      translate('dailyhealthassessment', `dailyhealthassessment_${key}`);
    // "Restless" shares its title with "Good" but has the other description; only "Unwell" uses
    // `title_2`.
    return outcome === 'Good' ? (
      <CustomSplashLeadGen title={text('title')} description={text('subtitle')} />
    ) : (
      <RestlessFeedback
        title={text(outcome === 'Unwell' ? 'title_2' : 'title')}
        description={text('premium_tier_subtitle')}
        isBasic={isBasic}
      />
    );
  }
  // Question 1 has no back button and closes at once, while later questions first ask whether to
  // quit. `key={qid}` makes React mount a new step for each question, so no state of the previous
  // one carries over.
  return (
    <View style={styles.page}>
      <HeaderWithPageReference
        title={question}
        pageRef={pageRef}
        titleLine={5}
        showBackButton={qid > 1}
        onPressBack={back}
        onPressClose={() => (qid > 1 ? setIsLeaving(true) : goBack())}
      />
      <FreshStep key={qid}>
        <AssessmentOptions
          optionsList={data}
          isSkip={skip !== undefined}
          onNext={(option) => take(onNext(progress, sets, option))}
          onSkip={() => take(onSkip(progress, sets))}
        />
      </FreshStep>
      <ToastPopup />
      <QuitQuestion
        isVisible={isLeaving}
        modalHeight="auto"
        title={translate('dailyhealthassessment', 'dailyhealthassessment_quit_text')}
        description={translate('dailyhealthassessment', 'dailyhealthassessment_warning_text')}
        button={translate('dailyhealthassessment', 'dailyhealthassessment_proceed_button_text')}
        onQuit={handleProceed}
        onClose={stay}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
