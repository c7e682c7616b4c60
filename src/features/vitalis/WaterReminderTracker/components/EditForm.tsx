import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { device } from '@/platform/device';
import { waterReminderLogSave } from '@/services/requests/water';
import { useAuth } from '@/state/AuthProvider';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { Button } from '@/ui/buttons/Button';
import { ToggleSwitch } from '@/ui/choices/ToggleSwitch';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { TimePicker } from '@/ui/fields/TimePicker';
import { FontedText } from '@/ui/text/FontedText';
import { saveReminder } from '../records';
import { isComplete, isTooShort, type TimeField, todayAt, withTime } from '../reminderForm';
import { ReminderDurationModal } from './ReminderDurationModal';
import { SetTime } from './SetTime';
import type { useReminderForm } from './useReminderForm';

type Props = ReturnType<typeof useReminderForm> & {
  kind: keyof typeof kinds;
  onTooShort?: () => void;
  onSaved: () => void;
};

const kinds = {
  setUp: {
    isLenient: false,
    wrongOrderMs: undefined,
    tooShort: 'End time should be greater than start time by the interval time.',
    saved: 'Water Reminder saved successfully',
    saveID: 'drinkwater-save-btn',
  },
  edit: {
    isLenient: device.os === 'ios',
    wrongOrderMs: 5000,
    tooShort: 'End time should be greater than start time by the interval',
    saved: 'Water Reminder Data Updated ',
    saveID: 'editdrinkwater-save-btn',
  },
};
const failure = {
  en: 'Your reminder could not be saved. Please try again.',
  bd: 'আপনার রিমাইন্ডার সংরক্ষণ করা যায়নি। আবার চেষ্টা করুন।',
};

/** The form for the water reminders' times and interval. */
export function EditForm({ kind, openedAt, form, setForm, onTooShort, onSaved }: Props) {
  const { isLenient, wrongOrderMs, tooShort, saved, saveID } = kinds[kind];
  const { profile } = useAuth();
  const failureText = useOwnTexts(failure);
  const [asked, setAsked] = useState<TimeField>();
  const [isChecked, setChecked] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const stateOf = (value: unknown) => ({ isError: isChecked && !value, errorMessage: 'This field is required.' });

  function pick(time: Date) {
    setAsked(undefined);
    const next = asked && withTime(form, asked, time, isLenient);
    if (next) setForm(next);
    else showErrorToast('Ensure the end time is after the start time', wrongOrderMs);
  }

  async function save() {
    setChecked(true);
    if (isSaving || !isComplete(form)) return;
    if (isTooShort(form)) {
      showErrorToast(tooShort);
      onTooShort?.();
      return;
    }
    setSaving(true);
    waterReminderLogSave({
      endtime: form.endTime,
      reminderInterval: form.interval,
      goalAccomplished: form.goesOn,
      startTime: form.startTime,
      uuId: profile?.uuid,
    }).catch(() => {}); // local reminders work without it
    try {
      await saveReminder(form);
      OrvantaToast.show({ type: 'success', text1: saved });
      onSaved();
    } catch {
      showErrorToast(failureText);
      setSaving(false);
    }
  }

  return (
    <View style={styles.form}>
      <FontedText role="heading" text="Set Drink Water Reminder" style={fontStyles.h4} />
      <ReminderDurationModal
        title="Reminder Time Interval"
        value={form.interval}
        onDurationPressed={(interval) => setForm({ ...form, interval })}
        {...stateOf(form.interval)}
      />
      <SetTime
        label="Start Time"
        value={form.startTime}
        onPress={() => setAsked('startTime')}
        {...stateOf(form.startTime)}
      />
      <SetTime label="End Time" value={form.endTime} onPress={() => setAsked('endTime')} {...stateOf(form.endTime)} />
      <TimePicker
        isVisible={!!asked}
        display="spinner"
        time={openedAt}
        minimumDate={asked === 'endTime' && !isLenient ? todayAt(form.startTime) : undefined}
        onPick={pick}
        onClose={() => setAsked(undefined)}
      />
      <ToggleSwitch
        label="Keep sending me reminder even if my daily goal is accomplished"
        testID="remindme-evenif-btn"
        isOn={form.goesOn}
        onToggle={() => setForm({ ...form, goesOn: !form.goesOn })}
        labelView={styles.switchLabel}
      />
      <Button text="Save" testID={saveID} onPress={() => void save()} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 }, switchLabel: { flex: 1, marginRight: 16 } });
