/*
 * Shows a policy as a pressable row with a radio ring, the policy's number, the insured's name and
 * an optional status pill. The card holds no selection itself: `useOption` supplies the state and
 * the `select` handler for its `value`, so it has to be rendered inside a `RadioGroup`. The
 * pressed state restyles both the row and the ring.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import type { PolicySummary } from '@/services/requests/policies';
import { useOption } from '@/ui/choices/RadioGroup/RadioGroup';
import { Ring } from '@/ui/choices/RadioGroup/Ring';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';

type Props = {
  /** The policy's number. */
  value?: string;
  /**
   * Without a `status` there is no pill. A missing or empty `colorCode` gives the pill a dark grey
   * background.
   */
  item: Pick<PolicySummary, 'policyNumber' | 'insuredName' | 'status' | 'colorCode'>;
  /**
   * Applied after the card's own style and before the pressed background, so a background set here
   * still changes while the card is pressed.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** A policy as an option of a `RadioGroup`. */
export function CustomRadioCard({ value = '', item, customContainerStyle }: Props) {
  // `value` identifies this option within the group, so two cards in one group need different
  // values.
  const { isSelected, isError, select } = useOption(value);
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={select}
      style={({ pressed }) => [styles.card, customContainerStyle, pressed && { backgroundColor: COLORS.selected }]}
    >
      {({ pressed }) => (
        <>
          <Ring isSelected={isSelected} isPressed={pressed} isError={isError} />
          <View style={styles.texts}>
            <FontedText text={item.policyNumber} style={[styles.text, styles.bold]} />
            <Paragraph style={styles.text}>
              <FontedText text="Insured : " style={styles.text} />
              <FontedText text={item.insuredName} style={[styles.text, styles.bold]} />
            </Paragraph>
          </View>
          {item.status ? (
            <View style={[styles.pill, { backgroundColor: item.colorCode || COLORS.darkgray2 }]}>
              <FontedText text={item.status} color={COLORS.white} style={styles.status} />
            </View>
          ) : null}
        </>
      )}
    </Pressable>
  );
}

const { NotoSans } = fontFamily;
/**
 * `texts` takes the width left between the ring and the pill, which keeps the pill at the right
 * edge however short the name is.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  texts: { flex: 1, gap: 2 },
  text: textStyles.regular,
  bold: { fontFamily: NotoSans.Bold },
  pill: { paddingHorizontal: 12, paddingVertical: 3, borderRadius: 12 },
  status: { fontFamily: NotoSans.Bold, fontSize: 12, lineHeight: 17 },
});
