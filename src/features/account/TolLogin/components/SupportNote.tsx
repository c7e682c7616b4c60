import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';

type Props = { texts: [before: string, link: string, after: string]; onPress: () => void };

/** Whom to call when no code arrives. */
export const SupportNote = ({ texts: [before, link, after], onPress }: Props) => (
  <View style={styles.note}>
    <Paragraph>
      <FontedText text={before} style={styles.text} />
      <FontedText text={link} color={COLORS.blue2} style={[styles.text, styles.link]} onTextPress={onPress} />
      <FontedText text={after} style={styles.text} />
    </Paragraph>
  </View>
);

const styles = StyleSheet.create({
  note: { padding: 16, borderRadius: 8, backgroundColor: COLORS.lightgray },
  text: textStyles.large,
  link: { fontFamily: fontFamily.NotoSans.Bold },
});
