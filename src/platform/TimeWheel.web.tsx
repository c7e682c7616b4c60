import type { AskTime, TimeWheelProps } from './timeWheelTypes';

export const askTime: AskTime | undefined = undefined;

const twoDigits = (number: number) => `${number}`.padStart(2, '0');

/** The browser's own time field. */
export const TimeWheel = ({ time, label, onTurn }: TimeWheelProps) => (
  <input
    type="time"
    aria-label={label}
    value={`${twoDigits(time.getHours())}:${twoDigits(time.getMinutes())}`}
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
