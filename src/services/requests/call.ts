import type { AxiosResponse } from 'axios';
import { type ENDPOINTS, getUrl } from '../endpoints';
import { axiosPrivate } from '../httpClient';
import type { Read, Reader } from './readers';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';
type AnyReader = Reader<unknown>;
type Options<Of = AnyReader> = {
  /** Values for the URL's placeholders: `uuid` for ":uuid". A list fills several segments. */
  path?: Record<string, string | number | string[]>;
  /** In this order; a key without a value is left out. */
  query?: Record<string, string | number | boolean | null | undefined>;
  body?: unknown;
  headers?: Record<string, string>;
  /** Parses the response body, which is `unknown` without it. */
  read?: Of;
};
type Endpoints = typeof ENDPOINTS;
type Operation = { [Service in keyof Endpoints]: [service: Service, operation: keyof Endpoints[Service]] };

/** Ids also come from notifications and links, so none may change which endpoint is called. */
function segment(value: string | number) {
  // A URL resolves these two even when their dots are escaped.
  if (value === '.' || value === '..') throw new Error('Not a path segment');
  return encodeURIComponent(value);
}

const withPath = (url: string, path: Options['path'] = {}) =>
  Object.entries(path).reduce(
    (filled, [name, value]) => filled.replace(`:${name}`, [value].flat().map(segment).join('/')),
    url,
  );

function withQuery(url: string, query: Options['query'] = {}) {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`);
  return pairs.length ? `${url}?${pairs.join('&')}` : url;
}

/**
 * Sends a request to the gateway or the policy service as the signed-in user. An error reaches the caller unchanged.
 * Arguments go into `path` and `query`, which escape them, never into `url`.
 */
export async function send<Of extends AnyReader = AnyReader>(
  method: Method,
  url: string,
  { path, query, body, headers, read }: Options<Of> = {},
): Promise<AxiosResponse<Read<Of>>> {
  const response = await axiosPrivate.request({
    method,
    url: withQuery(withPath(url, path), query),
    data: body,
    headers,
  });
  return read ? { ...response, data: read.read(response.data) as Read<Of> } : response;
}

/** `send` to an operation of `ENDPOINTS`. */
export const call = <Of extends AnyReader = AnyReader>(
  method: Method,
  ...[service, operation, options]: [...Operation[keyof Operation], options?: Options<Of>]
) => send(method, getUrl(service, operation as never), options);
