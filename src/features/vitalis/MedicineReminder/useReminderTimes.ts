import { useRef, useState } from 'react';

const USUAL_HOURS = [8, 14, 21] as const;
const [FIRST_HOUR] = USUAL_HOURS;

function todayAt(hour: number, minute = 0) {
  const time = new Date();
  time.setHours(hour, minute, 0, 0);
  return time;
}

/** The times of day to take a medicine, and the one whose picker is open. */
export function useReminderTimes() {
  const lastId = useRef(USUAL_HOURS.length);
  const [times, setTimes] = useState(() => USUAL_HOURS.map((hour, id) => ({ id, time: todayAt(hour) })));
  const [askedId, setAskedId] = useState<number>();
  return {
    times,
    asked: times.find(({ id }) => id === askedId),
    ask: setAskedId,
    change(time: Date) {
      setTimes(times.map((known) => (known.id === askedId ? { ...known, time } : known)));
      setAskedId(undefined);
    },
    close: () => setAskedId(undefined),
    add() {
      const id = lastId.current++;
      setTimes([...times, { id, time: todayAt(FIRST_HOUR, new Date().getMinutes()) }]);
      setAskedId(id);
    },
    remove: (id: number) => setTimes(times.filter((known) => known.id !== id)),
  };
}
