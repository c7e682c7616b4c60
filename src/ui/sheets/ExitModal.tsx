/*
 * Hands its props to `ExitAlert` with the labels and press handlers of the two buttons crossed
 * over, so callers keep their own meaning of primary and secondary.
 */
import type { ComponentProps } from 'react';
import { fontSizes } from '@/base/theme/theme';
import { ExitAlert } from './ExitAlert';

/**
 * With the switches for the buttons left out, typed callers get both of them.
 */
type Props = Omit<
  ComponentProps<typeof ExitAlert>,
  'modalHeight' | 'showPrimaryBtn' | 'showSecondaryBtn' | 'subtitleTextStyles'
>;

/** The exit alert with its buttons swapped: the primary action is on the left, outlined. */
export const ExitModal = ({
  titleTextStyles = { fontSize: fontSizes.h2, lineHeight: 28 },
  primaryButtonText = 'Exit',
  secondaryButtonText = 'Continue',
  onPressPrimaryButton,
  onPressSecondaryButton,
  ...sheet
}: Props) => (
  <ExitAlert
    {...sheet}
    titleTextStyles={titleTextStyles}
    secondaryButtonText={primaryButtonText}
    onPressSecondaryButton={onPressPrimaryButton}
    primaryButtonText={secondaryButtonText}
    onPressPrimaryButton={onPressSecondaryButton}
  />
);
