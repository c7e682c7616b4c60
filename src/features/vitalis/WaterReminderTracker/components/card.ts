import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { cardSurface } from '@/ui/cards/cardStyle';

export const card = StyleSheet.create({
  box: { ...cardSurface, gap: 12, padding: 16 },
  rule: { height: 1, backgroundColor: COLORS.gray },
  // The room around a link is for the finger: its text keeps to the card's margin.
  linkAtStart: { alignSelf: 'flex-start', marginLeft: -12, marginVertical: -8 },
  linkAtEnd: { marginRight: -12, marginVertical: -8 },
});
