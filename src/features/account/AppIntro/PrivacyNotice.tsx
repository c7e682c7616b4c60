/*
 * Lays out the privacy notice as one scrolling page: the introduction, the defined terms as
 * bullets, the numbered sections and the customer care text. `bulletData` supplies terms and
 * sections as translated strings, and a part that a section lacks is undefined. `Section` passes
 * its parts to `Block` in a fixed order, and `Block` draws nothing for an absent one. A pressed
 * link goes up through `onPressLink`; the notice opens no page itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { bulletData, type NoticeNamespace, type Point } from './bulletData';

/**
 * Shared by the notice and its sections, which hand the callback down unchanged.
 */
type LinkProps = { onPressLink: (address: string) => void };

type Props = LinkProps & { namespace: NoticeNamespace; introduction: string };

/** What the insurer does with personal information. */
export function PrivacyNotice({ namespace, introduction, onPressLink }: Props) {
  const { translate } = useLocalization();
  // The namespace chooses the dictionary for terms and sections only; the customer care block at
  // the end takes its texts from `leadgenform` in either case.
  const { bulletList, point } = bulletData(translate, namespace);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Block text={introduction} />
      {bulletList.map(({ id, boldText, otherContent }) => (
        <View key={id} style={styles.term}>
          <FontedText text="•" style={styles.text} />
          <Paragraph style={[styles.text, styles.page]}>
            <FontedText text={boldText} style={[styles.text, styles.bold]} />
            <FontedText text={otherContent.trimEnd()} style={styles.text} />
          </Paragraph>
        </View>
      ))}
      {point.map((section) => (
        <Section key={section.id} {...section} onPressLink={onPressLink} />
      ))}
      <Block isHeading text={translate('leadgenform', 'customer_care_title')} />
      <Block text={translate('leadgenform', 'customer_care_content')} />
    </ScrollView>
  );
}

/**
 * A section with both a URL and a text after it gets one paragraph of three pieces, with the URL
 * pressable in the middle. Section 6, for example, has `CONTACT_PAGE` as `contentFirst2`, while
 * section 4 has only a title and `contentFirst`, and its other blocks vanish. Within the linked
 * paragraph only the last piece is trimmed, so a space before the URL survives.
 */
const Section = ({
  title,
  contentFirst,
  contentFirst2,
  contentFirst3,
  contentMiddle,
  contentLast,
  contentMiddle2,
  contentLast2,
  onPressLink,
}: Point & LinkProps) => (
  <>
    <Block isHeading text={title} />
    {contentFirst2 && contentFirst3 ? (
      <Paragraph style={styles.text}>
        <FontedText text={contentFirst} style={styles.text} />
        <FontedText
          text={contentFirst2}
          onTextPress={() => onPressLink(contentFirst2)}
          style={[styles.text, styles.link]}
        />
        <FontedText text={contentFirst3.trimEnd()} style={styles.text} />
      </Paragraph>
    ) : (
      <Block text={contentFirst} />
    )}
    <Block isList text={contentMiddle} />
    <Block text={contentLast} />
    <Block isList text={contentMiddle2} />
    <Block text={contentLast2} />
  </>
);

/**
 * The text is optional so that callers can pass a part without checking it; undefined and the
 * empty string both draw nothing.
 */
type BlockProps = { text?: string; isHeading?: boolean; isList?: boolean };

/** The texts end in blank lines; the layout's own spacing replaces them. */
const Block = ({ text, isHeading = false, isList = false }: BlockProps) =>
  text ? (
    <FontedText
      role={isHeading ? 'heading' : undefined}
      text={text.trimEnd()}
      style={[styles.text, isHeading && styles.bold, isList && styles.list]}
    />
  ) : null;

/**
 * The `gap` of the content is the spacing that stands in for the trimmed blank lines. `page` also
 * serves the paragraph beside a bullet, where `flex: 1` makes it wrap within the remaining width.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16, gap: 12 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 22 },
  bold: { fontFamily: fontFamily.NotoSans.Bold },
  term: { flexDirection: 'row', gap: 8 },
  list: { paddingLeft: 30 },
  link: { color: COLORS.blue2, textDecorationLine: 'underline' },
});
