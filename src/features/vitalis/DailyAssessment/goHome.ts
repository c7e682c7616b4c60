import { emit } from '@/base/events';
import { open } from '@/state/navigation';

/** The home tab shows the progress of today's assessment. */
export function refreshHome() {
  emit('refreshDailyAssessmentIcons');
  emit('refreshNotificationList');
}

/** Navigates to the previously open tab, or to the home tab. */
export function goHome(screen?: 'Home') {
  refreshHome();
  if (screen) open(screen);
  else open('dashboard');
}
