import { type ENDPOINTS, getUrl } from '../endpoints';
import { axiosPrivate } from '../httpClient';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';
type Extras = {
  /** In this order; a key without a value is left out. */
  query?: Record<string, string | number | boolean | null | undefined>;
  body?: unknown;
  headers?: Record<string, string>;
};
type Endpoints = typeof ENDPOINTS;
type Operation = { [Service in keyof Endpoints]: [service: Service, operation: keyof Endpoints[Service]] };

function withQuery(url: string, query: Extras['query'] = {}) {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`);
  return pairs.length ? `${url}?${pairs.join('&')}` : url;
}

/** Asks the gateway or the policy service as the signed-in user. A failure reaches the caller unchanged. */
export const send = <Answer>(method: Method, url: string, { query, body, headers }: Extras = {}) =>
  axiosPrivate.request<Answer>({ method, url: withQuery(url, query), data: body, headers });

/** `send` to an operation of `ENDPOINTS`, whose placeholders `names` take the `values`. */
export const call = <Answer = unknown>(
  method: Method,
  ...[service, operation, names, values, extras]: [
    ...Operation[keyof Operation],
    names?: string[],
    values?: (string | number)[],
    extras?: Extras,
  ]
) => send<Answer>(method, getUrl(service, operation as never, names, values), extras);
