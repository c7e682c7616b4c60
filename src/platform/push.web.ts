import { pushListeners, pushPressListeners } from './phone';
import type { PushMessage } from './pushTypes';

export const hasPush = true;

export function onPush(listener: (message: PushMessage) => void) {
  pushListeners.add(listener);
  return () => void pushListeners.delete(listener);
}

export function onPushPressed(listener: (message: PushMessage) => void) {
  pushPressListeners.add(listener);
  return () => void pushPressListeners.delete(listener);
}

export const onBackgroundPush = (_handler: (message: PushMessage) => Promise<unknown>) => {};
export const launchPush = async (): Promise<PushMessage | undefined> => undefined;
export const pushToken = async (): Promise<string | undefined> => 'browser-preview';
