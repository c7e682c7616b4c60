import { openAddress } from '@/platform/app';
import type { BestDealItem } from '@/services/requests/homeDashboard';
import { openByName } from '@/state/navigation';

export const openOutside = (address: string) =>
  void openAddress(address).catch(() => console.log('Failed to open URL:')); // the address may hold a token

type Target = Pick<BestDealItem, 'navigation' | 'url'>;

/**
 * Follows the link that a server has put behind a picture: a route, a page inside the app, which `showPage` opens, or
 * one outside. An unknown kind leads nowhere.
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
