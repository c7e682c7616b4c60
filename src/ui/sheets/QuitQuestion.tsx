import type { DimensionValue } from 'react-native';
import { ExitAlert } from './ExitAlert';

type Props = {
  isVisible: boolean;
  title: string;
  description: string;
  button: string;
  modalHeight?: DimensionValue;
  /** Hides the question: called however it is closed, and before `onQuit`. */
  onClose: () => void;
  onQuit: () => void;
};

/** Asks before a journey is given up. Its one button quits; closing it in any other way means to stay. */
export const QuitQuestion = ({ title, description, button, onClose, onQuit, ...sheet }: Props) => (
  <ExitAlert
    {...sheet}
    titleText={title}
    descriptionText={description}
    showSecondaryBtn={false}
    primaryButtonText={button}
    onPressPrimaryButton={() => {
      onClose();
      onQuit();
    }}
    onPressClose={onClose}
    onPressBackdrop={onClose}
  />
);
