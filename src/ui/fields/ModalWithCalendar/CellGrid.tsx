/*
 * Lays a flat list of cells out in rows of equal columns and draws each cell as a button. It holds
 * no state: whether a cell is chosen or disabled, and what a press does, comes with the cell.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { selectedButton } from '@/platform/accessibility';
import { FontedText } from '@/ui/text/FontedText';

export type Cell = {
  /**
   * Also serves as the React key, so it must be unique within a row.
   */
  text: string | number;
  /** The accessibility label, when the text alone is too short. */
  label?: string;
  isChosen: boolean;
  isDisabled: boolean;
  onPress: () => void;
};

/**
 * `Calendar` computes its scroll offset and heights from this, so the rows have to be drawn at
 * this height for the offset to meet the right year.
 */
export const ROW_HEIGHT = 46;

type Props = { cells: (Cell | undefined)[]; perRow: number };

/** Days, months or years to choose from; an empty cell leaves its place free. */
export function CellGrid({ cells, perRow }: Props) {
  // Rounds up and fills the last row with undefined, so its cells stay as wide as those above.
  // With 37 cells and 7 per row there are six rows, the last with two cells and five free places.
  const rows = Array.from({ length: Math.ceil(cells.length / perRow) }, (_, row) =>
    Array.from({ length: perRow }, (_, column) => cells[row * perRow + column]),
  );
  return rows.map((row, index) => (
    <View key={index} style={styles.row}>
      {row.map((cell, column) =>
        cell ? (
          <Pressable
            key={cell.text}
            role="button"
            aria-label={cell.label ?? `${cell.text}`}
            {...selectedButton(cell.isChosen)}
            disabled={cell.isDisabled}
            onPress={cell.onPress}
            style={({ pressed }) => [styles.cell, pressed && styles.pressed, cell.isChosen && styles.chosen]}
          >
            <FontedText
              text={cell.text}
              numberOfLines={1}
              color={cell.isChosen ? COLORS.white : cell.isDisabled ? COLORS.mediumgray : COLORS.darkestgray}
              style={styles.text}
            />
          </Pressable>
        ) : (
          <View key={`free${column}`} style={styles.cell} />
        ),
      )}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: ROW_HEIGHT, paddingVertical: 1 },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  pressed: { backgroundColor: COLORS.hover },
  chosen: { backgroundColor: COLORS.blue2 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24 },
});
