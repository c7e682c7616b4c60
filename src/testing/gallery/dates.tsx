/*
 * Shows the date inputs in their editable, failed, disabled and time variants. The first two
 * report into local state, and their descriptions print what was reported, so the exact string a
 * form would receive is visible on screen.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { InputDatePicker } from '@/ui/fields/InputDatePicker';
import { InputDateSelector } from '@/ui/fields/InputDateSelector/InputDateSelector';

export default function Dates() {
  const { translate } = useLocalization();
  const [born, setBorn] = useState('');
  // Nothing is held until the picker reports a date, so its description first reads "undefined",
  // whereas the selector above it starts from an empty string.
  const [start, setStart] = useState<string>();
  const label = translate('registration', 'dob_field');
  // Computed anew on each render. It is the latest date for the first input and the earliest for
  // the second.
  const today = dayjs().format('MM/DD/YYYY');
  return (
    <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 40, gap: 16 }}>
      <InputDateSelector
        label={label}
        value={born}
        onChange={setBorn}
        maximumDate={today}
        calenderStartDate={dayjs().subtract(30, 'year').format('MM/DD/YYYY')}
        modalHeight="auto"
        description={`The form holds "${born}"`}
      />
      <InputDatePicker
        label="Start"
        minimumDate={today}
        onChange={setStart}
        description={`The form holds "${start}"`}
      />
      <InputDateSelector label={label} value="05/12/1990" isError errorMessage="This field is required" />
      <InputDateSelector label={label} value="05/12/1990" isDisabled />
      <InputDateSelector label="Time" mode="time" minuteInterval={5} hourFormat={24} />
    </ScrollView>
  );
}
