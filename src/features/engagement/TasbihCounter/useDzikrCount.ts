import { useEffect, useState } from 'react';
import { inTurn } from '../../../base/inTurn';
import { keyValueStore } from '../../../platform/keyValueStore';
import type { DzikrCard } from '../../../services/requests/ramadan';

const MOST = 99_999;

type Count = {
  count: number;
  /** What the server may hold: the last request perhaps arrived though its answer did not. */
  saved: number[];
};

const queue = inTurn();

const isSaved = ({ count, saved }: Count) => saved.length === 1 && saved[0] === count;

/** An unsaved count goes on unless the server has heard of another one meanwhile, from another phone. */
async function read(key: string, saved: number): Promise<Count> {
  const text = await keyValueStore.get(key).catch(() => null);
  const kept: Count | undefined = text ? JSON.parse(text) : undefined;
  return kept?.saved.includes(saved) ? kept : { count: saved, saved: [saved] };
}

const keep = (key: string, count: Count) =>
  queue(() => (isSaved(count) ? keyValueStore.remove(key) : keyValueStore.set(key, JSON.stringify(count)))).catch(() =>
    console.log('The count was not kept on the phone.'),
  );

/**
 * Counts on the phone. What has not been saved yet is kept there, so that neither a lost connection nor a closed app
 * costs a single count.
 */
export function useDzikrCount(uuid: string | undefined, { id, dzikrCount }: DzikrCard) {
  const key = `@dzikrCount:${uuid}:${id}`;
  const [start] = useState(() => Number.parseInt(`${dzikrCount}`, 10) || 0);
  const [held, setHeld] = useState<Count>();
  useEffect(() => {
    void read(key, start).then(setHeld);
  }, [key, start]);
  useEffect(() => {
    if (held) void keep(key, held);
  }, [key, held]);

  const change = (next: (held: Count) => Count) => setHeld((before) => before && next(before));
  const count = held?.count ?? start;
  return {
    count,
    add: (step: 1 | -1) =>
      change(({ count: before, saved }) => ({ count: Math.min(MOST, Math.max(0, before + step)), saved })),
    reset: () => change(({ saved }) => ({ count: 0, saved })),
    /** Before a count is sent. */
    sending: (sent: number) => change(({ count: now, saved }) => ({ count: now, saved: [...saved, sent] })),
    /** The server has it. Taps since it was sent still count. */
    sent: (sent: number) => change(({ count: now }) => ({ count: now + sent - count, saved: [sent] })),
    forget: () => queue(() => keyValueStore.remove(key)),
  };
}
