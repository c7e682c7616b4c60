/**
 * Hides a partner page's header and home link, which duplicate the app's. It waits because these pages render after
 * loading. A missing element means a different layout, so the remaining ones are left visible.
 */
export const HIDE_PARTNER_HEADER = `
setTimeout(() => {
  const parts = [document.getElementsByClassName('jss2')[0], ...['mawc', 'home-card'].map((id) => document.getElementById(id))];
  for (const part of parts) {
    if (!part) break;
    part.style.visibility = 'hidden';
  }
}, 1000)`;
