import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';

/** A large icon that illustrates a screen. */
export function RoundPicture({ icon: Icon }: { icon: LucideIcon }) {
  const { height } = useWindowDimensions();
  const size = height * 0.22;
  return (
    <View aria-hidden style={[styles.ring, { width: size, height: size, borderRadius: size / 2 }]}>
      <View style={[styles.disc, { width: size * 0.7, height: size * 0.7, borderRadius: size / 2 }]}>
        <Icon size={size * 0.36} strokeWidth={1.5} color={COLORS.blue2} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.selected },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.hover },
});
