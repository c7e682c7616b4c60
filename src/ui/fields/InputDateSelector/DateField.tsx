import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { type Ref, useState } from 'react';
import { type DimensionValue, Keyboard, type TextInput } from 'react-native';
import { DAY_FIRST, dayOf, MONTH_FIRST } from '@/base/dates';
import { digitsOf } from '@/base/digits';
import { useWords } from '@/ui/text/words';
import type { FieldState } from '../Input/FieldShell';
import { TextField } from '../Input/TextField';
import { ModalWithCalendar } from '../ModalWithCalendar/ModalWithCalendar';
import { TimeField, type TimeFieldProps } from './TimeField';

export type DateFieldProps = FieldState & {
  ref?: Ref<TextInput>;
  /** "MM/DD/YYYY" */
  value?: string | Date | null;
  /** The stored date before it was edited; the calendar opens there while the field holds none. */
  originalValue?: string | null;
  /** Where the calendar opens when there is no date at all. */
  calenderStartDate?: string | null;
  /** Days are always typed and shown day first. */
  displayPattern?: typeof DAY_FIRST;
  /** The text can always be typed and the icon always opens the calendar. */
  inputEditable?: boolean;
  minimumDate?: string | Date;
  maximumDate?: string | Date;
  modalHeight?: DimensionValue;
  testID?: string;
  /** A field for a time of day instead: its text is what the caller gives and receives. */
  mode?: 'calendar' | 'time';
} & Pick<TimeFieldProps, 'minuteInterval' | 'hourFormat'>;

type Props = DateFieldProps & {
  modalLabel?: string;
  autoFocus?: boolean;
  /** The value reported for the displayed text; none while the date is incomplete. */
  handOver: (shown: string) => { date: string | undefined } | undefined;
  onChange?: (date: string | undefined) => void;
};

const FULL = DAY_FIRST.length;

function masked(text: string) {
  const digits = digitsOf(text);
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('/');
}

export const DateField = ({ mode = 'calendar', minuteInterval, hourFormat, ...props }: Props) =>
  mode === 'time' ? <TimeField {...{ minuteInterval, hourFormat }} {...props} /> : <DayField {...props} />;

/** A date that is typed or picked from the calendar. The form checks it. */
function DayField({
  value,
  originalValue,
  calenderStartDate,
  displayPattern: _,
  inputEditable: __,
  minimumDate,
  maximumDate,
  modalHeight = '75%',
  modalLabel,
  handOver,
  onChange,
  label = 'Label',
  ...field
}: Props) {
  const { openCalendar } = useWords();
  const given = dayOf(value)?.format(MONTH_FIRST) ?? String(value ?? '');
  const [lastGiven, setLastGiven] = useState(given);
  /** The last reported value: when it comes back as `value`, the typed text is kept. */
  const [told, setTold] = useState(given);
  const [shown, setShown] = useState(() => dayOf(given)?.format(DAY_FIRST) ?? given);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  if (given !== lastGiven) {
    setLastGiven(given);
    if (given !== told) {
      setTold(given);
      setShown(dayOf(given)?.format(DAY_FIRST) ?? given);
    }
  }

  function take(text: string) {
    const next = masked(text);
    if (next === shown) return;
    setShown(next);
    // Clears the reported date once the text no longer shows it.
    const handed = handOver(next) ?? (shown.length === FULL ? handOver('') : undefined);
    if (!handed) return;
    setTold(handed.date ?? '');
    onChange?.(handed.date);
  }

  const entered = dayOf(shown, DAY_FIRST);
  const current = entered ?? dayOf(originalValue) ?? dayOf(originalValue, DAY_FIRST) ?? dayOf(calenderStartDate);
  return (
    <>
      <TextField
        {...field}
        isAlwaysEditable
        label={label}
        value={shown}
        onChangeText={take}
        placeholder={DAY_FIRST}
        keyboardType="number-pad"
        maxLength={FULL}
        icon={CalendarDays}
        iconLabel={openCalendar}
        onPressIcon={() => {
          Keyboard.dismiss();
          setIsOpen(true);
        }}
      />
      <ModalWithCalendar
        isVisible={isOpen}
        title={modalLabel || label}
        height={modalHeight}
        current={current?.format(MONTH_FIRST)}
        selected={entered?.format(MONTH_FIRST)}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onDateChange={(date) => {
          take(dayOf(date)?.format(DAY_FIRST) ?? '');
          close();
        }}
        onPressClose={close}
        onPressBackdrop={close}
      />
    </>
  );
}
