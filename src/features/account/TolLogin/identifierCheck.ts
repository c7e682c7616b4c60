import { logs } from '@/base/log';
import { keyValueStore } from '@/platform/keyValueStore';
import { responseOf } from '@/services/failure';
import { accountDeletionCheck, loginCheck } from '@/services/requests/login';
import { text } from '@/services/requests/readers';
import { forgetRefusals, isLockedOut, keepRefusals } from './lockout';

/** The auth service's rejections and their messages. */
export const REFUSALS = {
  LGN003: 'username_not_register_error',
  LGN005: 'policy_not_registered_error',
  LGN007: 'not_registered_error',
  LGN012: 'incorrect_policy',
} as const;

type Refusal = keyof typeof REFUSALS;

export type Verdict = {
  /** The password comes next. */
  isWelcome?: boolean;
  /** The error shown under the field. */
  refusal?: Refusal | 'LOCKED';
  /** `other`: what to do with an identifier that no password goes with, in the server's words. */
  sheet?: 'maintenance' | 'deletion' | 'other';
  title?: string;
  text?: string;
  /** The check was inconclusive: the user can only try again. */
  isUnclear?: boolean;
};

const unclear: Verdict = { isUnclear: true };

const isRefusal = (code: string | undefined): code is Refusal => !!code && Object.hasOwn(REFUSALS, code);

/** An account that is being deleted cannot log in. */
const checkDeletion = (email: string): Promise<Verdict> =>
  accountDeletionCheck({ email }).then(
    ({ data }) => (data === false ? { isWelcome: true } : { sheet: 'deletion' }),
    () => unclear,
  );

async function ask(id: string): Promise<Verdict> {
  const { status, data } = await loginCheck({ id });
  const { loginType, lifeLineDown, loginTypeErrorTitle, loginTypeErrorDescription } = data.data;
  if (lifeLineDown) return { sheet: 'maintenance' };
  if (status !== 200) return unclear;
  await forgetRefusals().catch(logs('Not stored: end of the lockout'));
  if (loginType === 'USERNAME' || loginType === 'POLICY_NUMBER')
    await keyValueStore.set('@identifierAduit', id).catch(logs('Not stored: identifier'));
  if (loginType === 'USERNAME') return checkDeletion(id);
  if (!loginTypeErrorTitle && !loginTypeErrorDescription) return unclear;
  return { sheet: 'other', title: loginTypeErrorTitle, text: loginTypeErrorDescription };
}

/** Finds out how the owner of an identifier signs in. It counts unknown identifiers while its screen is mounted. */
export function identifierCheck() {
  let unknown = 0;
  return async (id: string): Promise<Verdict> => {
    if (await isLockedOut().catch(() => false)) return { refusal: 'LOCKED' };
    try {
      return await ask(id);
    } catch (failure) {
      const { status, data } = responseOf(failure) ?? {};
      const { errorCode, desc } = data?.errors ?? {};
      if (text.read(desc).toUpperCase().includes('NOT REGISTERED'))
        await keepRefusals(++unknown).catch(logs('Not stored: lockout'));
      const sheet = status === 503 ? 'maintenance' : undefined;
      if (errorCode === 'LGN001') return { sheet, isWelcome: true };
      if (isRefusal(errorCode)) return { sheet, refusal: errorCode };
      return sheet ? { sheet } : unclear;
    }
  };
}
