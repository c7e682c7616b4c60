import { StyleSheet, View } from 'react-native';
import type { Glasses } from '../glasses';
import { ShowGlass } from './ShowGlass';

/** A day's glasses. With `onAdd`, the next empty one is tappable. */
export const GlassList = ({ drunk, goal, onAdd }: Glasses & { onAdd?: () => void }) => (
  <View style={styles.row}>
    {Array.from({ length: goal }, (_, glass) => (
      <ShowGlass
        key={glass}
        isFull={glass < drunk}
        showAddBtn={!!onAdd && glass === drunk}
        onPress={onAdd}
        testID={`glass-btn-${glass}`}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 } });
