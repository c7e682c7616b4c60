import { randomUUID } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import { accounts } from './data/accounts';
import { resettable } from './state';

/** Revoked or expired tokens. Any other well-formed token is valid, so that a reload stays signed in. */
const ended = resettable(() => new Set<string>());

const part = (data: object) => Buffer.from(JSON.stringify(data)).toString('base64url');

export const issueTokens = (uuid: string) => ({
  access_token: `${part({ alg: 'none' })}.${part({ uuid, jti: randomUUID() })}.sandbox`,
  refresh_token: `refresh.${uuid}.${randomUUID()}`,
});

/** Name and password of a client. */
export const basicCredentials = (c: Context) =>
  Buffer.from(c.req.header('Authorization')?.replace('Basic ', '') ?? '', 'base64')
    .toString()
    .split(':');

export const endToken = (token: string) => void ended.now.add(token);

export function uuidOfRefreshToken(token: string | undefined) {
  const [kind, uuid] = token?.split('.') ?? [];
  return kind === 'refresh' && !ended.now.has(token as string) ? uuid : undefined;
}

export function uuidOfToken(authorization: string | undefined): string | undefined {
  const token = authorization?.replace(/^Bearer /, '');
  if (!token || ended.now.has(token)) return undefined;
  try {
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString()).uuid;
  } catch {
    return undefined;
  }
}

/** Middleware for the services that require a signed-in user. */
export const signedIn: MiddlewareHandler = async (c, next) => {
  if (!uuidOfToken(c.req.header('Authorization'))) return c.json({ message: 'Unauthorized' }, 401);
  await next();
};

/** The storage of a phone after login, with the promotion already seen, for tests that start there. */
export function signedInStore(login: string) {
  const account = accounts.find((known) => known.login === login);
  if (!account) throw new Error(`no account ${login}`);
  const tokens = issueTokens(account.profile.uuid);
  return {
    '@isAppIntroDone': 'true',
    isPromoBanner: 'true',
    'secure:@Token': tokens.access_token,
    'secure:@RefreshToken': tokens.refresh_token,
    'secure:@Issuer': 'PING',
  };
}
