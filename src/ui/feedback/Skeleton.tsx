import { type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';

/** Keeps the place of what is still on its way. Its style gives the size. */
export const Skeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden testID="skeleton" style={[{ borderRadius: 8, backgroundColor: COLORS.lightgray2 }, style]} />
);
