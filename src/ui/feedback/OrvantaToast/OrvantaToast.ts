import type { ReactElement } from 'react';
import { create } from 'zustand';
import { onUserChange } from '@/base/userChange';

export type ToastMessage = {
  text1: string | ReactElement;
  type?: 'success' | 'error' | 'info';
  /** Milliseconds; without it, or with 0, the type's own time. */
  visibilityTime?: number;
};

type Host = { id: string; isInSheet: boolean };

type Toasts = {
  /** One at a time. */
  toast?: ToastMessage;
  /** The places that can render it, in the order in which they were added. */
  hosts: Host[];
};

export const useToasts = create<Toasts>(() => ({ hosts: [] }));

export function addToastHost(host: Host) {
  useToasts.setState(({ hosts }) => ({ hosts: [...hosts, host] }));
  return () => useToasts.setState(({ hosts }) => ({ hosts: hosts.filter((other) => other !== host) }));
}

/** An open sheet lies above every page, also above one that has opened after it. */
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
  /** Hides the toast on view. */
  onPress: hide,
};
