import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  label: string;
  /** A string or an element. */
  value: ReactNode;
  /** The colour of a dot before the value. */
  dot?: string;
  /** The background colour of the value. */
  pill?: string;
  /** A line under the row. */
  isRuled?: boolean;
};

const isText = (value: ReactNode) => typeof value === 'string' || typeof value === 'number';

/** A number or a word cannot wrap: with large text its column grows, and the value moves under the label. */
const columnFor = (content: ReactNode, share: `${number}%`) =>
  isText(content) && /^\S{1,15}$/.test(`${content}`) ? { minWidth: share } : { width: share };

export const PortalRow = ({ label, value, dot, pill, isRuled = true }: Props) => (
  <View style={[styles.row, isRuled && styles.ruled]}>
    <FontedText text={label} style={[styles.text, columnFor(label, '38%')]} />
    <View style={[styles.place, columnFor(value, '57%')]}>
      {!!dot && <View style={[styles.dot, { backgroundColor: dot }]} />}
      {isText(value) ? (
        <View style={pill ? [styles.pill, { backgroundColor: pill }] : styles.value}>
          <FontedText
            text={value as string}
            color={pill ? COLORS.white : undefined}
            style={[styles.text, styles.bold]}
          />
        </View>
      ) : (
        value
      )}
    </View>
  </View>
);

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingVertical: 10,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  text: textStyles.regular,
  bold: { fontFamily: NotoSans.Bold },
  place: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: 4, marginRight: 8 },
  pill: { flexShrink: 1, paddingHorizontal: 12, paddingVertical: 3, borderRadius: 6 },
});
