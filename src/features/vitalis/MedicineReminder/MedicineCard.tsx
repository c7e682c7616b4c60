import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { goBack, open } from '@/state/navigation';
import { cardSurface } from '@/ui/cards/cardStyle';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { NoReminderNotice } from './components/NoReminderNotice';

/** A sample list entry, as no medicines are stored yet. */
export default function MedicineCard() {
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="Medicine Reminder" showCloseButton={false} onPressBack={goBack} />
      <ScrollView contentContainerStyle={styles.cards}>
        <NoReminderNotice />
        <View style={styles.card}>
          <View style={styles.row}>
            <Picture source={require('./pictures/MedicineRoundedIcon.svg')} style={styles.picture} />
            <FontedText text="Paracetamol 500 mg " numberOfLines={3} style={[fontStyles.h4, styles.name]} />
            <ChevronRight size={24} color={COLORS.blue2} />
          </View>
          <FontedText text="2 times / month | Next at 13-03-2024 " color={COLORS.darkgray2} style={styles.times} />
        </View>
        <Pressable
          role="button"
          onPress={() => open('addMedicineReminder')}
          style={({ pressed }) => [styles.card, styles.row, pressed && styles.pressed]}
        >
          <CirclePlus size={24} color={COLORS.blue2} />
          <FontedText text="Add Medicine" color={COLORS.blue2} style={fontStyles.h4} />
        </Pressable>
        <BottomInset />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.lightgray },
  cards: { gap: 16, padding: 16 },
  card: { ...cardSurface, gap: 12, minHeight: 64, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { backgroundColor: COLORS.selected },
  picture: { width: 48, height: 48 },
  name: { flex: 1 },
  times: textStyles.regular,
});
