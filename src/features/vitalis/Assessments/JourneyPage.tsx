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
import { ExitAlert } from '@/ui/sheets/ExitAlert';

/** The assessments that ask their questions on such pages; their dictionaries share the keys of the shared steps. */
export type Assessment = 'cardiacassessment' | 'diabetesriskassessment' | 'caloriecalculator';

type Props = {
  assessment: Assessment;
  /** The question. */
  title: string;
  current: number;
  final: number;
  /** To the question before; the first one has none. */
  onBack?: () => void;
  /** Called before `onBack`. */
  onLeaveStep: () => void;
  /** Where somebody lands who quits. */
  quitTo: Tab | 'dashboard';
  /** What answers the question. */
  children: ReactNode;
};

/** One question of an assessment. Leaving the journey loses its answers, so it asks first. */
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
      <ExitAlert
        isVisible={isQuitting}
        modalHeight="auto"
        titleText={translate(assessment, 'quit_modal_header')}
        descriptionText={translate(assessment, 'quit_modal_description')}
        showSecondaryBtn={false}
        primaryButtonText={translate(assessment, 'quit_modal_button')}
        onPressPrimaryButton={() => {
          stay();
          openByName(quitTo);
        }}
        onPressClose={stay}
        onPressBackdrop={stay}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
