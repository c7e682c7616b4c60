import type { AskTime, TimeWheelProps } from './timeWheelTypes';

export const askTime: AskTime | undefined = undefined;

const twoDigits = (number: number) => `${number}`.padStart(2, '0');
const written = (time: Date) => `${twoDigits(time.getHours())}:${twoDigits(time.getMinutes())}`;

/** The browser's time input; its locale decides between the 12- and 24-hour clock. */
export const TimeWheel = ({ time, minimumDate, minuteInterval = 1, label, onTurn }: TimeWheelProps) => (
  <input
    type="time"
    aria-label={label}
    value={written(time)}
    min={minimumDate && written(minimumDate)}
    step={minuteInterval * 60}
    onChange={({ target }) => {
      const [hours, minutes] = target.value.split(':').map(Number);
      if (hours === undefined || minutes === undefined) return; // half typed
      const turned = new Date(time);
      turned.setHours(hours, minutes);
      onTurn(turned);
    }}
    style={{ alignSelf: 'center', padding: 12, border: 0, font: '28px NotoSans-Regular, sans-serif' }}
  />
);
