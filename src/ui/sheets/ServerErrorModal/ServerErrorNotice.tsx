/*
 * Lays out an error message as a heading, a text and two full-width buttons, the secondary one
 * below. It knows nothing of the sheet around it, so it can also stand on a page. Pressing a
 * button only calls the caller's handler; hiding the notice or repeating the request is up to that
 * handler.
 */
import { StyleSheet, View } from 'react-native';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /**
   * The default texts replace only undefined: an empty string is passed on as it is.
   */
  titleText?: string;
  descriptionText?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  /**
   * Both buttons are rendered whether or not they have a handler.
   */
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton?: () => void;
};

/** "Something went wrong.", with a way to try again and one to get help. */
export const ServerErrorNotice = ({
  titleText = 'Something went wrong.',
  descriptionText = 'We are sorry, an unexpected error has occurred. You can wait a bit and try again or restart this app. It this error repeats, please contact our customer support.',
  primaryButtonText = 'Retry',
  secondaryButtonText = 'Contact Customer Support',
  onPressPrimaryButton,
  onPressSecondaryButton,
}: Props) => (
  <View style={styles.notice}>
    <FontedText role="heading" text={titleText} style={styles.title} />
    <FontedText text={descriptionText} style={styles.text} />
    <OrvantaButton text={primaryButtonText} isFullWidth onPress={onPressPrimaryButton} />
    <OrvantaButton
      variant="secondary"
      text={secondaryButtonText}
      isFullWidth
      onPress={onPressSecondaryButton}
      style={styles.second}
    />
  </View>
);

const styles = StyleSheet.create({
  notice: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24 },
  title: { fontFamily: 'OrvantaCircular-Bold', fontSize: 25, lineHeight: 28, letterSpacing: -0.25 },
  text: { marginTop: 10, marginBottom: 20, fontFamily: 'NotoSans-Regular', fontSize: 16, lineHeight: 23 },
  second: { marginTop: 10 },
});
