import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../base/palette';
import { createWaterReminderTable, getUserWaterIntakeInfoHistory } from '../../../services/databases/reminder';
import { goBack } from '../../../state/navigation';
import { useAnswer } from '../../../state/useLoad';
import { HeaderInnerPage } from '../../../ui/HeaderInnerPage/HeaderInnerPage';
import { ListState } from '../../../ui/ListState/ListState';
import { useInsets } from '../../../ui/useInsets';
import { HistoryContent } from './components/HistoryContent';

async function readHistory() {
  await createWaterReminderTable();
  return getUserWaterIntakeInfoHistory();
}

/** The water of the eight days before today. */
export default function WaterReminderTrackerHistory() {
  const { bottom } = useInsets();
  const { data: days, hasFailed } = useAnswer('days', readHistory);
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="History" showCloseButton={false} onPressBack={goBack} />
      <ScrollView contentContainerStyle={[styles.cards, { paddingBottom: bottom + 16 }]}>
        {days?.map((day) => (
          <HistoryContent key={day.id} waterHistroeyData={day} />
        ))}
        {!days?.length && <ListState isLoading={!days && !hasFailed} title="No Data Found" />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.lightgray },
  cards: { flexGrow: 1, gap: 16, padding: 16 },
});
