import { useEffect, useState } from 'react';
import { inTurn } from '../../../base/inTurn';
import { keyValueStore } from '../../../platform/keyValueStore';
import type { DzikrCard } from '../../../services/requests/ramadan';

const within = (count: number) => Math.min(99_999, Math.max(0, count));

type Count = {
  count: number;
  /** What the server may hold: the last request perhaps arrived though its answer did not. */
  saved: number[];
};

const queue = inTurn();

/** An unsaved count goes on unless the server has heard of another one meanwhile, from another phone. */
async function read(key: string, fresh: Count): Promise<Count> {
  try {
    const kept: Count | null = JSON.parse((await queue(() => keyValueStore.get(key))) ?? 'null');
    if (kept?.saved.includes(fresh.count)) return kept;
  } catch {} // counting goes on without what was kept
  return fresh;
}

/** Without a count the entry goes. */
function keep(key: string, count?: Count) {
  const isNeeded = count && (count.saved.length > 1 || count.saved[0] !== count.count);
  queue(() => (isNeeded ? keyValueStore.set(key, JSON.stringify(count)) : keyValueStore.remove(key))).catch(() =>
    console.log('The count was not kept on the phone.'),
  );
}

/**
 * Counts on the phone. What has not been saved yet is kept there, so that neither a lost connection nor a closed app
 * costs a single count.
 */
export function useDzikrCount(uuid: string | undefined, { id, dzikrCount }: DzikrCard) {
  const key = `@dzikrCount:${uuid}:${id}`;
  const [fresh] = useState((): Count => {
    const count = Number.parseInt(`${dzikrCount}`, 10) || 0;
    return { count, saved: [count] };
  });
  const [held, setHeld] = useState<Count>();
  useEffect(() => {
    void read(key, fresh).then((kept) =>
      // Somebody may have tapped already.
      setHeld((now = fresh) => ({ count: within(kept.count + now.count - fresh.count), saved: kept.saved })),
    );
  }, [key, fresh]);
  useEffect(() => {
    if (held) keep(key, held);
  }, [key, held]);

  const change = (next: (held: Count) => Count) => setHeld((now = fresh) => next(now));
  const { count } = held ?? fresh;
  return {
    count,
    add: (step: 1 | -1) => change(({ count: before, saved }) => ({ count: within(before + step), saved })),
    reset: () => change(({ saved }) => ({ count: 0, saved })),
    /** Before a count is sent. */
    sending: (sent: number) => change(({ count: now, saved }) => ({ count: now, saved: [...saved, sent] })),
    /** The server has it. Taps since it was sent still count. */
    sent: (sent: number) => change(({ count: now }) => ({ count: within(now + sent - count), saved: [sent] })),
    forget: () => keep(key),
  };
}
