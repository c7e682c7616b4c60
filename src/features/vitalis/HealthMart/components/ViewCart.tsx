/*
 * Lays out a row with the cart's total on the left and a button that takes the remaining width.
 * The caller supplies both the finished total and the navigation callback, so nothing is computed
 * or fetched here.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { PageFoot } from '@/ui/pages/PageFoot';
import { FontedText } from '@/ui/text/FontedText';

/**
 * The total is printed as given after the currency sign, so 250 becomes "৳250"; any rounding must
 * happen before it arrives.
 */
type Props = { calculateTotalAmount: string | number; navigationNextScreen: () => void };

/** The footer bar shown while the cart is not empty. */
export function ViewCart({ calculateTotalAmount, navigationNextScreen }: Props) {
  // `accessible` on the inner view makes a screen reader announce the label and the amount as one
  // item.
  return (
    <PageFoot edge="shadow" below={12} style={styles.bar}>
      <View accessible>
        <FontedText text="Total :" color={COLORS.darkgray2} style={styles.label} />
        <FontedText text={`৳${calculateTotalAmount}`} style={fontStyles.h3} />
      </View>
      <OrvantaButton text="View Cart" onPress={navigationNextScreen} style={styles.button} />
    </PageFoot>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: textStyles.caption,
  button: { flex: 1 },
});
