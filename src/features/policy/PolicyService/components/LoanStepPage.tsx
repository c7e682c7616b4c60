import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { device } from '@/platform/device';
import { goBack } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderAnimatedTolV3 } from '@/ui/headers/HeaderAnimatedTolV3';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { PageFoot } from '@/ui/pages/PageFoot';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';
import { useDraftLife } from '../loanDraft';
import { type LoanStep, leaveRequest, loanSteps, stepOrder } from '../loanSteps';

type Props = {
  step: LoanStep;
  /** Without it the user cannot continue. */
  onNext?: () => void;
  buttonText?: string;
  /** Rendered above the button. */
  foot?: ReactNode;
  children: ReactNode;
};

/** The layout shared by all steps of a loan request. */
export function LoanStepPage({ step, onNext, buttonText = 'Next', foot, children }: Props) {
  const [isLeaving, setIsLeaving] = useState(false);
  const stay = () => setIsLeaving(false);
  const position = stepOrder.indexOf(step) + 1;
  useDraftLife();
  return (
    <KeyboardRoom style={styles.page}>
      <HeaderAnimatedTolV3
        title={loanSteps[step]}
        initialStep={position}
        finalStep={stepOrder.length}
        progressBarBG={COLORS.lightgray}
        lifeSupport={device.os === 'ios'}
        showBackBtn={position > 1}
        onPressBack={goBack}
        showCloseBtn
        onPressClose={() => setIsLeaving(true)}
      >
        <View style={styles.content}>{children}</View>
      </HeaderAnimatedTolV3>
      {onNext && (
        <PageFoot edge="shadow" style={styles.foot}>
          {foot}
          <OrvantaButton isFullWidth text={buttonText} onPress={onNext} />
        </PageFoot>
      )}
      <QuitQuestion
        isVisible={isLeaving}
        title="Are you sure to quit Loan Submission?"
        description="The information you entered will not be saved."
        button="Proceed"
        onQuit={leaveRequest}
        onClose={stay}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1, padding: 16, gap: 16 },
  foot: { gap: 8 },
});
