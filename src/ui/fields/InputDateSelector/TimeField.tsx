/*
 * Shows a time in a box that opens a picker, and reports the choice as text in the 12 or 24 hour
 * pattern. That one pattern formats the box's text, reads it back to set the picker, and formats
 * the result.
 */
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import Clock from 'lucide-react-native/icons/clock';
import { useState } from 'react';
import type { TimeSettings } from '@/platform/timeWheelTypes';
import { SelectBox } from '@/ui/choices/InputDropdownModal/SelectBox';
import type { FieldState } from '../Input/FieldShell';
import { TimePicker } from '../TimePicker';

// Parsing with a pattern, as done for `time` below, needs this plugin.
dayjs.extend(customParseFormat);

export type TimeFieldProps = FieldState &
  Pick<TimeSettings, 'minuteInterval'> & {
    /** "hh:mm A", or "HH:mm" with 24 hours. */
    value?: string | Date | null;
    hourFormat?: 12 | 24;
    /** The sheet's title; the label by default. */
    modalLabel?: string;
    onChange?: (time: string) => void;
    testID?: string;
  };

/** A time of day, picked and never typed. */
export function TimeField({
  value,
  hourFormat = 12,
  minuteInterval,
  label = 'Label',
  modalLabel,
  onChange,
  ...box
}: TimeFieldProps) {
  const pattern = hourFormat === 24 ? 'HH:mm' : 'hh:mm A';
  const [picked, setPicked] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  // Just null or undefined falls back to the last pick; a caller that passes a string, even "",
  // decides what is shown.
  const shown = value instanceof Date ? dayjs(value).format(pattern) : (value ?? picked);
  // Strict parsing rejects text that does not fit the pattern, such as "8:00" for "hh:mm A"; the
  // picker then starts at the current time.
  const time = dayjs(shown, pattern, true);
  return (
    <>
      <SelectBox {...box} label={label} text={shown} icon={Clock} isOpen={false} onPress={() => setIsOpen(true)} />
      <TimePicker
        isVisible={isOpen}
        title={modalLabel || label}
        time={time.isValid() ? time.toDate() : new Date()}
        minuteInterval={minuteInterval}
        is24Hour={hourFormat === 24}
        onPick={(chosen) => {
          const next = dayjs(chosen).format(pattern);
          setPicked(next);
          setIsOpen(false);
          onChange?.(next);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
