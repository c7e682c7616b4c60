/*
 * Lays out a question with a title, a description and up to two buttons inside `Modal`. It holds
 * no state: each press goes to the caller's handler, and the sheet closes only when the caller
 * changes `isVisible`. Sizes inside the sheet are fractions of the window, so they follow rotation
 * and resizing.
 */
import type { ComponentProps } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import { Modal } from './Modal';

/**
 * Taken from the button itself, so the icon props here keep matching what it accepts.
 */
type ButtonProps = ComponentProps<typeof OrvantaButton>;

type Props = {
  isVisible?: boolean;
  /** The sheet grows beyond it when its texts need the room. */
  modalHeight?: DimensionValue;
  /**
   * Leaving it out gives the default question, while an empty string removes the heading
   * altogether. The description works the same way.
   */
  titleText?: string;
  /** Text between double asterisks is bold. */
  descriptionText?: string;
  titleTextStyles?: StyleProp<TextStyle>;
  subtitleTextStyles?: StyleProp<TextStyle>;
  /**
   * Both buttons show unless switched off. Hiding one lets the other take the full width.
   */
  showPrimaryBtn?: boolean;
  showSecondaryBtn?: boolean;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  primaryButtonIcon?: ButtonProps['icon'];
  primaryButtonIconStyle?: ButtonProps['iconStyle'];
  secondaryButtonIcon?: ButtonProps['icon'];
  secondaryButtonIconStyle?: ButtonProps['iconStyle'];
  /**
   * Pressing a button does not close the sheet by itself; the handler must see to that.
   */
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton?: () => void;
  onPressClose?: () => void;
  /** Called by the backdrop or the hardware back button. */
  onPressBackdrop?: () => void;
};

/**
 * The defaults apply only to undefined props, so a wrapper may pass on props its own caller left
 * out and still get these texts.
 */
export function ExitAlert({
  isVisible = false,
  modalHeight = 262,
  titleText = 'Are you sure you want to exit?',
  descriptionText = 'You will lose the data you have entered.',
  titleTextStyles,
  subtitleTextStyles,
  showPrimaryBtn = true,
  showSecondaryBtn = true,
  primaryButtonText = 'Exit',
  secondaryButtonText = 'Continue',
  primaryButtonIcon,
  primaryButtonIconStyle,
  secondaryButtonIcon,
  secondaryButtonIconStyle,
  onPressPrimaryButton,
  onPressSecondaryButton,
  onPressClose,
  onPressBackdrop,
}: Props) {
  // On a window of 400 by 800 the side padding is 16 and the top padding 20.8.
  const { width, height } = useWindowDimensions();
  // Two buttons at 48% leave 4% of the row, which `space-between` turns into the gap between them.
  const button = { width: showPrimaryBtn && showSecondaryBtn ? '48%' : '100%' } as const;
  // `modalHeight` goes in as a minimum height and `height` is not passed, so `Modal` uses "auto"
  // and scrolls the content when it outgrows the window. The secondary button is rendered first
  // and so stands on the left; `ExitModal` relies on that order.
  return (
    <Modal
      isVisible={isVisible}
      iconStyles={{ width: 24, height: 24 }}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
      customContainerStyle={{ minHeight: modalHeight }}
    >
      <View style={{ paddingHorizontal: width * 0.04, paddingTop: height * 0.026, paddingBottom: height * 0.015 }}>
        {!!titleText && (
          <FontedText
            role="heading"
            text={titleText}
            style={[styles.title, { marginBottom: height * 0.013 }]}
            customTextStyle={titleTextStyles}
          />
        )}
        {!!descriptionText && <MarkedParagraph text={descriptionText} style={[styles.text, subtitleTextStyles]} />}
        <View style={[styles.buttons, { marginTop: height * 0.039, paddingBottom: height * 0.02 }]}>
          {showSecondaryBtn && (
            <OrvantaButton
              variant="secondary"
              text={secondaryButtonText}
              icon={secondaryButtonIcon}
              iconStyle={secondaryButtonIconStyle}
              testID="ea-secondary"
              onPress={onPressSecondaryButton}
              style={button}
            />
          )}
          {showPrimaryBtn && (
            <OrvantaButton
              text={primaryButtonText}
              icon={primaryButtonIcon}
              iconStyle={primaryButtonIconStyle}
              testID="ea-primary"
              onPress={onPressPrimaryButton}
              style={button}
            />
          )}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  title: { ...fontStyles.h3, lineHeight: 25 },
  text: { fontFamily: 'NotoSans-Regular', fontSize: 16, lineHeight: 23, letterSpacing: -0.16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
