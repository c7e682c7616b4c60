import type { ReactElement } from 'react';
import { create } from 'zustand';
import { onUserChange } from '@/base/userChange';

export type ToastMessage = {
  text1: string | ReactElement;
  type?: 'success' | 'error' | 'info';
  /** Milliseconds; if absent or 0, the type's default duration. */
  visibilityTime?: number;
};

type Host = { id: string; isInSheet: boolean };

type Toasts = {
  /** Only one toast shows at a time. */
  toast?: ToastMessage;
  /** The hosts that can render the toast, in the order they were added. */
  hosts: Host[];
};

export const useToasts = create<Toasts>(() => ({ hosts: [] }));

export function addToastHost(host: Host) {
  useToasts.setState(({ hosts }) => ({ hosts: [...hosts, host] }));
  return () => useToasts.setState(({ hosts }) => ({ hosts: hosts.filter((other) => other !== host) }));
}

/** An open sheet covers every screen, even one that opened after it. */
export const topToastHost = (hosts: Host[]) => (hosts.filter(({ isInSheet }) => isInSheet).at(-1) ?? hosts.at(-1))?.id;

let timer: ReturnType<typeof setTimeout> | undefined;

const stayMs = ({ type, visibilityTime }: ToastMessage) =>
  visibilityTime || (type === 'success' ? 5000 : type === 'error' ? 8000 : 3000);

function hide() {
  clearTimeout(timer);
  useToasts.setState({ toast: undefined });
}

onUserChange(hide);

export const OrvantaToast = {
  show(message: ToastMessage) {
    clearTimeout(timer);
    useToasts.setState({ toast: { ...message } });
    timer = setTimeout(hide, stayMs(message));
  },
  /** Hides the current toast. */
  onPress: hide,
};

export const showErrorToast = (text1: ToastMessage['text1'] = '', visibilityTime?: number) =>
  OrvantaToast.show({ type: 'error', text1, visibilityTime });
