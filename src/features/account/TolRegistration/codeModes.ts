import dayjs from 'dayjs';
import { emit } from '@/base/events';
import { responseOf } from '@/services/failure';
import { readTokens, sendOtp, validateOtp, validateOtpLogin } from '@/services/requests/otp';
import {
  confirmPolicyDocSendOtp,
  confirmPolicyDocValidateOtp,
  policySendOtp,
  policyValidateOtp,
} from '@/services/requests/policies';
import type { useLocalization } from '@/state/LocalizationProvider';
import { open, resetAboveLogin } from '@/state/navigation';
import type { useRegistration } from '@/state/RegistrationProvider';
import { keepSession } from '@/state/session';

export type OtpScreenParams = {
  /** The number that the code was sent to. */
  mobileNumber?: string;
  /** The number of the policy that is being added, or whose document was delivered. */
  policyNumber?: string;
  /** "880" and the ten digits; for the next step of a registration. */
  msisdn?: string;
  /** When false, closing needs no confirmation. */
  isRegJourney?: boolean;
  /** A login with this policy keeps no tokens. */
  isPersonalPolicy?: boolean;
  newPolicyJouney?: boolean;
  /** `title` chooses the mode, `uuid` is what the code belongs to. */
  module?: { from?: string; title?: string; uuid?: string; profileUuid?: string };
};

/** What a mode uses of the page and of the app around it. */
export type CodeHost = Pick<ReturnType<typeof useRegistration>, 'getData' | 'setData' | 'keepingRecord'> & {
  /** Whether the user is still on the page: a late response opens nothing. */
  isInFront: () => boolean;
  translate: ReturnType<typeof useLocalization>['translate'];
  /** Shows an error under the code boxes. */
  showError: (text?: string) => void;
  /** Ends the attempts with a sheet. */
  lock: (title: string) => void;
  /** Called when the code was correct. */
  reportSubmit: () => void;
  /** Counted locally for a login, where the server does not report the remaining attempts. */
  wrongCodes: { current: number };
};

type Mode = {
  /** Sends the code and handles the response. Rejects when there is no response or an unknown one. */
  verify: (otp: string, params: OtpScreenParams, host: CodeHost) => Promise<unknown>;
  resend: (params: OtpScreenParams) => Promise<{ status: number }>;
  /** What the user has to do after too many attempts, and where. */
  again: 'register_again' | 'log_in_again';
  start: 'registrationPolicyCheck' | 'loginScreen';
};

const toRegistration = { again: 'register_again', start: 'registrationPolicyCheck' } as const;

const STEPS = {
  CORPORATE: 'registrationEnterUsername',
  NON_POLICY: 'registrationEnterGivenName',
  PERSONAL: 'registrationEnterEmail',
} as const;

/** Passes on any failure that is not about the code. */
function explainRefusal(failure: unknown, { translate, showError, lock, isInFront }: CodeHost) {
  if (!isInFront()) return;
  const { errors, message } = responseOf(failure)?.data ?? {};
  if (errors?.errorCode === 'OTP002') {
    showError(translate('registration', 'invalid_otp_max_attempt'));
    return lock(translate('registration', 'reached_maximum_limit'));
  }
  if (errors?.errorCode !== 'OTP001') throw failure;
  // The remaining attempts are at a fixed position in the server's message.
  const left = message?.[36];
  showError(
    left
      ? translate('registration', 'invalid_otp1') + left + translate('registration', 'invalid_otp2')
      : translate('registration', 'invalid_verification_code'),
  );
}

const registration: Mode = {
  ...toRegistration,
  resend: ({ module }) => sendOtp({ uuid: module?.uuid, type: 'REGISTRATION', isResend: true }),
  async verify(otp, { module, msisdn, newPolicyJouney }, host) {
    const request = { uuid: module?.uuid, otp, otpType: 'REGISTRATION' } as const;
    const response = await validateOtp(request).catch((failure) => explainRefusal(failure, host));
    if (!response || !host.isInFront()) return;
    host.showError();
    if (response.status !== 200 || !response.data) throw new Error('The code was not confirmed');
    host.reportSubmit();
    const policyHolderType = host.getData()?.policyHolderType || undefined;
    resetAboveLogin(STEPS[policyHolderType ?? 'PERSONAL'], {
      policyHolderType,
      uuid: module?.uuid,
      loggedIn: false,
      msisdn,
      newPolicyJouney,
    });
  },
};

const ATTEMPTS = 5;

const login: Mode = {
  again: 'log_in_again',
  start: 'loginScreen',
  resend: ({ module }) => sendOtp({ uuid: module?.uuid, type: 'LOGIN', isResend: true }),
  async verify(otp, { module: { from, uuid } = {}, isPersonalPolicy = false }, host) {
    const { translate, wrongCodes } = host;
    host.setData(from === 'LoginPers' ? { policyHolderType: 'PERSONAL', uuid } : { uuid });
    const answer = await validateOtpLogin({ grant_type: 'basic', uuid, otp });
    if (!host.isInFront()) return;
    host.showError();
    if ('ok' in answer) {
      host.reportSubmit();
      wrongCodes.current = 0;
      if (!isPersonalPolicy) {
        const tokens = await readTokens(answer);
        await host.keepingRecord(() => keepSession(tokens, 'VITALIS', { '@NORMALLOGIN': dayjs().format() }));
      }
      return resetAboveLogin('registrationAccountPrompt', { from: 'LOGIN', uuid, loggedIn: !isPersonalPolicy });
    }
    if (answer.error === 'OTP002') return host.lock(translate('registration', 'reached_maximum_limit'));
    if (!['OTP001', 'OTP005', 'OTP007'].includes(answer.error)) throw new Error('The code was not checked');
    const left = ATTEMPTS - ++wrongCodes.current;
    host.showError(translate('registration', 'otp_attempts_info').replace('{invalidCount}', `${left}`));
  },
};

const newPolicy: Mode = {
  ...toRegistration,
  resend: ({ module }) => policySendOtp({ uuid: module?.uuid, type: 'REGISTRATION', isResend: true }),
  async verify(otp, { module, policyNumber }, { showError, isInFront }) {
    const { uuid, profileUuid } = module ?? {};
    const status = await policyValidateOtp({ uuid, profileUuid, otp, otpType: 'REGISTRATION' }).then(
      (answer) => answer.data?.status,
      () => 'FAILED', // the result screen shows whom to call
    );
    // The result screen normally refreshes the profile; if the user has left, it never opens.
    if (!isInFront()) return status === 'OTP_VALIDATED' && emit('refreshProfile');
    showError();
    if (status === 'OTP_VALIDATED') open('AddPolicyFinalScreen', { isSuccess: true, policyNumber, status: 'Active' });
    else if (status === 'FAILED') open('AddPolicyFinalScreen', { isSuccess: false, policyNumber });
    else throw new Error('The code was not checked');
  },
};

const receipt: Mode = {
  ...toRegistration,
  resend: ({ module, policyNumber }) =>
    confirmPolicyDocSendOtp({ uuid: module?.profileUuid, type: 'DOCUMENTDELIVERY', isResend: true, policyNumber }),
  async verify(otp, { module, policyNumber }, { showError, translate, isInFront }) {
    const request = { uuid: module?.uuid, otp, otpType: 'DOCUMENTDELIVERY', policyNumber } as const;
    const status = await confirmPolicyDocValidateOtp(request).then(
      (answer) => answer.data?.status,
      (failure) => {
        if (!responseOf(failure)) throw failure;
      },
    );
    if (!isInFront()) return;
    if (status !== 'OTP_VALIDATED') return showError(translate('registration', 'invalid_verification_code'));
    showError();
    open('DocumentOtpSuccessScreen');
  },
};

const MODES: Record<string, Mode> = {
  'Account Registration': registration,
  Login: login,
  'Add Policy': newPolicy,
  'Confirm Document Receipt': receipt,
};

/** An unknown title gives a mode that verifies nothing. */
export const modeOf = ({ module }: OtpScreenParams): Mode =>
  MODES[module?.title ?? ''] ?? { ...registration, verify: async () => {} };
