/*
 * Shows the hopping dots in a padded band, pushed to the bottom by the area around it.
 */
import { useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { HoppingDots } from './HoppingDots';
import { LoadingArea } from './LoadingArea';

/** A white band at the bottom of its parent. */
export function LazyLoader() {
  // The padding follows the window: a height of 800 gives 20 above and below.
  const { height } = useWindowDimensions();
  return (
    <LoadingArea style={{ flex: 1, justifyContent: 'flex-end' }}>
      <View style={{ backgroundColor: COLORS.white, paddingVertical: height * 0.025, alignItems: 'center' }}>
        <HoppingDots />
      </View>
    </LoadingArea>
  );
}
