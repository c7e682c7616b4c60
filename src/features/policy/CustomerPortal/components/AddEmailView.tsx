/*
 * Tells the user which form to print and post, with a link to the page where it is found. The
 * sentence is put together from separate pieces of text within one paragraph, so the spaces at the
 * edges of the pieces matter. If the link can't be opened, the error is dropped without a message,
 * and the address can still be read in the text.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { config } from '@/config';
import { openAddress } from '@/platform/app';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';

/**
 * Serves as both the visible text and the target of the link, so the two can't differ.
 */
const library = `${config.INSURER_URL}/support/forms-library/`;

/** Explains that adding an e-mail address to a policy takes a paper form. */
export const AddEmailView = ({ onPressClose }: { onPressClose: () => void }) => (
  <View style={styles.note}>
    <Paragraph>
      <FontedText text="Download and print a " style={styles.text} />
      <FontedText text={`“${config.EMAIL_FORM}”`} style={[styles.text, styles.bold]} />
      <FontedText text=" from (" style={styles.text} />
      <FontedText
        text={library}
        color={COLORS.blue2}
        style={styles.text}
        onTextPress={() => void openAddress(library).catch(() => {})}
      />
      <FontedText
        text=") Orvanta Zerodavoze’s forms library section and send it to the relevant address via post."
        style={styles.text}
      />
    </Paragraph>
    <View style={styles.divider} />
    <OrvantaButton isFullWidth text="Close" onPress={onPressClose} />
  </View>
);

/**
 * The bold style sets only the font family and has to come after the text style in an array to
 * take effect.
 */
const styles = StyleSheet.create({
  note: { padding: 16, gap: 16 },
  text: textStyles.large,
  bold: { fontFamily: fontFamily.NotoSans.Bold },
  divider: { height: 1, backgroundColor: COLORS.gray },
});
