import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useInsets } from '@/ui/pages/useInsets';
import { Modal } from './Modal';

/** Sets the sheet's height; all other types are nearly full-screen. */
const heights = {
  oneFourthScreen: '30%',
  DatePicker: '65%',
  HalfScreen: '60%',
  lockedScreen: 'auto',
  lockedScreen_a: '42%',
  otpLock: 'auto',
  warning: 'auto',
} as const;

type Props = {
  showModal: boolean;
  /** Called by the close icon or the hardware back button; the backdrop does nothing. */
  clickHandler: () => void;
  showBackArrow?: boolean;
  backHandler?: () => void;
  modalTitle?: string;
  type?: keyof typeof heights | '';
  onShow?: () => void;
  children?: ReactNode;
};

/** A plain sheet for documents and notices. */
export function CustomModal({
  showModal,
  clickHandler,
  showBackArrow,
  backHandler,
  modalTitle,
  type = '',
  onShow,
  children,
}: Props) {
  const window = useWindowDimensions();
  const { top } = useInsets();
  const highest = window.height - Math.max(50, top);
  return (
    <Modal
      isVisible={showModal}
      title={modalTitle}
      showBackButton={showBackArrow}
      onPressBack={backHandler}
      onPressClose={clickHandler}
      onBack={clickHandler}
      onShow={onShow}
      height={type ? heights[type] : highest}
      customContainerStyle={[{ maxHeight: highest }, type !== 'otpLock' && styles.border]}
    >
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({
  border: { borderWidth: 1, borderBottomWidth: 0, borderColor: COLORS.black },
});
