import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import type { LoginHost } from './flow/host';

/** Where nothing better can be said: the user stays on the page. */
export function tryLater(host?: Pick<LoginHost, 'setLoading'>) {
  host?.setLoading(false);
  OrvantaToast.show({ text1: 'Please try again later.', type: 'info' });
}
