import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DAY_FIRST } from '@/base/dates';
import { COLORS } from '@/base/theme/palette';
import { goBack, open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { CheckBox } from '@/ui/choices/CheckBox/CheckBox';
import { CustomDropdown } from '@/ui/choices/CustomDropdown';
import { Input } from '@/ui/fields/Input/Input';
import { InputDatePicker } from '@/ui/fields/InputDatePicker';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { useInsets } from '@/ui/pages/useInsets';
import { DialogBox } from '@/ui/sheets/DialogBox';
import { NoReminderNotice } from './components/NoReminderNotice';
import { ReminderTimes } from './components/ReminderTimes';
import { dateError } from './medicineDates';

const doses = ['3 days', '8 days', '30 days'].map((value) => ({ label: value, value }));

/** The form for a medicine. Its input is not stored yet. */
export default function AddMedicineReminder() {
  const { bottom } = useInsets();
  const [startError, setStartError] = useState<string>();
  const [endError, setEndError] = useState<string>();
  const [isContinuous, setContinuous] = useState(false);
  const [isNonDaily, setNonDaily] = useState(false);
  const [note, setNote] = useState('');
  return (
    <KeyboardRoom style={styles.page}>
      <HeaderInnerPage title="Add Medicine" showCloseButton={false} onPressBack={goBack} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.form, { paddingBottom: bottom + 24 }]}
      >
        <NoReminderNotice />
        <Input label="Medicine Name" />
        <InputDatePicker
          label="Medicine Start Date"
          displayPattern={DAY_FIRST}
          inputEditable
          isError={!!startError}
          errorMessage={startError}
          onChange={(date) => setStartError(dateError(date))}
        />
        <InputDatePicker
          label="Medicine End Date"
          displayPattern={DAY_FIRST}
          inputEditable
          minimumDate={new Date()}
          isError={!!endError}
          errorMessage={endError}
          onChange={(date) => setEndError(dateError(date, true))}
        />
        <CheckBox
          text="Continuous medicine/no end date"
          checked={isContinuous}
          onClick={() => setContinuous(!isContinuous)}
        />
        <CheckBox
          text="Non-daily dose medicine/no end date"
          checked={isNonDaily}
          onClick={() => setNonDaily(!isNonDaily)}
        />
        <CustomDropdown label="Dose Interval" data={doses} defaultValue={doses[0]?.value} />
        <ReminderTimes />
        <DialogBox
          label="Note (Optional)"
          maxLength={500}
          overflowMessage="Character limit exceeded!"
          bottomTextType="countup"
          value={note}
          onChangeText={setNote}
        />
        <OrvantaButton isFullWidth text="Save" onPress={() => open('MedicineCard')} />
      </ScrollView>
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  form: { gap: 16, padding: 16 },
});
