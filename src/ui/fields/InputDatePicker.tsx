import { DateField, type DateFieldProps } from './InputDateSelector/DateField';

type Props = DateFieldProps & { onChange?: (date: string | undefined) => void };

const asShown = (shown: string) => (shown.length === 10 || !shown ? { date: shown || undefined } : undefined);

/** The caller receives the date as shown, "DD/MM/YYYY", and no value when there is none. */
export const InputDatePicker = (props: Props) => <DateField {...props} handOver={asShown} />;
