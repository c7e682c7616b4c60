/*
 * Draws a section title with a line below it, announced as a heading by screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

export const SectionHeading = ({ text }: { text: string }) => (
  <View style={styles.ruled}>
    <FontedText role="heading" text={text} style={fontStyles.h3} />
  </View>
);

/**
 * The border sits on the surrounding view, so it spans the section and not just the text.
 */
const styles = StyleSheet.create({
  ruled: { marginTop: 8, paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
});
