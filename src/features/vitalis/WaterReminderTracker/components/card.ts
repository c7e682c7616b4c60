import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { cardSurface } from '@/ui/cards/cardStyle';

export const card = StyleSheet.create({
  box: { ...cardSurface, gap: 12, padding: 16 },
  rule: { height: 1, backgroundColor: COLORS.gray },
  // Negative margins offset a link's touch padding, so its text aligns with the card's margin.
  linkAtStart: { alignSelf: 'flex-start', marginLeft: -12, marginVertical: -8 },
  linkAtEnd: { marginRight: -12, marginVertical: -8 },
});
