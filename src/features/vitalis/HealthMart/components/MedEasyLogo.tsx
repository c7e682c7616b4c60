/*
 * Draws the pharmacy's name beside a pill icon, on a white rounded background if `isPill` is set.
 */
import Pill from 'lucide-react-native/icons/pill';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

/** The partner pharmacy's logo. */
export const MedEasyLogo = ({ isPill = false }) => (
  <View style={[styles.logo, isPill && styles.pill]}>
    <Pill size={16} color={COLORS.berry} />
    <FontedText text="MedEasy" color={COLORS.active} style={styles.name} />
  </View>
);

/**
 * `alignSelf` keeps the logo as wide as its content; in a column parent it would otherwise
 * stretch, and so would the white background.
 */
const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  pill: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 16, backgroundColor: COLORS.white },
  name: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 14, lineHeight: 18 },
});
