import dayjs from 'dayjs';
import type { DimensionValue } from 'react-native';
import { dayOf, MONTH_FIRST } from '@/base/dates';
import { Modal } from '@/ui/sheets/Modal';
import { Calendar } from './Calendar';

type Props = {
  isVisible: boolean;
  title?: string;
  height?: DimensionValue;
  /** The day at which the calendar opens, and the marked one: "MM/DD/YYYY". */
  current?: string;
  selected?: string;
  minimumDate?: string | Date;
  maximumDate?: string | Date;
  /** Receives the chosen day as "MM/DD/YYYY". The caller hides the sheet. */
  onDateChange: (date: string) => void;
  onPressClose: () => void;
  onPressBackdrop: () => void;
};

export function ModalWithCalendar({ current, selected, minimumDate, maximumDate, onDateChange, ...sheet }: Props) {
  const minimum = dayOf(minimumDate);
  const maximum = dayOf(maximumDate);
  const start = dayOf(current) ?? dayjs();
  return (
    <Modal {...sheet}>
      <Calendar
        start={maximum?.isBefore(start) ? maximum : minimum?.isAfter(start) ? minimum : start}
        selected={dayOf(selected)}
        minimum={minimum}
        maximum={maximum}
        onChoose={(day) => onDateChange(day.format(MONTH_FIRST))}
      />
    </Modal>
  );
}
