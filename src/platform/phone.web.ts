// What the browser lacks, driven from the console or a test through window.phone.
import type { LocalNotification, NotificationEvent } from './notificationTypes';
import type { PushMessage } from './pushTypes';

export const pending = new Map<string, LocalNotification>();
export const shown = new Map<string, LocalNotification>();
export const listeners = new Set<(event: NotificationEvent) => unknown>();
export const backgroundListeners = new Set<(event: NotificationEvent) => unknown>();
export const pushListeners = new Set<(message: PushMessage) => unknown>();
export const pushPressListeners = new Set<(message: PushMessage) => unknown>();
export const stateListeners = new Set<(active: boolean) => void>();
export const backListeners = new Set<() => boolean>();
export const linkListeners = new Set<(url: string) => void>();
export const networkListeners = new Set<() => void>();
/** What the app asked of the phone: numbers dialled, pages opened, files saved. */
export const asked: ({ what: string } & Record<string, unknown>)[] = [];
export const simulated = {
  online: true,
  active: true,
  sensor: 'Fingerprint' as 'Fingerprint' | 'FaceID' | null,
  answer: 'pass' as 'pass' | 'fail' | 'cancel',
  camera: 'take' as 'take' | 'cancel' | 'refuse',
  /** "choose" opens the browser's own file dialog. */
  library: 'choose' as 'choose' | 'cancel' | 'refuse',
};

function tell(type: NotificationEvent['type'], notification: LocalNotification) {
  const { id, pressId, data } = notification;
  for (const listener of simulated.active ? listeners : backgroundListeners) listener({ type, id, pressId, data });
}

function deliver(id: string) {
  const notification = pending.get(id);
  if (!notification) throw new Error(`no notification ${id}`);
  pending.delete(id);
  shown.set(id, notification);
  if (simulated.active) tell('delivered', notification); // iOS does not notify an app in the background
}

/** Pressing a notification that is still pending delivers it first. */
function press(id: string) {
  if (!shown.has(id)) deliver(id);
  const notification = shown.get(id) as LocalNotification;
  shown.delete(id);
  tell('pressed', notification);
  if (!simulated.active) setActive(true);
}

/** An app in the foreground receives the message; one in the background gets only the press. */
function push(
  { title, body, data }: { title?: string; body?: string; data?: Record<string, string> },
  { pressed = false } = {},
) {
  const message = { notification: { title, body }, data };
  if (!pressed && !simulated.active) return;
  for (const listener of pressed ? pushPressListeners : pushListeners) listener(message);
  if (!simulated.active) setActive(true);
}

function setActive(active: boolean) {
  simulated.active = active;
  for (const listener of stateListeners) listener(active);
}

const phone = {
  notifications: () => [...pending.values()],
  /** The notifications in the drawer. */
  shown: () => [...shown.values()],
  deliver,
  press,
  push,
  biometrics: (next: Partial<Pick<typeof simulated, 'sensor' | 'answer'>>) => void Object.assign(simulated, next),
  photos: (next: Partial<Pick<typeof simulated, 'camera' | 'library'>>) => void Object.assign(simulated, next),
  /** The hardware back button: the newest listener that handles it wins, else the top screen closes. */
  back: () => void ([...backListeners].reverse().some((listener) => listener()) || phone.goBack?.()),
  goBack: undefined as (() => void) | undefined,
  /** Opens any route, with its parameters. */
  open: undefined as ((name: string, params?: object) => void) | undefined,
  /** The names of all routes. */
  routes: undefined as (() => string[] | undefined) | undefined,
  /** The name of the route in front; "dashboard" for every tab. */
  route: undefined as (() => string | undefined) | undefined,
  /** Fetches a route's code, which a phone has from the start. */
  load: undefined as ((name: string) => Promise<void>) | undefined,
  online(on: boolean) {
    simulated.online = on;
    for (const listener of networkListeners) listener();
  },
  background: () => setActive(false),
  foreground: () => setActive(true),
  openLink: (url: string) => linkListeners.forEach((listener) => void listener(url)),
  asked: () => asked,
};

/** Adds what only the layers above can do, such as opening a page. */
export const exposeOnPhone = (controls: object) => void Object.assign(phone, controls);

/** Captured before a release build silences the console: a journey fails on this log line. */
// biome-ignore lint/style/noRestrictedGlobals: a render failure must reach the console in any build
const printError = console.error;
export const reportRenderFailure = (message: string) => printError(`Render failed: ${message}`);

declare global {
  interface Window {
    phone: typeof phone;
  }
}
window.phone = phone;

// React Native Web leaves these keys to the browser, which knows them only on elements of its own.
const pressKeys: Record<string, string> = { Enter: '[role=link]', ' ': '[role=checkbox], [role=radio], [role=switch]' };
// Unit tests use this simulated phone without a browser.
window.addEventListener?.(
  'keydown',
  (event) => {
    const { key, repeat, target } = event;
    if (repeat || !(target instanceof HTMLElement) || !pressKeys[key] || !target.matches(pressKeys[key])) return;
    event.preventDefault(); // the space key would scroll the page
    target.click();
  },
  true,
);
