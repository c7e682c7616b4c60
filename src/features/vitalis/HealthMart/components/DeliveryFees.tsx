/*
 * Shows a sheet with a fixed fee table, repeated under a heading for each region. The texts and
 * amounts are constants here and are not used to calculate the cart's total. The button and the
 * sheet's own close control call the same `onClose`, so the parent owns the visibility.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

/**
 * Both regions show these same rows. The order text is also the row's key, so it must stay unique.
 */
const fees = [
  ['For order value below 300', '৳40'],
  ['For order value below 900', '৳40'],
  ['For order value below 1200', '৳40'],
] as const;
const regions = ['Inside Dhaka', 'Outside Dhaka'];

/** The sheet that lists the partner's delivery fees. */
export const DeliveryFees = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <Modal isVisible={isVisible} title="Delivery Fee" onPressClose={onClose}>
    <View style={styles.content}>
      {regions.map((region) => (
        <View key={region}>
          <FontedText role="heading" text={region} style={fontStyles.h4} />
          {fees.map(([order, fee]) => (
            <View key={order} accessible style={styles.row}>
              <FontedText text={order} style={styles.text} />
              <FontedText text={fee} style={styles.text} />
            </View>
          ))}
        </View>
      ))}
      <OrvantaButton isFullWidth text="I Understand" onPress={onClose} />
    </View>
  </Modal>
);

/**
 * `space-between` puts the order text at the left edge and the fee at the right.
 */
const styles = StyleSheet.create({
  content: { gap: 20, padding: 16 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  text: textStyles.regular,
});
