export type TimeSettings = {
  /** The minute interval; it must divide an hour. */
  minuteInterval?: 1 | 2 | 3 | 4 | 5 | 6 | 10 | 12 | 15 | 20 | 30;
  is24Hour?: boolean;
};

/** Resolves to nothing when the user changes nothing. */
export type AskTime = (
  time: Date,
  settings: TimeSettings & { display: 'clock' | 'spinner' },
) => Promise<Date | undefined>;

export type TimeWheelProps = TimeSettings & {
  time: Date;
  /** No earlier time of day is offered. */
  minimumDate?: Date;
  label: string;
  onTurn: (time: Date) => void;
};
