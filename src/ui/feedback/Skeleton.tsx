import { type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';

/** A placeholder for content that is loading. Its style sets the size. */
export const Skeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden testID="skeleton" style={[{ borderRadius: 8, backgroundColor: COLORS.lightgray2 }, style]} />
);
