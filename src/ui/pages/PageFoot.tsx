import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useInsets } from './useInsets';

type Props = {
  children: ReactNode;
  /** What sets it off from the content that scrolls above it. */
  edge?: keyof typeof edges;
  /** The padding above its content. */
  above?: number;
  /** The padding below its content, on top of the safe area. */
  below?: number;
  style?: StyleProp<ViewStyle>;
};

/** Holds the buttons at the foot of a page, clear of the phone's navigation bar. */
export function PageFoot({ children, edge, above = 12, below = 16, style }: Props) {
  const { bottom } = useInsets();
  const padding = { paddingHorizontal: 16, paddingTop: above, paddingBottom: below + bottom };
  return <View style={[padding, edge && edges[edge], style]}>{children}</View>;
}

const edges = StyleSheet.create({
  line: { borderTopWidth: 1, borderTopColor: COLORS.gray },
  shadow: { backgroundColor: COLORS.white, boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.1)' },
});
