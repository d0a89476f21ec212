import { BASE_URL } from '@/config';

import { getApiHeaders, getAuthToken } from './authToken';
import { ApiError, serverText } from './errors';

type QueryValue = string | number | boolean | null | undefined;
export type Query = Record<string, QueryValue>;

/** Keeps the order of keys; leaves out absent values, but sends empty texts; "@" and "," stay readable. */
export function queryText(query: Query = {}): string {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(
      ([key, value]) =>
        `${key}=${encodeURIComponent(String(value)).replace(/%40/g, '@').replace(/%2C/g, ',')}`,
    );
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

async function readReply(response: Response): Promise<unknown> {
  const text = await response.text();
  if (text === '') return undefined;
  if (response.headers.get('content-type')?.startsWith('text/plain')) return text;
  try {
    return JSON.parse(text);
  } catch {
    throw new ApiError('The answer is no JSON', response.status);
  }
}

interface Outgoing {
  method: string;
  path: string;
  query?: Query;
  headers: Record<string, string> | Promise<Record<string, string>>;
  body?: string;
}

/** One request to any server: each failure becomes one kind of error and one line in the log. */
export async function send<Reply>(server: string, request: Outgoing): Promise<Reply> {
  const { method, path, query, headers, body } = request;
  try {
    const response = await fetch(server + path + queryText(query), { method, headers: await headers, body });
    if (!response.ok) {
      const reply = await readReply(response).catch(() => undefined);
      throw new ApiError(serverText(reply) ?? 'refused', response.status, reply);
    }
    return (await readReply(response)) as Reply;
  } catch (error) {
    const failure = error instanceof ApiError ? error : new ApiError(String(error));
    // Never the query, a body or the token: they hold personal data.
    console.warn(`${method} ${path}: ${failure.status ?? 'no answer'}, ${failure.message}`);
    throw failure;
  }
}

const headersOf = async (body: unknown, bearer: boolean) => ({
  ...(bearer && getApiHeaders(await getAuthToken())),
  ...(body !== undefined && { 'Content-Type': 'application/json' }),
});

const call = <Reply>(
  method: string,
  path: string,
  query: Query | undefined,
  body: unknown,
  bearer: boolean,
) =>
  send<Reply>(BASE_URL, {
    method,
    path,
    query,
    headers: headersOf(body, bearer),
    body: body === undefined ? undefined : JSON.stringify(body),
  });

function client(bearer: boolean) {
  return {
    get: <Reply>(path: string, query?: Query) => call<Reply>('GET', path, query, undefined, bearer),
    post: <Reply = unknown>(path: string, body: unknown = {}, query?: Query) =>
      call<Reply>('POST', path, query, body, bearer),
    patch: <Reply = unknown>(path: string, body: unknown, query?: Query) =>
      call<Reply>('PATCH', path, query, body, bearer),
    delete: <Reply = unknown>(path: string, query?: Query) =>
      call<Reply>('DELETE', path, query, undefined, bearer),
  };
}

/** Calls about the user's own data: they carry the stored token. */
export const api = client(true);
/** Calls that anybody may make. */
export const publicApi = client(false);
