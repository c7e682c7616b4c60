import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';

type Props = { calculateTotalAmount: string | number; navigationNextScreen: () => void };

/** The footer bar shown while the cart is not empty. */
export function ViewCart({ calculateTotalAmount, navigationNextScreen }: Props) {
  const { bottom } = useInsets();
  return (
    <View style={[styles.bar, { paddingBottom: 12 + bottom }]}>
      <View accessible>
        <FontedText text="Total :" color={COLORS.darkgray} style={styles.label} />
        <FontedText text={`৳${calculateTotalAmount}`} style={fontStyles.h3} />
      </View>
      <OrvantaButton text="View Cart" onPress={navigationNextScreen} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: COLORS.white,
    boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.1)',
  },
  label: textStyles.caption,
  button: { flex: 1 },
});
