import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontFamily } from '@/base/theme/theme';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { open } from '@/state/navigation';
import { Link } from '@/ui/buttons/Link';
import { ToggleSwitch } from '@/ui/choices/ToggleSwitch';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { TouchGuard } from '@/ui/pages/Appear/TouchGuard';
import { FontedText } from '@/ui/text/FontedText';
import { readReminder, removeReminder } from '../records';
import { card } from './card';
import { EditForm } from './EditForm';
import { useReminderForm } from './useReminderForm';

type Props = {
  /** The stored reminder is reloaded whenever this changes. */
  visit: unknown;
  scrollTop: () => void;
};

/** The reminder switch; when on, it shows the form or the stored times. */
export function ReminderCard({ visit, scrollTop }: Props) {
  const stored = useQuietLoad(visit, readReminder);
  const reminder = stored.data;
  /** The user's choice on the switch; until there is one, the switch follows the stored value. */
  const [choice, setChoice] = useState<boolean>();
  const isOn = choice ?? !!reminder?.reminder;
  const tellNotSaved = useNotSaved();
  const form = useReminderForm();
  if (reminder === undefined && !stored.hasFailed) return null;

  async function flip() {
    setChoice(!isOn);
    if (!isOn || !reminder) return;
    try {
      await removeReminder(reminder.id);
      await stored.reload();
    } catch {
      tellNotSaved();
      setChoice(undefined);
    }
  }

  return (
    <View style={card.box}>
      <ToggleSwitch
        label="Send me a reminder"
        testID="drinkwater-reminder-swtich"
        isOn={isOn}
        onToggle={() => void flip()}
        labelView={styles.label}
      />
      {isOn && <View style={card.rule} />}
      {isOn &&
        (reminder ? (
          <View style={styles.row}>
            <FontedText
              text={`Every ${reminder.interval} hour: ${reminder.starttime} - ${reminder.endtime}`}
              style={styles.summary}
            />
            <Link
              type="LINK"
              text="Edit"
              testID="edit-btn-drinkwater"
              onPress={() => open('EditWaterReminderTracker', { userIntakeInfo: reminder })}
              containerStyle={card.linkAtEnd}
            />
          </View>
        ) : (
          <EditForm {...form} kind="setUp" onTooShort={scrollTop} onSaved={stored.reload} />
        ))}
      {/* The summary is shorter than the form: the switch moves to where "Save" was. */}
      {reminder && <TouchGuard />}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1, marginRight: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  summary: { flex: 1, fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24 },
});
