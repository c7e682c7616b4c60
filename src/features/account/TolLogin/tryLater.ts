import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import type { LoginHost } from './flow/host';

/** The generic "try later" error; the user stays on the screen. */
export function tryLater(host?: Pick<LoginHost, 'setLoading'>) {
  host?.setLoading(false);
  OrvantaToast.show({ text1: 'Please try again later.', type: 'info' });
}
