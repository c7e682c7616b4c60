import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { toBanglaNumber } from '@/base/digits';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { OrderedList } from './OrderedList';
import type { Block, TermsPart } from './termsTypes';
import { UnorderedList } from './UnorderedList';

/** What differs between the two languages besides the words. */
type Look = { separator: string; useBanglaNumbers: boolean; ink: string; headerLineHeight: number };

export const englishLook: Look = {
  separator: '.',
  useBanglaNumbers: false,
  ink: COLORS.darkestgray,
  headerLineHeight: 23,
};
export const banglaLook: Look = {
  separator: '।',
  useBanglaNumbers: true,
  ink: COLORS.black,
  headerLineHeight: 25,
};

/** Renders a terms document. The parent provides the scrolling. */
export function TermsText({ parts, look }: { parts: TermsPart[]; look: Look }) {
  const { width } = useWindowDimensions();
  const firstNumber = (part: number) => parts.slice(0, part).reduce((sum, { items }) => sum + items.length, 1);
  const label = (number: number) => (look.useBanglaNumbers ? toBanglaNumber(number) : number) + look.separator;
  return (
    <View style={[styles.document, { paddingBottom: width * 0.2 }]}>
      {parts.map(({ header, items }, part) => (
        <View key={header} style={styles.part}>
          <FontedText role="heading" text={header} style={[styles.header, { lineHeight: look.headerLineHeight }]} />
          {items.map(({ heading, content }, index) => (
            <View key={heading} style={styles.row}>
              <FontedText
                text={label(firstNumber(part) + index)}
                color={look.ink}
                style={[styles.label, styles.number]}
              />
              <View style={styles.content}>
                <FontedText role="heading" text={heading} style={styles.heading} />
                <Blocks blocks={content} look={look} />
              </View>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

type BlocksProps = { blocks: Block[]; look: Look; isLettered?: boolean };

const Blocks = ({ blocks, look, isLettered = false }: BlocksProps) =>
  blocks.map((block, index) => {
    const key = `${index}`;
    if (typeof block === 'string')
      return (
        <FontedText
          key={key}
          text={block}
          color={look.ink}
          style={[styles.paragraph, isLettered && styles.letteredParagraph, index > 0 && styles.next]}
        />
      );
    if ('emphasis' in block)
      return (
        <FontedText key={key} text={block.emphasis} color={look.ink} style={[styles.paragraph, styles.emphasis]} />
      );
    if ('heading' in block) return <FontedText key={key} text={block.heading} style={styles.heading} />;
    if ('bullets' in block) return <UnorderedList key={key} texts={block.bullets} />;
    if ('numbers' in block)
      return <OrderedList key={key} texts={block.numbers} useBanglaNumbers={look.useBanglaNumbers} />;
    return (
      <View key={key} style={styles.row}>
        <FontedText
          text={'letter' in block ? block.letter + look.separator : '•'}
          color={look.ink}
          style={styles.label}
        />
        <View style={styles.content}>
          {'section' in block && <FontedText role="heading" text={block.section} style={styles.heading} />}
          <Blocks blocks={block.content} look={look} isLettered={'letter' in block} />
        </View>
      </View>
    );
  });

const { NotoSans, OrvantaCircular } = fontFamily;
const styles = StyleSheet.create({
  document: { paddingHorizontal: 16, paddingTop: 20 },
  part: { paddingTop: 16 },
  header: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h3 },
  row: { flexDirection: 'row', marginTop: 16 },
  label: {
    paddingRight: 4,
    ...textStyles.large,
    letterSpacing: -0.16,
  },
  number: { minWidth: 28, fontFamily: OrvantaCircular.Bold },
  content: { flex: 1 },
  heading: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h4, lineHeight: 23 },
  paragraph: { paddingTop: 4, fontFamily: NotoSans.Regular, fontSize: fontSizes.body, lineHeight: 22 },
  letteredParagraph: { paddingTop: 0, lineHeight: 23, letterSpacing: -0.16 },
  next: { marginTop: 6 },
  emphasis: { fontFamily: NotoSans.Bold },
});
