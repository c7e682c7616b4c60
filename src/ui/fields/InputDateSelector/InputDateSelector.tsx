import { DateField, type DateFieldProps } from './DateField';

type Props = DateFieldProps & {
  /** Titles the calendar sheet instead of the label. */
  modalLabel?: string;
  autoFocusDatePicker?: boolean;
  onChange?: (date: string) => void;
};

function monthFirst(shown: string) {
  if (shown.length <= 2) return { date: shown };
  const [day, month, year] = shown.split('/');
  return shown.length === 10 ? { date: `${month}/${day}/${year}` } : undefined;
}

/** Shows a date day first; the caller gives and receives "MM/DD/YYYY", and "" when there is none. */
export const InputDateSelector = ({ autoFocusDatePicker, onChange, ...field }: Props) => (
  <DateField
    {...field}
    autoFocus={autoFocusDatePicker}
    handOver={monthFirst}
    onChange={(date) => onChange?.(date ?? '')}
  />
);
