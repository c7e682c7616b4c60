import { log } from '@/base/log';
import { contextData } from '@/state/analyticsEvents';

export type ContextData = Record<string, string | number | null>;

const base: ContextData = {
  ...contextData(undefined, ''),
  'orvanta.country': 'Nepal',
  'orvanta.user.id': '',
  'orvanta.user.status': 'unauthenticated',
};
const actionBase: ContextData = { 'orvanta.content.ctadetail': '', 'orvanta.event.buttonclick': 1 };

type Tracked = { name?: string; contextData?: ContextData };

/** This edition has no analytics service yet, so events are only logged. */
export const trackState = ({ name = '', contextData: data }: Tracked) =>
  log(name, JSON.stringify({ ...base, ...data }));
export const trackAction = ({ name, contextData: data }: Tracked) =>
  trackState({ name, contextData: { ...actionBase, ...data } });

function memoryStore(): Storage {
  const entries = new Map<string, string>();
  return {
    get length() {
      return entries.size;
    },
    key: (index) => [...entries.keys()][index] ?? null,
    getItem: (key) => entries.get(key) ?? null,
    setItem: (key, value) => void entries.set(key, value),
    removeItem: (key) => void entries.delete(key),
    clear: () => entries.clear(),
  };
}

/** Lasts as long as the app runs. Browsers have `sessionStorage`; phones get this polyfill. */
globalThis.sessionStorage ??= memoryStore();
export const { sessionStorage } = globalThis;

const START = 'JourneyStart';

/** Records the start of a registration. */
export const startTime = () => sessionStorage.setItem(START, new Date().toISOString());

/** Whole seconds since `startTime`. */
export function endTime() {
  const start = sessionStorage.getItem(START);
  return { totalJouneyTime: start ? Math.floor((Date.now() - Date.parse(start)) / 1000) : 0 };
}
