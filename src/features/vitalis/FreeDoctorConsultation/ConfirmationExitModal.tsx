import type { ComponentProps } from 'react';
import { ExitAlert } from '@/ui/sheets/ExitAlert';

type Sheet = Pick<
  ComponentProps<typeof ExitAlert>,
  | 'isVisible'
  | 'primaryButtonIcon'
  | 'primaryButtonIconStyle'
  | 'secondaryButtonIcon'
  | 'secondaryButtonIconStyle'
  | 'onPressClose'
  | 'onPressBackdrop'
>;

type Props = Sheet & {
  /** When true, the sheet asks how to update `txtValue`; otherwise it asks whether to quit. */
  flag?: boolean;
  quitText?: string;
  warningText?: string;
  /** Used by both variants. */
  primaryButtonText?: string;
  /** The quit variant's fallback when `primaryButtonText` is empty. */
  buttonText?: string;
  secondaryButtonText?: string;
  txtValue?: string;
  onPressProceed?: () => void;
  onPressChange?: () => void;
  onPressCancel?: () => void;
};

/** Confirms a step that ends or leaves a consultation. The caller hides it. */
export function ConfirmationExitModal({
  flag = true,
  quitText = 'Are you sure to quit?',
  warningText = 'Your details will not be saved.',
  primaryButtonText = 'Change',
  buttonText,
  secondaryButtonText = 'Remove',
  txtValue = '',
  onPressProceed,
  onPressChange,
  onPressCancel,
  ...sheet
}: Props) {
  const form = flag
    ? {
        titleText: `How would you like to update your ${txtValue}?`,
        descriptionText: '',
        primaryButtonText,
        onPressPrimaryButton: onPressChange,
        secondaryButtonText,
        onPressSecondaryButton: onPressCancel,
      }
    : {
        titleText: quitText,
        descriptionText: warningText,
        primaryButtonText: primaryButtonText || buttonText || 'Proceed',
        onPressPrimaryButton: onPressProceed,
        showSecondaryBtn: false,
      };
  return <ExitAlert {...sheet} {...form} modalHeight="auto" />;
}
