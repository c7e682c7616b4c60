/*
 * Puts `ServerErrorNotice` in a sheet: visibility and the two ways of closing go to `Modal`, and
 * all other props, such as texts and button handlers, go to the notice.
 */
import type { ComponentProps } from 'react';
import { Modal } from '../Modal';
import { ServerErrorNotice } from './ServerErrorNotice';

type Props = ComponentProps<typeof ServerErrorNotice> & {
  isVisible?: boolean;
  onPressClose?: () => void;
  /** Called by the backdrop or the hardware back button. */
  onPressBackdrop?: () => void;
};

export const ServerErrorModal = ({ isVisible = false, onPressClose, onPressBackdrop, ...notice }: Props) => (
  <Modal isVisible={isVisible} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
    <ServerErrorNotice {...notice} />
  </Modal>
);
