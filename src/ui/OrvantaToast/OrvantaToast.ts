import type { ReactElement } from 'react';
import { create } from 'zustand';

export type ToastMessage = {
  text1: string | ReactElement;
  type?: 'success' | 'error' | 'info';
  /** Milliseconds; without it, or with 0, the type's own time. */
  visibilityTime?: number;
};

type Toasts = {
  /** One at a time. */
  toast?: ToastMessage;
  /** The places that can draw it; the one that was added last is on top. */
  hosts: string[];
};

export const useToasts = create<Toasts>(() => ({ hosts: [] }));

export function addToastHost(id: string) {
  useToasts.setState(({ hosts }) => ({ hosts: [...hosts, id] }));
  return () => useToasts.setState(({ hosts }) => ({ hosts: hosts.filter((host) => host !== id) }));
}

let timer: ReturnType<typeof setTimeout> | undefined;

const stayMs = ({ type, visibilityTime }: ToastMessage) =>
  visibilityTime || (type === 'success' ? 5000 : type === 'error' ? 8000 : 3000);

function hide() {
  clearTimeout(timer);
  useToasts.setState({ toast: undefined });
}

export const OrvantaToast = {
  show(message: ToastMessage) {
    clearTimeout(timer);
    useToasts.setState({ toast: { ...message } });
    timer = setTimeout(hide, stayMs(message));
  },
  /** Hides the toast on view. */
  onPress: hide,
};
