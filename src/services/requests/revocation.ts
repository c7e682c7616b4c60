/*
 * Builds form-encoded requests that revoke a refresh token. `revokeForm` only prepares the options
 * for `fetch`, with the caller's headers, while `revokeOwnToken` also sends them.
 */
import { forSameUser } from '@/base/userChange';
import { config } from '@/config';
import { basicCredentials } from '../httpClient';

/**
 * Keys and values are both encoded, so `{ uuid: 'U &' }` gives "uuid=U%20%26".
 */
export const form = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');
export const formType = { 'Content-Type': 'application/x-www-form-urlencoded' };

/**
 * The caller's headers are spread last and can replace the content type.
 */
export const revokeForm = (refreshToken: string, headers: Record<string, string>) => ({
  method: 'POST' as const,
  headers: { ...formType, ...headers },
  body: form({ token: refreshToken, token_type_hint: 'refresh_token' }),
});

/** Ends a session of the app's own token service. */
export const revokeOwnToken = (refreshToken: string) =>
  forSameUser(
    fetch(`${config.API_URL}/auth/oauth2/revoke`, revokeForm(refreshToken, { Authorization: basicCredentials() })),
  );
