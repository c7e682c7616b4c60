/*
 * Lists sample orders as cards under a collapsing header, below a notice that they are only a
 * preview. The cards are built from a constant array in this module, so nothing is loaded and
 * there is no loading, empty or error state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { goBack } from '@/state/navigation';
import { cardSurface } from '@/ui/cards/cardStyle';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { OrderPreviewNotice } from './components/OrderPreviewNotice';

/**
 * The samples share this id, so the cards are keyed by `status` instead. A second sample with the
 * same status would give duplicate keys.
 */
const order = { id: '12345678901234', placed: '12/01/2022 11:23am' };

/** Sample data: no service stores orders yet. */
const orders = [
  { ...order, status: 'Pending', color: COLORS.darkgray2 },
  { ...order, status: 'Confirmed', color: COLORS.blue2 },
  { ...order, status: 'Canceled', color: COLORS.berry },
  { ...order, status: 'Delivered', color: COLORS.active },
];

export default function OrderHistory() {
  // Added to the base padding of 16 so that the last card can scroll clear of the bottom inset; an
  // inset of 34 gives 50.
  const { bottom } = useInsets();
  return (
    <HeaderAnimatedTol shrinkHeader title="Order History" showBackBtn backHandler={goBack} isProgressBar={false}>
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}>
        <OrderPreviewNotice />
        {orders.map(({ id, placed, status, color }) => (
          <View key={status} accessible style={styles.card}>
            <View style={styles.texts}>
              <FontedText text={`#${id}`} style={fontStyles.h4} />
              <FontedText text={`Order Placed: ${placed}`} color={COLORS.darkgray2} style={styles.time} />
            </View>
            <View style={[styles.chip, { backgroundColor: color }]}>
              <FontedText text={status} color={COLORS.white} style={styles.status} />
            </View>
          </View>
        ))}
      </ScrollView>
    </HeaderAnimatedTol>
  );
}

/**
 * `texts` takes the free width, which pushes the status chip to the right edge. When both do not
 * fit, `flexWrap` moves the chip to a line of its own.
 */
const styles = StyleSheet.create({
  list: { padding: 16, gap: 12 },
  card: { ...cardSurface, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, padding: 16 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 4 },
  time: textStyles.caption,
  chip: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: 16 },
  status: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 12, lineHeight: 17 },
});
