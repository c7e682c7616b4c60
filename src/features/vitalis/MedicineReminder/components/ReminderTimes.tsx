import dayjs from 'dayjs';
import Clock from 'lucide-react-native/icons/clock';
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { TimePicker } from '@/ui/fields/TimePicker';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { useReminderTimes } from '../useReminderTimes';

/** The times of day to take the medicine. */
export function ReminderTimes() {
  const { remove } = useWords();
  const reminders = useReminderTimes();
  return (
    <View style={styles.list}>
      <FontedText role="heading" text="Reminders" style={fontStyles.h4} />
      {reminders.times.map(({ id, time }) => {
        const clock = dayjs(time).format('hh:mm A');
        return (
          <View key={id} style={styles.row}>
            <Pressable
              role="button"
              onPress={() => reminders.ask(id)}
              style={({ pressed }) => [styles.time, pressed && styles.pressed]}
            >
              <Clock size={24} color={COLORS.blue2} />
              <FontedText text={clock} style={styles.text} />
            </Pressable>
            <Pressable
              role="button"
              aria-label={`${remove} ${clock}`}
              onPress={() => reminders.remove(id)}
              style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
            >
              <X size={20} color={COLORS.darkgray} />
            </Pressable>
          </View>
        );
      })}
      {!reminders.times.length && (
        <View style={styles.empty}>
          <FontedText text="No reminder added yet" color={COLORS.darkgray2} style={styles.text} />
        </View>
      )}
      <Pressable role="button" onPress={reminders.add} style={({ pressed }) => [styles.add, pressed && styles.pressed]}>
        <Plus size={20} color={COLORS.blue2} />
        <FontedText text="Add More Reminder" color={COLORS.blue2} style={styles.addText} />
      </Pressable>
      <TimePicker
        isVisible={!!reminders.asked}
        time={reminders.asked?.time ?? new Date()}
        onPick={reminders.change}
        onClose={reminders.close}
      />
    </View>
  );
}

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  list: { gap: 8 },
  row: { flexDirection: 'row', borderWidth: 1, borderColor: COLORS.gray, borderRadius: 8, overflow: 'hidden' },
  time: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 12 },
  text: { fontFamily: NotoSans.Regular, fontSize: 16, lineHeight: 24 },
  remove: { width: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: COLORS.selected },
  empty: { alignItems: 'center', padding: 16, borderRadius: 8, backgroundColor: COLORS.lightgray },
  add: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, minHeight: 44 },
  addText: textStyles.bold,
});
