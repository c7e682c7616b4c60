// In a wide window the <body> is the phone's screen. The app stays in the top document, so `phone.…` and tools that
// drive the page work at any size, and a resize keeps the app's state.
import { Dimensions, type ScaledSize } from 'react-native';
import { config } from '@/config';
import { sandboxAddress } from '@/sandboxAddress';

type Logins = { code: string; accounts: { login: string; password?: string; who: string }[] };

/** The height leaves out a real phone that is held sideways. */
const WIDE = '(min-width: 800px) and (min-height: 500px)';

// Sheets are `position: fixed` children of the body: its transform makes them fill the body instead of the window.
const CSS = `
#sandbox-logins { display: none }
@media ${WIDE} {
  html { display: flex; align-items: center; justify-content: center; gap: 56px; overflow: hidden;
    background: linear-gradient(135deg, aliceblue, lightsteelblue) }
  html > body { position: relative; flex: none; width: 390px; height: min(844px, 100vh - 48px); margin: 0;
    transform: translateZ(0); overflow: clip; border-radius: 24px; background: white;
    box-shadow: 0 0 0 9px rgb(24 30 40), 0 24px 60px rgb(24 30 40 / 40%) }
  body * { scrollbar-width: none }
  #sandbox-logins { display: block; width: 310px; max-height: calc(100vh - 48px); overflow-y: auto;
    font: 14px/20px system-ui, sans-serif; color: rgb(24 30 40) }
  #sandbox-logins h2 { margin: 0; font-size: 20px; line-height: 28px }
  #sandbox-logins p { margin: 4px 0 14px }
  #sandbox-logins div { margin-top: 8px; padding: 10px 14px; border-radius: 12px; background: rgb(255 255 255 / 75%) }
  #sandbox-logins code { font: 600 14px/20px ui-monospace, monospace; user-select: all }
  #sandbox-logins div > * { display: block }
  #sandbox-logins small { font-size: 12px; line-height: 17px }
}`;

function element(tag: string, ...children: (Node | string)[]) {
  const created = document.createElement(tag);
  created.append(...children);
  return created;
}

async function showLogins() {
  const response = await fetch(`${sandboxAddress}/sandbox/accounts`);
  const { code, accounts }: Logins = await response.json();
  const panel = element(
    'aside',
    element('h2', 'Sandbox accounts'),
    element('p', 'The one-time code is always ', element('code', code)),
    ...accounts.map(({ login, password, who }) =>
      element(
        'div',
        element('code', login),
        password ? element('code', password) : element('span', 'any password'),
        element('small', who),
      ),
    ),
  );
  panel.id = 'sandbox-logins';
  panel.lang = 'en';
  document.documentElement.append(panel); // outside the body, which clips its children
}

const wide = matchMedia(WIDE);
let needsLogins = config.API_URL === sandboxAddress;

/** React Native for Web measures the window and refuses `Dimensions.set`, so its result is corrected in place. */
function fitToPhone({ window: size }: { window: ScaledSize }) {
  if (!wide.matches) return;
  Object.assign(size, { width: document.body.clientWidth, height: document.body.clientHeight });
  if (needsLogins) showLogins().catch(() => {}); // without a sandbox the phone stands alone
  needsLogins = false;
}

document.head.append(element('style', CSS));
fitToPhone({ window: Dimensions.get('window') });
Dimensions.addEventListener('change', fitToPhone); // the first listener, so all others get the corrected size
