import { anything, flag, list, oneOf, optional, type Read, record, required, text } from '@/services/requests/readers';

/** What the identity provider asks for next. */
const providerStatus = oneOf(
  'USERNAME_PASSWORD_REQUIRED',
  'ACCOUNT_RECOVERY_USERNAME_REQUIRED',
  'DEVICE_PROFILE_REQUIRED',
  'AUTHENTICATION_REQUIRED',
  'DEVICE_SELECTION_REQUIRED',
  'OTP_REQUIRED',
  'MFA_COMPLETED',
  'COMPLETED',
  'PASSWORD_RESET_REQUIRED',
  'SUCCESSFUL_PASSWORD_RESET',
  'FAILED',
);
/** The last one is the app's own. */
export type PingFlowStatus = NonNullable<Read<typeof providerStatus>> | 'EXCHANGE_COMPLETE_SUCCESS';

export type FlowName = 'login' | 'biometric' | 'recovery' | 'deletion';

/** A status, refined by what a screen has added to the record. */
export type Situation =
  PingFlowStatus | 'START' | 'DEVICE_GIVEN' | 'OTHER_DEVICE_GIVEN' | 'OTP_GIVEN' | 'OTP_RESEND' | 'PASSWORD_GIVEN';

/** Where a one-time code can go; `type` is "SMS" or "Email". */
const pingDevice = record({ id: required(text), type: text, target: text, usable: flag }, ['type', 'target']);
export type PingDevice = Read<typeof pingDevice>;

/** Any response body of the identity provider: a flow's state, the tokens or an error. */
const providerBody = record({
  id: optional(text),
  status: providerStatus,
  devices: optional(list(pingDevice)),
  selectedDeviceRef: optional(record({ id: required(text) })),
  authorizeResponse: optional(record({ code: required(text) })),
  access_token: optional(text),
  refresh_token: optional(text),
  code: optional(text),
  userMessage: optional(text),
  details: optional(
    list(record({ code: optional(text), userMessage: optional(text), satisfiedValidators: optional(list(anything)) })),
  ),
});
export type ProviderBody = Read<typeof providerBody>;

/** Undefined for a text that is no JSON. */
export function jsonOf(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
}

/** The JSON record that a text holds, if it does. */
export const parsed = (body: string) => optional(providerBody).read(jsonOf(body));

/** The identity provider's response to each step, plus what a screen adds before passing it back. */
export type PingFlowResponse = {
  id?: string;
  status?: PingFlowStatus;
  devices?: PingDevice[];
  selectedDeviceRef?: { id: string };
  authorizeResponse?: { code: string };
  /** Chosen on "otpPreference" or "OtpResendPreference": the code goes there. */
  device?: PingDevice;
  otp?: string;
  /** Asks for a new code. */
  otpResend?: boolean;
  newPassword?: string;
};

/** What starts a flow; a recovery has no password. */
export type PingStart = { username: string; password?: string };

/** One attempt, handed from step to step. It holds the password: never store, log or show it. */
export type PingFlowContext = Partial<PingStart> & {
  /** The flow's cookie as the next request sends it. */
  cookie?: string;
  idwUUID?: string;
  codeChallenge?: string;
  /** True while the flow is under way. */
  trigger?: boolean;
  /** The chosen device: its phone number or e-mail address, and its id. */
  mobileNumber?: string;
  pingEmail?: string;
  id?: string;
  /** The set-cookie header of the token response. */
  pf?: string;
};

export type PingTokens = { access_token: string; refresh_token: string };

/** The current state of an attempt. */
export type Turn = { record: PingFlowResponse & Partial<PingStart & PingTokens>; context: PingFlowContext };

/** The newest state of all flows together; its cookie is newer than that of a page that was left open. */
export type PingFlowState = {
  flowId?: string;
  request?: PingFlowResponse & Partial<PingTokens>;
  response?: PingFlowContext & { code_challenge?: string };
};

/** The identity provider's error, which `errorMessage` holds in JSON. */
export type PingError = Pick<ProviderBody, 'code' | 'userMessage' | 'details' | 'status'>;

/** The error code and its first detail code, as one string. */
export const refusalOf = ({ code, details }: PingError) => `${code} ${details?.[0]?.code}`;

/** Which flow a page continues, by flow and page: "otpPreference", "verifyAccount" (or "biometricOTP"), "OtpResendPreference". */
export const SOURCE = {
  login: { choose: 'enterPassword', verify: 'otpPreference', resend: 'enterPasswordResendOTP' },
  recovery: { choose: 'forgotPassword', verify: 'forgetPassword', resend: 'resendOtpForgotPassword' },
  deletion: { choose: 'enterDelectPassword', verify: 'delectotpPreference', resend: 'enterDelectPasswordResendOTP' },
  biometric: { verify: 'biometricFlow' },
} as const;

type Sources = typeof SOURCE;
export type PingSource = { [Flow in keyof Sources]: Sources[Flow][keyof Sources[Flow]] }[keyof Sources];

export const flowOf = (source: PingSource | undefined) =>
  (Object.keys(SOURCE) as (keyof Sources)[]).find((flow) => Object.values(SOURCE[flow]).includes(source as never)) ??
  'login';

/** Parameters of "otpPreference", "verifyAccount", "biometricOTP", "OtpResendPreference" (with `value`) and "enterNewPassword" (no `source`). */
export type PingRouteParams = {
  request?: PingFlowResponse;
  response?: PingFlowContext;
  source?: PingSource;
  value?: PingFlowState;
};

/** Parameters of "biometricPrompt". */
export type BiometricPromptParams = Partial<PingTokens> & { response?: PingFlowContext };
