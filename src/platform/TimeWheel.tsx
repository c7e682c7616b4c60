import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { device } from './device';
import type { AskTime, TimeWheelProps } from './timeWheelTypes';

const dialog: AskTime = (time, display) =>
  new Promise((resolve, reject) =>
    DateTimePickerAndroid.open({
      value: time,
      mode: 'time',
      display,
      is24Hour: false,
      onValueChange: (_event, chosen) => resolve(chosen),
      onDismiss: () => resolve(undefined),
      onError: reject,
    }),
  );

/** Android's own dialog. Other phones have none: there `TimeWheel` stands in a sheet. */
export const askTime = device.os === 'android' ? dialog : undefined;

export const TimeWheel = ({ time, minimumDate, label, onTurn }: TimeWheelProps) => (
  <DateTimePicker
    mode="time"
    display="spinner"
    themeVariant="light"
    value={time}
    minimumDate={minimumDate}
    aria-label={label}
    onValueChange={(_event, turned) => onTurn(turned)}
  />
);
