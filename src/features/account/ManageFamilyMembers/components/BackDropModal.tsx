import { ExitAlert } from '@/ui/sheets/ExitAlert';

type Props = {
  isVisible?: boolean;
  onPressClose?: () => void;
  onPressBackdrop?: () => void;
  /** Asks to remove or change; else whether to quit. */
  flag?: boolean;
  txtValue?: string;
  removeButtonText?: string;
  changeButtonText?: string;
  onPressCancel?: () => void;
  onPressChange?: () => void;
  quitModalTitle?: string;
  quitModalText?: string;
  proceedButton?: string;
  onPressProceed?: () => void;
};

/** The sheet of a family member. */
export function BackDropModal({
  flag = true,
  txtValue = "How would you like to update your family member's personal details?",
  removeButtonText = 'Remove',
  changeButtonText = 'Change',
  onPressCancel,
  onPressChange,
  quitModalTitle = 'Are you sure to quit family member details?',
  quitModalText = 'Their profile details will not be saved.',
  proceedButton = 'Proceed',
  onPressProceed,
  ...sheet
}: Props) {
  const form = flag
    ? {
        titleText: txtValue,
        descriptionText: '',
        secondaryButtonText: removeButtonText,
        onPressSecondaryButton: onPressCancel,
        primaryButtonText: changeButtonText,
        onPressPrimaryButton: onPressChange,
      }
    : {
        titleText: quitModalTitle,
        descriptionText: quitModalText,
        showSecondaryBtn: false,
        primaryButtonText: proceedButton,
        onPressPrimaryButton: onPressProceed,
      };
  return <ExitAlert {...sheet} {...form} modalHeight="auto" />;
}
