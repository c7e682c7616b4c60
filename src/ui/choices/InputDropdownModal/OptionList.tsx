/*
 * Renders options as a radio group and passes the pressed one to `onChoose`. The list stores
 * nothing and does not close the sheet around it; both are up to the caller, which passes the
 * selection back as `value`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

/**
 * `value` doubles as the row's key, so it must be unique within a list.
 */
export type DropdownOption<Value extends string | number = string> = { label: string; value: Value };

type Props<Option> = { label?: string; data: Option[]; value: unknown; onChoose: (option: Option) => void };

/** The rows of a list sheet; the chosen one is highlighted. */
export const OptionList = <Value extends string | number>({
  label,
  data,
  value,
  onChoose,
}: Props<DropdownOption<Value>>) => (
  <View role="radiogroup" aria-label={label} style={styles.list}>
    {data.map((option) => {
      // Strict comparison: the number 1 does not match the string "1", and null or undefined
      // leaves all rows unmarked.
      const isChosen = option.value === value;
      return (
        <Pressable
          key={option.value}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onChoose(option)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <FontedText text={option.label} style={[styles.text, isChosen && styles.chosen]} />
        </Pressable>
      );
    })}
  </View>
);

/**
 * `chosen` is applied after `text`, so it swaps the font family and adds the colour but keeps the
 * size and line height.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16 },
  row: { paddingVertical: 16, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  pressed: { backgroundColor: COLORS.selected },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24, letterSpacing: -0.16 },
  chosen: { fontFamily: fontFamily.NotoSans.Bold, color: COLORS.blue2 },
});
