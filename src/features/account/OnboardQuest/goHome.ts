import { emit } from '../../../base/events';
import { navigation, open, resetTo } from '../../../state/navigation';

/** Shows the home tab with fresh notification cards. After a first login it does not lie below yet; then nothing else stays. */
export function goHome() {
  emit('refreshNotificationList');
  if (navigation.getRootState()?.routes.some(({ name }) => name === 'dashboard')) open('Home');
  else resetTo('dashboard', { screen: 'Home' });
}
