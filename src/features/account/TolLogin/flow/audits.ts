import type { FlowName, Situation } from './pingFlow';

/** A placeholder remark, replaced by the provider's response or the error message. */
export const ANSWER = Symbol('answer');
export const MESSAGE = Symbol('message');

export type Audit = {
  status: string;
  errorSteps?: string;
  errorRemarks?: string | typeof ANSWER | typeof MESSAGE;
  comments?: string;
  /** Carries the user name. */
  isNamed?: boolean;
};
type Remark = Audit['errorRemarks'];

const audit = (status: string, errorSteps?: string, errorRemarks?: Remark, comments?: string): Audit => ({
  status,
  errorSteps,
  errorRemarks,
  comments,
});
const named = (...texts: Parameters<typeof audit>): Audit => ({ ...audit(...texts), isNamed: true });
const recovery = (errorSteps: string, errorRemarks: Remark, comments: string) =>
  named('ForgotPassword Ping Flow ', errorSteps, errorRemarks, comments);

/** `refused`: the provider rejected the step. `failed`: any error, including a rejection. */
export type Audits = Partial<Record<'refused' | 'failed' | 'done', Audit>>;

const authentication = audit(
  'ClearAllCookie @ authentication required step 4',
  'Ping login FLow ',
  'action=authenticate',
  '',
);

const deviceChoice = (errorSteps: string) => ({
  refused: audit('ClearAllCookie @ select device step 5', 'Ping login FLow ', 'action=selectDevice', 'Otp prefernce'),
  failed: audit('ClearAllCookie @ select device step 5', errorSteps, 'action=selectDevice', ''),
});

/**
 * The audit log entries by flow and step; `ANY` follows each failure. The other flows report nothing.
 * The log is searched by these exact texts: keep their spacing and spelling.
 */
export const AUDITS: Partial<Record<FlowName, Partial<Record<Situation | 'ANY', Audits>>>> = {
  login: {
    START: {
      refused: audit('Get flowID error', 'Ping Login 1', 'Get flowID error', ''),
      failed: audit('Get flowID error', 'Ping Login 1', undefined, 'Obtaining flowID final Catch'),
    },
    USERNAME_PASSWORD_REQUIRED: {
      refused: audit('PING username/password error', 'Ping Login FLow ', undefined, 'Ping Register Email Step'),
      failed: named('PING username/password error', 'Ping Login FLow ', undefined, 'Final Step of PING Email'),
    },
    DEVICE_PROFILE_REQUIRED: {
      refused: audit('ClearAllCookie @ device profile step 3', 'Ping login FLow ', 'action=continueAuthentication', ''),
      failed: audit(
        'Device Profile Error Step 3',
        'Ping login FLow ',
        'action=continueAuthentication',
        'overall action=continueAuthentication',
      ),
    },
    AUTHENTICATION_REQUIRED: { refused: authentication, failed: authentication },
    DEVICE_GIVEN: deviceChoice('Ping login FLow '),
    OTP_GIVEN: {
      refused: audit('ClearAllCookie @ otp passing step 6', ' Ping Login Flow', 'action=checkOtp', ''),
      failed: audit(
        'ClearAllCookie @ otp passing step 6',
        ' Ping Login Flow',
        'action=checkOtp',
        'Overall error of Ping OTP passing step 6',
      ),
    },
    MFA_COMPLETED: {
      refused: audit('ClearAllCookie @ MFA complete step 7', ' Ping Login Flow', 'action=continueAuthentication', ''),
      failed: audit(
        'ClearAllCookie @ MFA complete step 7',
        ' Ping Login Flow',
        'action=continueAuthentication',
        'Overall error of Ping MFA complete step 7',
      ),
    },
    COMPLETED: {
      refused: audit('exchange Auth Token fail step 8', 'Ping Login Flow', 'token.oauth2?code_verifier', ''),
      failed: audit(
        'Last Catch Error',
        'Ping Login Flow',
        'token.oauth2?code_verifier',
        'Overall error of Ping MFA complete step 8',
      ),
      done: audit('Successfull Login', undefined, undefined, 'Ping Login Flow Complete'),
    },
    FAILED: { done: named('Ping request failed', 'Ping request failed', ANSWER, 'Redirect to login') },
    ANY: {
      failed: audit(
        'Login flowID Ping',
        'Enter Password Failed Flow',
        MESSAGE,
        'User give password and received failed',
      ),
    },
  },
  recovery: {
    USERNAME_PASSWORD_REQUIRED: { refused: recovery('USERNAME_PASSWORD_REQUIRED', ANSWER, 'step 2 error') },
    ACCOUNT_RECOVERY_USERNAME_REQUIRED: {
      refused: recovery('ACCOUNT_RECOVERY_USERNAME_REQUIRED', 'action=checkAccountRecoveryUsername`', 'step 2 error'),
      failed: recovery('ACCOUNT_RECOVERY_USERNAME_REQUIRED', 'action=checkAccountRecoveryUsername`', 'overall error'),
    },
    DEVICE_PROFILE_REQUIRED: {
      refused: recovery('DEVICE_PROFILE_REQUIRED', ANSWER, 'Device Profile Error Step 4'),
    },
    AUTHENTICATION_REQUIRED: {
      refused: recovery('AUTHENTICATION_REQUIRED', ANSWER, 'authentication required fail log'),
    },
    DEVICE_GIVEN: deviceChoice('forgotPassword flow'),
    OTP_GIVEN: { refused: recovery('ClearAllCookie @ otp passing step 7', ANSWER, 'action=checkOtp') },
    MFA_COMPLETED: { refused: recovery('MFA_COMPLETED', ANSWER, 'action=continueAuthentication') },
    PASSWORD_GIVEN: {
      refused: recovery('PASSWORD_RESET_REQUIRED', ANSWER, 'Check password reset error'),
      failed: audit('ForgotPassword Ping Flow ', '', MESSAGE, 'overall error- forgotPasswordPingFlow'),
    },
    ANY: {
      failed: audit('Forgot flowID Ping', ' Password Failed Flow', MESSAGE, 'User give password and received failed'),
    },
  },
};

const skippedBefore = 'user already skipped biometric once, redirecting to dashboard';
export const OFFER_AUDITS = {
  skipped: named('biometricCredentials', undefined, undefined, skippedBefore),
  made: named('skip check complete redirect prompt biometric', 'biometricPrompt', undefined, skippedBefore),
};

const resetFailed = 'Ping password reset fail';
export const SINGLE_AUDITS = {
  passwordReset: {
    done: audit('Ping password reset success'),
    refused: audit('Password reset fail', resetFailed, ANSWER, ''),
    failed: audit('Password reset fail', resetFailed, MESSAGE, `Overall error of ${resetFailed}`),
  },
  checkAccountRecoveryUsername: {
    done: audit('Ping checkAccountRecoveryUsername success'),
    refused: audit('checkAccountRecoveryUsername fail', 'Ping Flow', ANSWER, ''),
    failed: audit(
      'checkAccountRecoveryUsername',
      'Ping Flow checkAccountRecoveryUsername',
      'checkAccountRecoveryUsername fail',
      '',
    ),
  },
};
