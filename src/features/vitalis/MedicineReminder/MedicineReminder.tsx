import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useBackKey } from '@/state/hooks/useBackKey';
import { open, returnTo } from '@/state/navigation';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { MedicineListing } from './components/MedicineListing';
import { NoReminderNotice } from './components/NoReminderNotice';

const leave = () => returnTo('dashboard');

/** The list of medicines; always empty for now. */
export default function MedicineReminder() {
  useBackKey(leave);
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="Medicine Reminder" showCloseButton={false} onPressBack={leave} />
      <NoReminderNotice style={styles.notice} />
      <MedicineListing onAdd={() => open('addMedicineReminder')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  notice: { margin: 16, marginBottom: 0 },
});
