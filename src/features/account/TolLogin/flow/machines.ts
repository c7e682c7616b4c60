/*
 * Defines, for each flow, what follows each status that the provider can report. A step sends one
 * request whose answer becomes the next record, while an end opens a page or finishes the flow.
 * The turn carries the provider's record and the app's own context from step to step, and the
 * memory on the host outlives single turns and holds the latest cookie. Groups of common steps are
 * spread into the table first, so an entry that a flow writes after them would replace theirs.
 */
import { logs } from '@/base/log';
import { deviceProfileId } from '@/platform/deviceProfile';
import { secureStore } from '@/platform/secureStore';
import { open } from '@/state/navigation';
import { createCodeChallenge } from './codeChallenge';
import { endBiometricLogin, endLogin, endRecovery } from './endings';
import { mergeInto } from './flowMemory';
import type { LoginHost } from './host';
import { logout } from './logout';
import { type FlowName, type PingFlowState, type PingSource, type Situation, SOURCE, type Turn } from './pingFlow';
import { act, authorize, exchangeCode, type FlowAction, type PingAnswer } from './pingRequests';

/** One request; its response is the next record. */
export type Step = {
  /**
   * Builds the turn that `send` receives. START needs it, since the code challenge exists only in
   * the context made there.
   */
  prepare?: (turn: Turn) => Promise<Turn>;
  send: (turn: Turn, memory: PingFlowState) => Promise<PingAnswer>;
  /** When absent, the provider's own error goes to the screens. */
  failure?: string;
  /** Also treats the status "FAILED" as a rejection. */
  refusesByStatus?: boolean;
  /** The toast text for a rejection, where there is a better one than "try later". */
  explain?: (answer: PingAnswer, host: LoginHost) => string | undefined;
  /**
   * For effects that have to wait until the provider has agreed, such as keeping the flow id or
   * the user name.
   */
  accepted?: (next: Turn, memory: PingFlowState) => void;
  /** What changes beside the record and its cookie. */
  adds?: (answer: PingAnswer, turn: Turn) => Partial<Turn>;
};
/** Where the flow leaves the provider: a page takes over, or it is done. */
export type End = (turn: Turn, host: LoginHost) => unknown;

/**
 * Takes the cookie from the turn, which fits steps that directly follow the previous response. A
 * step that answers an open page after possible errors needs `stepOn`.
 */
const step =
  (action: FlowAction, body?: (turn: Turn) => object): Step['send'] =>
  (turn) =>
    act(turn.record.id, action, { cookie: turn.context.cookie, body: body?.(turn) });

/** Sends the cookie of the latest response, which may have been an error. */
const stepOn =
  (action: FlowAction, body: (turn: Turn) => object): Step['send'] =>
  (turn, memory) =>
    act(turn.record.id, action, { cookie: memory.response?.cookie, body: body(turn) });

/**
 * The page gets the record as `request` and the context as `response`, and hands both back with
 * the user's answer. Whatever a later step needs must therefore be in one of them.
 */
const page =
  (route: 'otpPreference' | 'verifyAccount' | 'biometricOTP', source: PingSource): End =>
  ({ record, context }) =>
    open(route, { request: record, response: context, source });

/**
 * Passes the memory itself and not a copy, so the page sees later changes to it.
 */
const resendPage =
  (source: PingSource): End =>
  ({ record, context }, { memory }) =>
    open('OtpResendPreference', { request: record, response: context, source, value: memory });

const toLoginScreen: End = () => open('loginScreen');

/**
 * Spread into three flows, each of which adds its own `accepted` or its own way to report a
 * refusal.
 */
const password: Step = {
  send: step('checkUsernamePassword', ({ context: { username, password } }) => ({
    username,
    password,
    captchaResponse: 'Test',
  })),
};
/**
 * Not awaited: a failure to store the name is logged and does not stop the login.
 */
const rememberUserName = ({ context }: Turn) =>
  void secureStore.set('@username', context.username ?? '').catch(logs('The user name was not kept.'));

type Machine = Partial<Record<Situation, Step | End>>;

/**
 * `satisfies` checks the statuses and steps but keeps the exact type of the object for the spreads
 * below.
 */
const shared = {
  START: {
    // Moves the login data from the record to the context and starts with an empty record, so
    // nothing of an earlier response comes along. Each attempt gets its own code challenge.
    prepare: async ({ record: { username, password } }) => ({
      record: {},
      context: {
        username,
        password,
        idwUUID: await deviceProfileId(),
        codeChallenge: createCodeChallenge(),
        trigger: true,
      },
    }),
    send: ({ context }) => authorize(context.codeChallenge ?? ''),
    failure: 'Get flowID error',
    // Takes the password out of what is kept. A context with username "a", password "b" and
    // codeChallenge "c" leaves username "a" and code_challenge "c" in `memory.response`, beside
    // the other context values.
    accepted({ record, context: { codeChallenge, password: _password, ...response } }, memory) {
      mergeInto(memory, { flowId: record.id, response: { ...response, code_challenge: codeChallenge } });
    },
  },
  DEVICE_PROFILE_REQUIRED: { send: step('continueAuthentication'), failure: 'Device Profile Error Step 3' },
  AUTHENTICATION_REQUIRED: { send: step('authenticate'), failure: 'Authentication Required Error' },
} satisfies Machine;

/**
 * Only the id goes to the provider; the target and type of the device stay in the app.
 */
const deviceRef = ({ record }: Turn) => ({ deviceRef: { id: record.device?.id } });
/** The OTP screen shows where the code was sent. */
const chosenDevice: Step['adds'] = (_answer, { record: { device } }) => ({
  context: {
    mobileNumber: device?.type === 'SMS' ? device.target : '',
    pingEmail: device?.type === 'Email' ? device.target : '',
    id: device?.id,
  },
});

/**
 * The first choice uses the cookie of its turn. Another device is chosen after more responses have
 * come, so it needs the latest cookie. There a `FAILED` counts as a refusal, where the table would
 * otherwise lead to the login screen.
 */
const withDevice = {
  DEVICE_GIVEN: { send: step('selectDevice', deviceRef), adds: chosenDevice },
  OTHER_DEVICE_GIVEN: { send: stepOn('selectDevice', deviceRef), adds: chosenDevice, refusesByStatus: true },
} satisfies Machine;

/**
 * A wrong code brings a new cookie with its error, so each retry of `checkOtp` has to send the
 * latest one.
 */
const withCode = {
  OTP_GIVEN: { send: stepOn('checkOtp', ({ record }) => ({ otp: String(record.otp) })) },
  MFA_COMPLETED: { send: step('continueAuthentication'), failure: 'MFA Error' },
  FAILED: toLoginScreen,
} satisfies Machine;

const exchange: Step = {
  // The verifier is the same value that `authorize` received at START, so the context must carry
  // it unchanged through all pages in between.
  send: ({ record, context }) =>
    exchangeCode({ code: record.authorizeResponse?.code, verifier: context.codeChallenge, cookie: context.cookie }),
  failure: 'exchange Auth Token fail step 8',
  // Sets the status itself, which leads the flow on to its `EXCHANGE_COMPLETE_SUCCESS` entry.
  adds: ({ setCookie }) => ({
    record: { status: 'EXCHANGE_COMPLETE_SUCCESS' },
    context: { pf: setCookie, trigger: false },
  }),
};

/** What each flow does at each status; an unlisted status is unexpected. */
export const MACHINES: Record<FlowName, Machine> = {
  login: {
    ...shared,
    ...withDevice,
    ...withCode,
    USERNAME_PASSWORD_REQUIRED: { ...password, accepted: rememberUserName },
    DEVICE_SELECTION_REQUIRED: page('otpPreference', SOURCE.login.choose),
    OTP_REQUIRED: page('verifyAccount', SOURCE.login.verify),
    OTP_RESEND: resendPage(SOURCE.login.resend),
    COMPLETED: exchange,
    EXCHANGE_COMPLETE_SUCCESS: endLogin,
  },
  biometric: {
    ...shared,
    ...withCode,
    USERNAME_PASSWORD_REQUIRED: {
      ...password,
      failure: 'The stored password was refused',
      // A validation error here means that the stored password no longer fits, so the user is
      // asked to log in again. For other errors the result is undefined and the general text
      // applies.
      explain: ({ record }, { translate }) =>
        record?.code === 'VALIDATION_ERROR' ? translate('login', 'log_in_again') : undefined,
    },
    // The password login takes over on that page.
    DEVICE_SELECTION_REQUIRED: page('otpPreference', SOURCE.login.choose),
    OTP_REQUIRED: page('biometricOTP', SOURCE.biometric.verify),
    OTP_RESEND: {
      send: stepOn('selectDevice', ({ record, context }) => ({
        deviceRef: { id: context.id ?? record.selectedDeviceRef?.id },
      })),
      refusesByStatus: true,
    },
    COMPLETED: exchange,
    EXCHANGE_COMPLETE_SUCCESS: endBiometricLogin,
  },
  recovery: {
    ...shared,
    ...withDevice,
    ...withCode,
    USERNAME_PASSWORD_REQUIRED: { send: step('initiateAccountRecovery'), failure: 'Account recovery refused' },
    ACCOUNT_RECOVERY_USERNAME_REQUIRED: {
      send: step('checkAccountRecoveryUsername', ({ context }) => ({
        username: context.username,
        captchaResponse: 'string',
      })),
      refusesByStatus: true,
    },
    DEVICE_SELECTION_REQUIRED: page('otpPreference', SOURCE.recovery.choose),
    OTP_REQUIRED: page('verifyAccount', SOURCE.recovery.verify),
    OTP_RESEND: resendPage(SOURCE.recovery.resend),
    // The user name is handed to the app before the page for the new password opens.
    PASSWORD_RESET_REQUIRED({ record, context }, host) {
      host.setPingEmail(context.username ?? '');
      open('enterNewPassword', { request: record, response: context });
    },
    PASSWORD_GIVEN: {
      send: stepOn('checkPasswordReset', ({ record }) => ({ newPassword: String(record.newPassword) })),
      adds: () => ({ context: { trigger: false } }),
    },
    SUCCESSFUL_PASSWORD_RESET: endRecovery,
  },
  deletion: {
    ...shared,
    USERNAME_PASSWORD_REQUIRED: { ...password, accepted: rememberUserName },
    // The provider has accepted password and phone by now; the code itself is not asked for.
    DEVICE_SELECTION_REQUIRED: (_turn, host) => logout(host, 'accountDeletion'),
    // Reached by a user with one device, for whom the provider skips the choice; both statuses end
    // alike.
    OTP_REQUIRED: (_turn, host) => logout(host, 'accountDeletion'),
  },
};
