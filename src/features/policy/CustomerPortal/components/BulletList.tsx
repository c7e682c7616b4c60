/*
 * Renders the entries of a claim list as rows, each with its number beside a paragraph. The
 * lead-in and the text share one paragraph, so the text continues on the line of the lead-in.
 */
import { StyleSheet, View } from 'react-native';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import type { ClaimListEntry } from '../claimGuide';

/** Numbered paragraphs, some with a bold beginning. */
export const BulletList = ({ data }: { data: ClaimListEntry[] }) =>
  data.map(({ id, boldText, otherContent }) => (
    <View key={id} style={styles.row}>
      <FontedText text={`${id}.`} style={[styles.text, styles.bold, styles.number]} />
      <Paragraph style={[styles.text, styles.words]}>
        {boldText ? <FontedText text={boldText} style={[styles.text, styles.bold]} /> : null}
        <FontedText text={otherContent} style={styles.text} />
      </Paragraph>
    </View>
  ));

const { NotoSans } = fontFamily;
/**
 * The fixed width of the number lines up the paragraphs for 1 and 10 alike, and flex makes long
 * texts wrap beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 10 },
  text: { fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 21 },
  bold: { fontFamily: NotoSans.Bold },
  number: { width: 24 },
  words: { flex: 1 },
});
