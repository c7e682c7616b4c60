/** Resolves to nothing when the user changes nothing. */
export type AskTime = (time: Date) => Promise<Date | undefined>;

export type TimeWheelProps = { time: Date; label: string; onTurn: (time: Date) => void };
