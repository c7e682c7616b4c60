/*
 * Shows the introduction to the daily health assessment and its consent content through the shared
 * `FirstVisit` screen, then opens the questions.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { dailyConsent } from '@/features/vitalis/Assessments/dailyConsent';
import { FirstVisit } from '@/features/vitalis/Assessments/FirstVisit';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

/** Passed on to the assessment, to resume an unfinished one. */
type Props = StaticScreenProps<Record<string, unknown> | undefined>;

/**
 * The route parameters are handed on unchanged, because `DailyAssessment` restores saved answers
 * from them. Without parameters an empty object is passed, and the assessment starts at the first
 * question.
 */
export default function DhaSplashScreen({ route }: Props) {
  const { translate } = useLocalization();
  return (
    <FirstVisit
      {...dailyConsent(translate)}
      category="Daily Health Assessment"
      headerTitle={translate('dailyhealthassessment', 'dailyhealthassessment_page_title')}
      description={translate('dailyhealthassessment', 'dailyhealthassessment_content')}
      splashImage={require('./pictures/dailySplash.svg')}
      onVisited={() => open('DailyAssessment', route.params ?? {})}
    />
  );
}
