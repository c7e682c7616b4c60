import { logs } from '@/base/log';
import { openAddress } from '@/platform/app';
import type { BestDealItem } from '@/services/requests/homeDashboard';
import { openByName } from '@/state/navigation';

export const openOutside = (address: string) => void openAddress(address).catch(logs('Failed to open URL:')); // the URL may contain a token

type Target = Pick<BestDealItem, 'navigation' | 'url'>;

/**
 * Follows the link that the server sent with an image: a route, an in-app web page, which `showPage` opens, or
 * an external URL. An unknown type does nothing.
 */
export function openTarget(
  kind: BestDealItem['urlType'],
  { navigation, url }: Target,
  showPage: (address: string) => void,
) {
  if (kind === 'FEATURE' && navigation) openByName(navigation);
  if (kind === 'INTERNAL' && url) showPage(url);
  if (kind === 'EXTERNAL' && url) openOutside(url);
}
