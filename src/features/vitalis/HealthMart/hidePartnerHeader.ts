/** For the partners' pages, which repeat the app's own header and way home. They fill themselves after they have loaded. */
export const HIDE_PARTNER_HEADER = `
setTimeout(() => {
  const parts = [document.getElementsByClassName('jss2')[0], ...['mawc', 'home-card'].map((id) => document.getElementById(id))];
  for (const part of parts) if (part) part.style.visibility = 'hidden';
}, 1000)`;
