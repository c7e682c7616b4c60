/**
 * For the partners' pages, which repeat the app's own header and way home. They fill themselves after they have loaded.
 * A page that lacks one of the three is built otherwise: what follows stays.
 */
export const HIDE_PARTNER_HEADER = `
setTimeout(() => {
  const parts = [document.getElementsByClassName('jss2')[0], ...['mawc', 'home-card'].map((id) => document.getElementById(id))];
  for (const part of parts) {
    if (!part) break;
    part.style.visibility = 'hidden';
  }
}, 1000)`;
