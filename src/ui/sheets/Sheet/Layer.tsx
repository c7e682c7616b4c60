import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { Modal, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { dialogsNeedName } from '@/platform/accessibility';
import { onHardwareBack } from '@/platform/app';
import { device } from '@/platform/device';
import { dismissKeyboard } from '@/platform/keyboard';
import { useWords } from '@/ui/text/words';

type Props = {
  /** The accessibility label of the layer. */
  label?: string;
  onBack: () => void;
  children: ReactNode;
};

/**
 * Covers everything, earlier layers included, and traps the focus.
 * iOS cannot present a modal while another is open or closing, so the layer is a window overlay there.
 */
export function Layer({ label: given, onBack, children }: Props) {
  const { dialog } = useWords();
  const label = dialogsNeedName ? given || dialog : given;
  // An iPhone's keyboard would cover the layer. A layout effect runs before a field in the layer asks for the focus.
  useLayoutEffect(dismissKeyboard, []);
  const back = useEffectEvent(onBack);
  useEffect(
    () =>
      onHardwareBack(() => {
        back();
        return true;
      }),
    [],
  );

  if (device.os === 'ios')
    return (
      <FullWindowOverlay>
        <View aria-label={label} onAccessibilityEscape={onBack} style={{ flex: 1 }}>
          {children}
        </View>
      </FullWindowOverlay>
    );
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent aria-label={label} onRequestClose={onBack}>
      {children}
    </Modal>
  );
}
