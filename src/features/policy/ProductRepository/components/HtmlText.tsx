/*
 * Draws parsed HTML as native views. htmlBlocks turns the string into a list of blocks, and Blocks
 * sends each to Table or Words. Table cells hold blocks themselves, so Table calls Blocks again
 * and nested tables need no code of their own.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { type HtmlBlock, htmlBlocks, type TableBlock, type TextBlock } from '../htmlBlocks';

/** Texts that the insurer writes as HTML, in the app's own fonts. */
export const HtmlText = ({ html }: { html: string }) => <Blocks blocks={htmlBlocks(html)} />;

function Blocks({ blocks }: { blocks: HtmlBlock[] }) {
  // Without this check an empty text would leave an empty view, which takes up a gap in a parent
  // that spaces its children.
  if (!blocks.length) return null;
  return (
    <View style={styles.blocks}>
      {blocks.map((block, index) =>
        'rows' in block ? <Table key={`${index}`} {...block} /> : <Words key={`${index}`} {...block} />,
      )}
    </View>
  );
}

const Table = ({ rows }: TableBlock) => (
  <View role="table" style={styles.table}>
    {rows.map((cells, row) => (
      <View key={`${row}`} role="row" style={styles.block}>
        {cells.map((blocks, column) => (
          <View key={`${column}`} role="cell" style={styles.cell}>
            <Blocks blocks={blocks} />
          </View>
        ))}
      </View>
    ))}
  </View>
);

/**
 * The mark has its own column, so wrapped lines of an item align with its text and not under "2.".
 * In a heading each run takes the heading style whatever its flags. Elsewhere bold follows italic
 * in the style list, so a run that is both shows the bold font alone.
 */
const Words = ({ runs, mark, isHeading }: TextBlock) => (
  <View role={isHeading ? 'heading' : undefined} style={styles.block}>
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
);

const { NotoSans } = fontFamily;
/**
 * The table draws its top and left edges and each cell its right and bottom ones, so that
 * neighbouring cells share a single line.
 */
const styles = StyleSheet.create({
  blocks: { gap: 8 },
  block: { flexDirection: 'row' },
  text: { fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 21 },
  mark: { fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 21, minWidth: 20 },
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: COLORS.gray },
  cell: { flex: 1, padding: 8, borderRightWidth: 1, borderBottomWidth: 1, borderColor: COLORS.gray },
  words: { flex: 1 },
  bold: { fontFamily: NotoSans.Bold },
  italic: { fontFamily: NotoSans.Italic },
});
