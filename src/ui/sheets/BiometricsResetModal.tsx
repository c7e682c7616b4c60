import { ExitAlert } from './ExitAlert';

type Props = {
  isVisible?: boolean;
  onPressClose?: () => void;
  /** Called by the backdrop or the hardware back button. */
  onPressBackdrop?: () => void;
  onPressCancel?: () => void;
  onPressContinue?: () => void;
};

/** Asks whether to take over biometric login from the user who set it up on this phone. */
export const BiometricsResetModal = ({ onPressCancel, onPressContinue, ...sheet }: Props) => (
  <ExitAlert
    {...sheet}
    modalHeight="auto"
    titleText="Biometric login has previously been set for different user credential in this device."
    descriptionText="If you enable the biometric login for the new user then you will no longer be able to use the biometric login for previously linked credential."
    secondaryButtonText="Cancel"
    onPressSecondaryButton={onPressCancel}
    primaryButtonText="Continue"
    onPressPrimaryButton={onPressContinue}
  />
);
