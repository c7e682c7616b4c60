// What the browser lacks, driven from the console or a test through window.phone.
import type { LocalNotification, NotificationEvent } from './notificationTypes';

export const pending = new Map<string, LocalNotification>();
export const listeners = new Set<(event: NotificationEvent) => unknown>();
export const stateListeners = new Set<(active: boolean) => void>();
export const backListeners = new Set<() => boolean>();
export const linkListeners = new Set<(url: string) => void>();
export const networkListeners = new Set<() => void>();
/** What the app asked of the phone: numbers dialled, pages opened, files saved. */
export const asked: ({ what: string } & Record<string, unknown>)[] = [];
export const simulated = {
  online: true,
  sensor: 'Fingerprint' as 'Fingerprint' | 'FaceID' | null,
  answer: 'pass' as 'pass' | 'fail' | 'cancel',
};

function tell(type: NotificationEvent['type'], id: string) {
  const notification = pending.get(id);
  if (!notification) throw new Error(`no notification ${id}`);
  if (type === 'delivered') pending.delete(id);
  for (const listener of listeners) listener({ type, id, pressId: notification.pressId });
}

const phone = {
  notifications: () => [...pending.values()],
  deliver: (id: string) => tell('delivered', id),
  press: (id: string) => tell('pressed', id),
  biometrics: (next: Partial<Pick<typeof simulated, 'sensor' | 'answer'>>) => void Object.assign(simulated, next),
  /** The hardware back key: the newest listener that takes it wins, else the open page closes. */
  back: () => void ([...backListeners].reverse().some((listener) => listener()) || phone.goBack?.()),
  goBack: undefined as (() => void) | undefined,
  /** Opens any route, with its parameters. */
  open: undefined as ((name: string, params?: object) => void) | undefined,
  online(on: boolean) {
    simulated.online = on;
    for (const listener of networkListeners) listener();
  },
  background: () => stateListeners.forEach((listener) => void listener(false)),
  foreground: () => stateListeners.forEach((listener) => void listener(true)),
  openLink: (url: string) => linkListeners.forEach((listener) => void listener(url)),
  asked: () => asked,
};

/** Adds what only the layers above can do, such as opening a page. */
export const offer = (controls: object) => void Object.assign(phone, controls);

declare global {
  interface Window {
    phone: typeof phone;
  }
}
window.phone = phone;
