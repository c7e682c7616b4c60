import { emit } from '@/base/events';
import { returnTo } from '@/state/navigation';

/** Shows the home tab with fresh notification cards. */
export function goHome() {
  emit('refreshNotificationList');
  returnTo('Home');
}
