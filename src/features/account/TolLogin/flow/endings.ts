import dayjs from 'dayjs';
import { logs } from '@/base/log';
import { secureStore } from '@/platform/secureStore';
import { open } from '@/state/navigation';
import { keepSession, type LoginTimes } from '@/state/session';
import { tryLater } from '../tryLater';
import { OFFER_AUDITS } from './audits';
import type { LoginHost } from './host';
import type { PingFlowContext, Turn } from './pingFlow';
import { navigateToPostLoginPage } from './postLoginRouting';
import { report } from './report';

/** Stores the tokens and returns whether the user is now signed in. */
async function signIn({ record, context }: Turn, host: LoginHost, loginTimes?: LoginTimes) {
  host.setLoading(true);
  try {
    await keepSession(record, 'PING', loginTimes);
  } catch {
    logs('Not stored: sign-in')();
    tryLater(host);
    return false;
  }
  await secureStore.set('@pfcookie', context.pf ?? '').catch(logs('Not stored: cookie'));
  host.setLoading(false);
  return true;
}

/** Biometric login replays the stored password, so one that was changed elsewhere is stored again. */
async function renewStoredPassword({ username = '', password = '' }: PingFlowContext, host: LoginHost) {
  const stored = await host.getCredentials();
  if (password && stored?.password !== password) await host.saveCredentials(username, password);
}

export async function endLogin(turn: Turn, host: LoginHost) {
  const { access_token, refresh_token } = turn.record;
  const { context } = turn;
  if (!(await signIn(turn, host))) return;
  host.setIsLoggedIn(true);
  const goOn = () => navigateToPostLoginPage(host, { access_token, refresh_token });
  const offer = () => open('biometricPrompt', { access_token, refresh_token, response: context });

  if (host.isBiometricsEnabled) {
    const enrolled = await host.getBiometricsCredentials().catch(() => null);
    if (enrolled && enrolled !== context.username) return offer();
    if (enrolled) await renewStoredPassword(context, host).catch(logs('Not stored: password'));
    return goOn();
  }
  const isSkipped = await secureStore.get('@bioskip').catch(() => null);
  report(isSkipped ? OFFER_AUDITS.skipped : OFFER_AUDITS.made, context);
  return isSkipped ? goOn() : offer();
}

export async function endBiometricLogin(turn: Turn, host: LoginHost) {
  const { access_token, refresh_token } = turn.record;
  if (await signIn(turn, host, { '@NORMALLOGIN': dayjs().format() }))
    await navigateToPostLoginPage(host, { access_token, refresh_token });
}

/** Biometric login must not replay the old password. */
export async function endRecovery(_turn: Turn, host: LoginHost) {
  host.setLoading(true);
  await host.removeCredentials().catch(logs('Not stored: removal of the credentials'));
  await host.disableBiometrics().catch(logs('Not stored: end of biometric login'));
  host.setLoading(false);
  if (host.isInFront()) open('forgotPasswordSuccess');
}
