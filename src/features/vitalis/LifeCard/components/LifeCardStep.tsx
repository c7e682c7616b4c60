/*
 * Wraps the content of a step in a common frame: a header with progress out of four, a main button
 * at the foot, toasts and a quit confirmation. The caller supplies the content and decides what
 * the main button does. Closing never leaves at once; it first opens the confirmation, which ends
 * in onQuit or in staying on the step.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { goBack, returnTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import type { PictureHeaderPageProps } from '@/ui/headers/HeaderAnimatedTolV2/PictureHeaderPage';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { PageFoot } from '@/ui/pages/PageFoot';
import { QuitLifeCard } from './QuitLifeCard';

type Props = {
  step: 1 | 2 | 3 | 4;
  title: string;
  buttonText: string;
  /**
   * Runs on each press of the foot button, which is not disabled here, so the caller has to check
   * the input itself.
   */
  onNext: () => void;
  /** Called when the quit confirmation opens. */
  onClose?: () => void;
  /**
   * Runs once quitting is confirmed. Without it, the user returns to the dashboard.
   */
  onQuit?: () => void;
} & Pick<PictureHeaderPageProps, 'renderList' | 'children'>;

/** The layout shared by the four steps from hospital to discount. */
export function LifeCardStep({
  step,
  title,
  buttonText,
  onNext,
  onClose,
  onQuit = () => returnTo('dashboard'),
  renderList,
  children,
}: Props) {
  const [isLeaving, setIsLeaving] = useState(false);
  return (
    <KeyboardRoom style={styles.page}>
      <HeaderAnimatedTolV2
        title={title}
        initialStep={step}
        finalStep={4}
        initialNumOfLines={0} // no limit: with large text a title takes five lines or more
        showBackBtn={step > 1}
        onPressBack={goBack}
        showCloseBtn
        onPressClose={() => {
          // Only a notification: its result is ignored, so it cannot keep the question from
          // opening.
          onClose?.();
          setIsLeaving(true);
        }}
        renderList={renderList}
      >
        {children}
      </HeaderAnimatedTolV2>
      <PageFoot edge="shadow">
        <OrvantaButton isFullWidth text={buttonText} onPress={onNext} />
      </PageFoot>
      <ToastPopup />
      <QuitLifeCard isVisible={isLeaving} onQuit={onQuit} onStay={() => setIsLeaving(false)} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
});
