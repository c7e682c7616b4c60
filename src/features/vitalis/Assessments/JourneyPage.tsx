import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useLocalization } from '@/state/LocalizationProvider';
import { openByName, type Tab } from '@/state/navigation';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderWithSteps } from '@/ui/headers/HeaderWithSteps';
import { FreshStep } from '@/ui/pages/Appear/FreshStep';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';

/** The assessments that use this layout; their translations have the same keys for the shared steps. */
export type Assessment = 'cardiacassessment' | 'diabetesriskassessment' | 'caloriecalculator';

type Props = {
  assessment: Assessment;
  /** The question. */
  title: string;
  current: number;
  final: number;
  /** Goes to the previous question; omitted on the first one. */
  onBack?: () => void;
  /** Called before `onBack`. */
  onLeaveStep: () => void;
  /** Where to navigate when the user quits. */
  quitTo: Tab | 'dashboard';
  /** The answer controls. */
  children: ReactNode;
};

/** One question of an assessment. Quitting loses the answers, so it needs confirmation. */
export function JourneyPage({ assessment, title, current, final, onBack, onLeaveStep, quitTo, children }: Props) {
  const { translate } = useLocalization();
  const [isQuitting, setIsQuitting] = useState(false);
  const ask = () => setIsQuitting(true);
  const stay = () => setIsQuitting(false);
  function back() {
    onLeaveStep();
    onBack?.();
  }
  useBackKey(onBack ? back : ask);

  return (
    <KeyboardRoom style={styles.page}>
      <HeaderWithSteps
        title={title}
        titleLine={3}
        currentStep={current}
        finalStep={final}
        showBackButton={!!onBack}
        onPressBack={back}
        onPressClose={ask}
      />
      <FreshStep key={`${current} of ${final}`}>{children}</FreshStep>
      <ToastPopup />
      <QuitQuestion
        isVisible={isQuitting}
        modalHeight="auto"
        title={translate(assessment, 'quit_modal_header')}
        description={translate(assessment, 'quit_modal_description')}
        button={translate(assessment, 'quit_modal_button')}
        onQuit={() => openByName(quitTo)}
        onClose={stay}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
