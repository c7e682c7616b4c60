/** Resolves to nothing when the user changes nothing. */
export type AskTime = (time: Date, display: 'clock' | 'spinner') => Promise<Date | undefined>;

export type TimeWheelProps = {
  time: Date;
  /** No earlier time of day is offered. */
  minimumDate?: Date;
  label: string;
  onTurn: (time: Date) => void;
};
