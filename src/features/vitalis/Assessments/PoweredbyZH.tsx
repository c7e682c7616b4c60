import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

/** The telemedicine partner's logo under a result. */
export const PoweredbyZH = () => (
  <View accessible role="img" aria-label="Powered by Zaynax Health" style={styles.mark}>
    <FontedText text="Powered by" color={COLORS.darkgray2} style={styles.text} />
    <HeartPulse size={20} color={COLORS.teal} />
    <FontedText text="Zaynax Health" style={styles.name} />
  </View>
);

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', alignSelf: 'center', gap: 6 },
  text: textStyles.caption,
  name: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 14, lineHeight: 18 },
});
