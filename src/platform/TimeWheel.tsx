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

/** Android's native dialog. Other platforms show `TimeWheel` in a sheet instead. */
export const askTime = device.os === 'android' ? dialog : undefined;

export const TimeWheel = ({ time, minimumDate, minuteInterval, is24Hour, label, onTurn }: TimeWheelProps) => (
  <DateTimePicker
    mode="time"
    display="spinner"
    themeVariant="light"
    value={time}
    minimumDate={minimumDate}
    minuteInterval={minuteInterval}
    locale={is24Hour ? 'en_GB' : undefined} // iOS picks the 12- or 24-hour clock by locale
    aria-label={label}
    onValueChange={(_event, turned) => onTurn(turned)}
  />
);
