import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

const withFamily = (sum: string) =>
  `Exclusive access to policyholders* and their immediate family** with select discounts.

* Policyholders with total life sum assured of ${sum}.
** Immediate family members include spouse, children, parents and parents-in-law.`;

/** Who is eligible for each tier. */
const texts = {
  Basic: 'Available to all Vitalis users.',
  Standard: withFamily('Rs. 7 lakhs and Rs. 3,000 Protection Premium'),
  Premium: withFamily('Rs. 10 lakhs and Rs. 5,000 Protection Premium'),
  Diamond: `Exclusive access to policyholders* and their immediate family with select discounts.

* Policyholders with total life sum assured of Rs. 20 Lakhs.`,
};

export type PopupTier = keyof typeof texts;
type Props = { tier?: PopupTier; onPressClose: () => void };

export const PopupModal = ({ tier, onPressClose }: Props) => (
  <Modal isVisible={!!tier} onPressClose={onPressClose} onPressBackdrop={onPressClose}>
    {tier && (
      <View style={styles.body}>
        <FontedText role="heading" text={tier} style={fontStyles.h3} />
        <FontedText text={texts[tier]} style={styles.text} />
      </View>
    )}
  </Modal>
);

const styles = StyleSheet.create({
  body: { padding: 16, paddingBottom: 24, gap: 12 },
  text: { ...fontStyles.body, lineHeight: 23 },
});
