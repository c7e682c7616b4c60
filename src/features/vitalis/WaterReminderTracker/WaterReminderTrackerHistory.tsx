import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { goBack } from '@/state/navigation';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { useInsets } from '@/ui/pages/useInsets';
import { WaterReminderHistory } from './components/WaterReminderHistory';

/** The water intake of the eight days before today. */
export default function WaterReminderTrackerHistory() {
  const { bottom } = useInsets();
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="History" showCloseButton={false} onPressBack={goBack} />
      <ScrollView contentContainerStyle={[styles.cards, { paddingBottom: bottom + 16 }]}>
        <WaterReminderHistory />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.lightgray },
  cards: { flexGrow: 1, gap: 16, padding: 16 },
});
