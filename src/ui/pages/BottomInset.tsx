import { View } from 'react-native';
import { useInsets } from './useInsets';

/** The last child of a list that reaches the bottom of the screen: it keeps the end clear of the system's buttons. */
export function BottomInset() {
  const { bottom } = useInsets();
  return bottom > 0 && <View style={{ height: bottom }} />;
}
