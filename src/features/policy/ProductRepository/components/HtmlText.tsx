import { StyleSheet, View } from 'react-native';
import { fontFamily, fontStyles } from '../../../../base/theme';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { Paragraph } from '../../../../ui/Paragraph/Paragraph';
import { htmlBlocks } from '../htmlBlocks';

/** Texts that the insurer writes as HTML, in the app's own faces. */
export const HtmlText = ({ html }: { html: string | undefined }) => {
  const blocks = htmlBlocks(html ?? '');
  if (!blocks.length) return null;
  return (
    <View style={styles.blocks}>
      {blocks.map(({ runs, mark, isHeading }, index) => (
        <View key={`${index}`} role={isHeading ? 'heading' : undefined} style={styles.block}>
          {mark ? <FontedText text={mark} style={styles.mark} /> : null}
          <Paragraph style={[styles.text, styles.words]}>
            {runs.map(({ text, isBold, isItalic }, run) => (
              <FontedText
                key={`${run}`}
                text={text}
                style={isHeading ? fontStyles.h3 : [styles.text, isItalic && styles.italic, isBold && styles.bold]}
              />
            ))}
          </Paragraph>
        </View>
      ))}
    </View>
  );
};

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  blocks: { gap: 8 },
  block: { flexDirection: 'row' },
  text: { fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 21 },
  mark: { fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 21, minWidth: 20 },
  words: { flex: 1 },
  bold: { fontFamily: NotoSans.Bold },
  italic: { fontFamily: NotoSans.Italic },
});
