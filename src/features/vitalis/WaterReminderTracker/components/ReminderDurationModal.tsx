import { capitalised } from '@/base/capitalised';
import { InputDropdownModal } from '@/ui/choices/InputDropdownModal/InputDropdownModal';

type Props = {
  title: string;
  /** Hours. */
  value?: number;
  isError: boolean;
  errorMessage: string;
  onDurationPressed: (hours: number) => void;
};

const intervals = [1, 2, 3].map((value) => ({ value, label: `Every ${value} ${value > 1 ? 'hours' : 'hour'}` }));

/** The reminder interval field, with its options in a sheet. */
export function ReminderDurationModal({ title, value, onDurationPressed, ...state }: Props) {
  const chosen = intervals.find((interval) => interval.value === value);
  return (
    <InputDropdownModal
      {...state}
      label={title}
      data={intervals}
      value={chosen && { ...chosen, label: capitalised(chosen.label) }}
      onChange={onDurationPressed}
    />
  );
}
