import { createWaterReminderTable, getUserWaterIntakeInfoHistory } from '@/services/databases/reminder';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HistoryContent } from './HistoryContent';

async function readHistory() {
  await createWaterReminderTable();
  return getUserWaterIntakeInfoHistory();
}

/** One card for each stored day. */
export function WaterReminderHistory() {
  const { data: days, hasFailed } = useQuietLoad('days', readHistory);
  if (!days?.length) return <ListState isLoading={!days && !hasFailed} title="No Data Found" />;
  return days.map((day) => <HistoryContent key={day.id} waterHistroeyData={day} />);
}
