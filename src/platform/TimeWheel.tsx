import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { device } from './device';
import type { AskTime, TimeWheelProps } from './timeWheelTypes';

const dialog: AskTime = (time, { is24Hour = false, ...settings }) =>
  new Promise((resolve, reject) =>
    DateTimePickerAndroid.open({
      value: time,
      mode: 'time',
      is24Hour,
      ...settings,
      onValueChange: (_event, chosen) => resolve(chosen),
      onDismiss: () => resolve(undefined),
      onError: reject,
    }),
  );

/** Android's own dialog. Other phones have none: there `TimeWheel` stands in a sheet. */
export const askTime = device.os === 'android' ? dialog : undefined;

export const TimeWheel = ({ time, minimumDate, minuteInterval, is24Hour, label, onTurn }: TimeWheelProps) => (
  <DateTimePicker
    mode="time"
    display="spinner"
    themeVariant="light"
    value={time}
    minimumDate={minimumDate}
    minuteInterval={minuteInterval}
    locale={is24Hour ? 'en_GB' : undefined} // an iPhone counts the hours as its language does
    aria-label={label}
    onValueChange={(_event, turned) => onTurn(turned)}
  />
);
