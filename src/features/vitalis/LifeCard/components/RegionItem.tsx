/*
 * Draws one region as a radio row, marked as selected by bold blue text instead of a ring.
 */
import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { useRegionLabel } from '../hospitals';

/**
 * The item is the raw region name, which the filter also compares and stores.
 */
type Props = { item: string; isSelected?: boolean; onPressHandler?: () => void };

export const RegionItem = ({ item, isSelected = false, onPressHandler }: Props) => {
  // Translates the name for display only; the callback passes no value, so the caller must know
  // which row it belongs to.
  const regionLabel = useRegionLabel();
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPressHandler}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: COLORS.selected }]}
    >
      <FontedText text={regionLabel(item)} style={[styles.text, isSelected && styles.selected]} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    justifyContent: 'center',
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: fontSizes.body, lineHeight: 22 },
  selected: { fontFamily: fontFamily.NotoSans.Bold, color: COLORS.blue2 },
});
