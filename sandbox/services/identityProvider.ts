/*
 * Plays an identity provider: a login, or the recovery of a password, is a flow that moves from
 * status to status. The authorization route opens a flow; each later post names an action, which
 * act looks up in ACTIONS under the current status and which returns the next one. recordOf turns
 * the flow into the response, and on COMPLETED adds a code that the token route exchanges for
 * tokens. flowCookie stores a new cookie in the flow with each response, and act expects it back
 * with the next request.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono, type MiddlewareHandler } from 'hono';
import type { Account } from '../data/accounts';
import { CODE } from '../data/oneTimeCodes';
import { basicCredentials, endToken, issueTokens, uuidOfRefreshToken } from '../sessions';
import { personByLogin, resettable } from '../state';

type Flow = {
  id: string;
  status: string;
  /**
   * Taken from the authorization request and compared with code_verifier when the code is
   * exchanged.
   */
  challenge: string;
  /** The values of its cookie, newest first. */
  cookies: string[];
  isRecovery: boolean;
  /**
   * Unset until a username has been accepted. The statuses after that rely on it through person.
   */
  login?: string;
  /** Where the last code went. */
  deviceId?: string;
  codesSent: number;
  /**
   * Counts for the whole flow: a new code or another device does not set it back to 0.
   */
  wrongCodes: number;
};
const flows = resettable(() => new Map<string, Flow>());
/** Authorization codes that have not been exchanged yet. */
const codes = resettable(() => new Map<string, Flow>());
/** When a password was last reset, by login. */
const resets = resettable(() => new Map<string, number>());

const WRONG_CODES = 3;
/**
 * The first code counts too, so choose accepts four calls per flow and refuses the fifth.
 */
const CODES_SENT = 4;
const DAY_MS = 86_400_000;

/** Someone without a policy has given a mobile number only: the provider then chooses by itself. */
function devicesOf({ login, profile }: Account) {
  // The id is made of type and target, so it is the same on each call and a choice can be found
  // again. A device that is not usable is listed but cannot be selected.
  const device = (type: string, target: string, usable = true) => ({ id: `${type}-${target}`, type, target, usable });
  const sms = device('SMS', profile.primaryContactNumber ?? '+8801711000000');
  return profile.policyNumber ? [sms, device('Email', login), device('SMS', '+8801911000009', false)] : [sms];
}

/**
 * An expected failure, which the flow route turns into a JSON error. Thrown inside an action, it
 * leaves the flow's status as it was, so the client can try again from the same step.
 */
class Refusal extends Error {
  constructor(
    readonly code: string,
    readonly detail: string,
    readonly more = {},
    readonly status: 400 | 404 = 400,
  ) {
    super(code);
  }
}

function choose(flow: Flow, deviceId: string) {
  if (flow.codesSent === CODES_SENT) throw new Refusal('REQUEST_FAILED', 'OTP_RESEND_LIMIT');
  flow.codesSent++;
  flow.deviceId = deviceId;
  return 'OTP_REQUIRED';
}

/**
 * The keys go to the client as satisfied validators, so renaming one changes the response.
 * Dhaka2020 passes the first four and fails notCommon, while Dhaka2020x passes all five, as only a
 * listed word with nothing but digits after it counts as common.
 */
const RULES: Record<string, (password: string) => boolean> = {
  length: (password) => password.length >= 8,
  capital: (password) => /[A-Z]/.test(password),
  small: (password) => /[a-z]/.test(password),
  digit: (password) => /\d/.test(password),
  notCommon: (password) => !/^(welcome|qwerty|abcd|dhaka|bangladesh)\d*$/i.test(password),
};

function resetPassword(person: Account, password: string) {
  const satisfied = Object.keys(RULES).filter((rule) => RULES[rule]?.(password));
  // A login without an earlier reset counts from 0, the year 1970, and so is not too soon. After a
  // reset, the next has to wait 24 hours.
  const isTooSoon = Date.now() - (resets.now.get(person.login) ?? 0) < DAY_MS;
  // An empty list means that the error is not about the password.
  if (isTooSoon || satisfied.length < Object.keys(RULES).length)
    throw new Refusal('VALIDATION_ERROR', 'ACCOUNT_RECOVERY_ERROR', {
      satisfiedValidators: isTooSoon ? [] : satisfied,
    });
  person.password = password;
  resets.now.set(person.login, Date.now());
}

type Body = {
  username?: string;
  password?: string;
  otp?: string;
  newPassword?: string;
  deviceRef?: { id?: string };
};
/**
 * The cast holds only once the flow has a login, so use this for the statuses after the username
 * step.
 */
const person = ({ login }: Flow) => personByLogin(login) as Account;

function selectDevice(flow: Flow, { deviceRef }: Body) {
  const device = devicesOf(person(flow)).find(({ id, usable }) => id === deviceRef?.id && usable);
  if (!device) throw new Refusal('VALIDATION_ERROR', 'INVALID_DEVICE');
  return choose(flow, device.id);
}

/** The flow's transitions, by the status that an action responds to. Each returns the next status. */
const ACTIONS: Record<string, Partial<Record<string, (flow: Flow, body: Body) => string>>> = {
  USERNAME_PASSWORD_REQUIRED: {
    checkUsernamePassword(flow, { username, password }) {
      const found = personByLogin(username);
      // Without the first test, a missing password would equal the undefined one of an unknown
      // login. Both an unknown login and a wrong password get the same error.
      if (!password || found?.password !== password)
        throw new Refusal('VALIDATION_ERROR', 'CREDENTIAL_VALIDATION_FAILED');
      flow.login = found.login;
      return 'DEVICE_PROFILE_REQUIRED';
    },
    initiateAccountRecovery(flow) {
      flow.isRecovery = true;
      return 'ACCOUNT_RECOVERY_USERNAME_REQUIRED';
    },
  },
  ACCOUNT_RECOVERY_USERNAME_REQUIRED: {
    checkAccountRecoveryUsername(flow, { username }) {
      flow.login = personByLogin(username)?.login;
      // FAILED has no entry in ACTIONS, so an unknown username ends the flow.
      return flow.login ? 'DEVICE_PROFILE_REQUIRED' : 'FAILED';
    },
  },
  DEVICE_PROFILE_REQUIRED: { continueAuthentication: () => 'AUTHENTICATION_REQUIRED' },
  AUTHENTICATION_REQUIRED: {
    authenticate(flow) {
      // A single usable device is chosen at once. Someone with a policy has two, SMS and email,
      // and is asked.
      const [device, ...others] = devicesOf(person(flow)).filter(({ usable }) => usable);
      return device && !others.length ? choose(flow, device.id) : 'DEVICE_SELECTION_REQUIRED';
    },
  },
  DEVICE_SELECTION_REQUIRED: { selectDevice },
  OTP_REQUIRED: {
    selectDevice,
    checkOtp(flow, { otp }) {
      // Tested before the code itself, so after three wrong codes even the right one is refused.
      if (flow.wrongCodes === WRONG_CODES) throw new Refusal('REQUEST_FAILED', 'OTP_ATTEMPTS_LIMIT');
      if (otp === CODE) return 'MFA_COMPLETED';
      flow.wrongCodes++;
      throw new Refusal('VALIDATION_ERROR', 'INVALID_OTP');
    },
  },
  MFA_COMPLETED: {
    // A recovery ends at SUCCESSFUL_PASSWORD_RESET and gets no authorization code, so a login then
    // needs a new flow.
    continueAuthentication: ({ isRecovery }) => (isRecovery ? 'PASSWORD_RESET_REQUIRED' : 'COMPLETED'),
  },
  PASSWORD_RESET_REQUIRED: {
    checkPasswordReset(flow, { newPassword = '' }) {
      resetPassword(person(flow), newPassword);
      return 'SUCCESSFUL_PASSWORD_RESET';
    },
  },
};

/** The flow's response, or an error with no more detail than the real provider gives. */
function recordOf(flow: Flow) {
  const { id, status, deviceId } = flow;
  // COMPLETED has no actions of its own, so a flow gets here once and makes one code.
  if (status === 'COMPLETED') {
    const code = randomUUID();
    codes.now.set(code, flow);
    return { id, status, authorizeResponse: { code } };
  }
  if (status === 'DEVICE_SELECTION_REQUIRED') return { id, status, devices: devicesOf(person(flow)) };
  if (status === 'OTP_REQUIRED')
    return { id, status, devices: devicesOf(person(flow)), selectedDeviceRef: { id: deviceId } };
  return { id, status };
}

const cookieOf = (c: Context) =>
  /PF=([^;]*)/.exec(c.req.header('X-Sandbox-Cookie') ?? c.req.header('Cookie') ?? '')?.[1] ?? '';

function act(c: Context, body: Body) {
  const flow = flows.now.get(c.req.param('id') ?? '');
  const action = c.req.query('action') ?? '';
  if (!c.req.header('X-XSRF-Header')) throw new Refusal('REQUEST_FAILED', 'XSRF');
  // Someone who goes back to the choice of devices sends the cookie of that page.
  const accepted = action === 'selectDevice' ? flow?.cookies : flow?.cookies.slice(0, 1);
  if (!flow || !accepted?.includes(cookieOf(c))) throw new Refusal('RESOURCE_NOT_FOUND', 'FLOW', {}, 404);
  const next = ACTIONS[flow.status]?.[action];
  if (!next) throw new Refusal('INVALID_ACTION_ID', flow.status);
  flow.status = next(flow, body);
  return recordOf(flow);
}

/** Middleware for all responses, planned ones too: each gets a new cookie, also under a second name for browsers. */
export const flowCookie: MiddlewareHandler = async (c, next) => {
  // The handler goes first, because the authorization route creates the flow and its id.
  await next();
  // Paths under /as/ carry no flow id, so it is read from the context, where the authorization
  // route has put it. The token routes put none there: they get a cookie that no flow keeps.
  const [, area, id = c.get('flowId')] = /^\/(as|pf-ws)\/(?:authn\/flows\/([^/]+))?/.exec(c.req.path) ?? [];
  if (!area) return;
  const pf = randomUUID();
  // At the front, as act accepts just the first cookie for actions other than selectDevice. A
  // refused action gets a new cookie too, which the client has to send next.
  flows.now.get(id)?.cookies.unshift(pf);
  const cookie = `PF=${pf}; Path=/; Secure; HttpOnly; SameSite=None`;
  c.header('Set-Cookie', cookie);
  c.header('X-Sandbox-Set-Cookie', cookie);
};

export const identityProvider = new Hono()
  .get('/as/authorization.oauth2', (c) => {
    const { response_type, response_mode, client_id, code_challenge = '' } = c.req.query();
    if (
      response_type !== 'code' ||
      response_mode !== 'pi.flow' ||
      !client_id ||
      !/^[\w.~-]{43,128}$/.test(code_challenge)
    )
      return c.json({ error: 'invalid_request' }, 400);
    const id = randomUUID().slice(0, 5);
    const status = 'USERNAME_PASSWORD_REQUIRED';
    flows.now.set(id, {
      id,
      status,
      challenge: code_challenge,
      cookies: [],
      isRecovery: false,
      codesSent: 0,
      wrongCodes: 0,
    });
    c.set('flowId' as never, id as never);
    return c.json({ id, status });
  })
  .post('/pf-ws/authn/flows/:id', async (c) => {
    try {
      // A missing or malformed body counts as empty, since some actions need none.
      return c.json(act(c, await c.req.json<Body>().catch(() => ({}))));
    } catch (failure) {
      if (!(failure instanceof Refusal)) throw failure;
      const { code, detail, more, status } = failure;
      return c.json({ code, userMessage: code, details: [{ code: detail, userMessage: detail, ...more }] }, status);
    }
  })
  .post('/as/token.oauth2', async (c) => {
    const { grant_type, code, client_id, refresh_token } = await c.req.parseBody<Record<string, string>>();
    if (!client_id) return c.json({ error: 'invalid_client' }, 401);
    if (grant_type === 'refresh_token') {
      const uuid = uuidOfRefreshToken(refresh_token);
      // The refresh token that was sent is written last, so the client keeps it whatever
      // issueTokens returns.
      return uuid ? c.json({ ...issueTokens(uuid), refresh_token }) : c.json({ error: 'invalid_grant' }, 400);
    }
    const flow = codes.now.get(code ?? '');
    // Deleted before the checks, so a code works once, and a wrong verifier uses it up as well.
    codes.now.delete(code ?? '');
    if (!flow || flow.challenge !== c.req.query('code_verifier')) return c.json({ error: 'invalid_grant' }, 400);
    return c.json(issueTokens(person(flow).profile.uuid));
  })
  .post('/as/revoke_token.oauth2', async (c) => {
    const { token } = await c.req.parseBody<Record<string, string>>();
    if (!basicCredentials(c)[0] || !c.req.header('X-XSRF-Header')) return c.json({ error: 'invalid_client' }, 401);
    endToken(token ?? '');
    return c.body(null, 200);
  });
