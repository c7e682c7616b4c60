import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import type { ReminderTimeRow } from '@/services/databases/reminder';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useTimeout } from '@/state/hooks/useTimeout';
import { goBack, open } from '@/state/navigation';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { useInsets } from '@/ui/pages/useInsets';
import { card } from './components/card';
import { EditForm } from './components/EditForm';
import { useReminderForm } from './components/useReminderForm';
import { readReminder } from './records';

const READ_THE_TOAST_MS = 1000;

/** The form reads the row itself, so the screen also works without `userIntakeInfo`. */
type Props = StaticScreenProps<{ userIntakeInfo?: ReminderTimeRow } | undefined>;

/** Edits the stored reminder, or creates the first one. */
export default function EditWaterReminderTracker(_props: Props): React.JSX.Element {
  const { bottom } = useInsets();
  const { data: reminder, hasFailed } = useQuietLoad('stored', readReminder);
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="Edit Reminder" showCloseButton={false} onPressBack={goBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
        {(reminder !== undefined || hasFailed) && <EditGlassContent reminder={reminder ?? undefined} />}
      </ScrollView>
      <ToastPopup />
    </View>
  );
}

function EditGlassContent({ reminder }: { reminder?: ReminderTimeRow }) {
  const [isSaved, setSaved] = useState(false);
  useTimeout(() => open('WaterReminderTracker', { update: true }), isSaved ? READ_THE_TOAST_MS : null);
  return (
    <View style={card.box}>
      <EditForm {...useReminderForm(reminder)} kind="edit" onSaved={() => setSaved(true)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.lightgray },
  content: { flexGrow: 1, padding: 16 },
});
