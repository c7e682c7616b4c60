import { emit } from '@/base/events';
import { open } from '@/state/navigation';

/** The home tab shows what is left of today's assessment. */
export function refreshHome() {
  emit('refreshDailyAssessmentIcons');
  emit('refreshNotificationList');
}

/** To the tab that was open before, or to the home tab. */
export function goHome(screen?: 'Home') {
  refreshHome();
  if (screen) open(screen);
  else open('dashboard');
}
