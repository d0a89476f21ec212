import { BASE_URL } from '@/config';
import { learnServerTime } from '@/utils/clock';
import { endAfterSilence } from '@/utils/silence';

import { getApiHeaders, getAuthToken, reportRefusal } from './authToken';
import { ApiError, serverText } from './errors';
import { holdSender } from './lostAnswer';

type QueryValue = string | number | boolean | null | undefined;
export type Query = Record<string, QueryValue>;

/** Keeps the order of keys; leaves out absent values, but sends empty texts; "@", "," and "/" stay readable. */
export function queryText(query: Query = {}): string {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => {
      const text = encodeURIComponent(String(value)).replace(/%(40|2C|2F)/g, decodeURIComponent);
      return `${key}=${text}`;
    });
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

/**
 * An answer is what its text is, whatever type the server gives it. An empty one says as little as an empty record; a web
 * page or half a record is none at all.
 */
async function readReply(response: Response): Promise<unknown> {
  const text = await response.text();
  if (text.trim() === '') return {};
  try {
    const reply: unknown = JSON.parse(text);
    // As a number, a long id would lose its last digits.
    return typeof reply === 'number' ? text.trim() : (reply ?? {});
  } catch {
    if (/^\s*[<{[]/.test(text)) throw new ApiError('The answer is unreadable', response.status);
    return text;
  }
}

interface Outgoing {
  method: string;
  path: string;
  query?: Query;
  headers: Record<string, string> | Promise<Record<string, string>>;
  body?: string;
}

/** What an answer holds nobody knows before a reader has looked at it: each of its fields may be missing, or anything. */
export interface Unread {
  readonly [name: string]: Unread;
  /** Nothing has this. Without it the compiler would take an answer for any record whose fields are all optional. */
  readonly [unread]?: never;
}
declare const unread: unique symbol;

async function exchange(server: string, request: Outgoing, signal: AbortSignal) {
  const { method, path, query, headers, body } = request;
  const address = server + path + queryText(query);
  const asked = Date.now();
  // An answer from a browser's cache would set the clock back by its age. "no-store" would do as well, but phones add a
  // parameter to the address for it.
  const response = await fetch(address, { method, headers: await headers, body, signal, cache: 'reload' });
  if (server === BASE_URL) learnServerTime(response.headers.get('Date'), asked);
  if (response.ok) return readReply(response);
  const reply = await readReply(response).catch(() => undefined);
  throw new ApiError(serverText(reply) ?? 'refused', response.status, reply);
}

/**
 * One request to any server: each failure becomes one kind of error and one line in the log. No answer within 30 seconds
 * is a failure too, though the server may have done what it was asked.
 */
export async function send(server: string, request: Outgoing): Promise<Unread> {
  const { method, path } = request;
  try {
    return (await endAfterSilence((signal) => exchange(server, request, signal))) as Unread;
  } catch (error) {
    const failure = error instanceof ApiError ? error : new ApiError(String(error));
    // Never the query, a body or the token: they hold personal data.
    console.warn(`${method} ${path}: ${failure.status ?? 'no answer'}, ${failure.message}`);
    throw failure;
  }
}

/** Asked for the user's record, the server says by these that it no longer accepts the sign-in. */
export const endsSignIn = (error: unknown) =>
  error instanceof ApiError && [400, 401, 403, 404].includes(error.status ?? 0);

const readUser = { method: 'GET', path: 'user' };
/** By token: several calls may be refused at once, and one question is enough. */
const asking = new Set<string>();

/**
 * What a failure says about the sign-in. Any call but that for the user's record may be refused for a reason of its own,
 * such as a wrong password: then the record is asked for, and tells.
 */
async function checkSignIn(error: unknown, { method, path }: typeof readUser, token: string) {
  if (method === readUser.method && path === readUser.path) {
    if (endsSignIn(error)) await reportRefusal(token);
  } else if (error instanceof ApiError && error.status === 401 && !asking.has(token)) {
    asking.add(token);
    await send(BASE_URL, { ...readUser, headers: getApiHeaders(token) })
      .catch((refusal: unknown) => checkSignIn(refusal, readUser, token))
      .finally(() => asking.delete(token));
  }
}

async function call(method: string, path: string, query: Query | undefined, body: unknown, bearer: boolean) {
  const token = bearer ? getAuthToken() : undefined;
  const checkSender = bearer ? holdSender() : undefined;
  const text = body === null ? undefined : JSON.stringify(body);
  const headers = async () => ({
    ...(token && getApiHeaders(await token)),
    ...(text && { 'Content-Type': 'application/json' }),
  });
  try {
    const reply = await send(BASE_URL, { method, path, query, headers: headers(), body: text });
    // What follows on the answer would go out in the name of whoever comes next.
    checkSender?.();
    return reply;
  } catch (error) {
    const used = await token?.catch(() => null);
    if (used) checkSignIn(error, { method, path }, used).catch(console.warn);
    throw error;
  }
}

function client(bearer: boolean) {
  return {
    get: (path: string, query?: Query) => call('GET', path, query, null, bearer),
    /** Without a word about the body it's an empty record, with `null` there is none. */
    post: (path: string, body: unknown = {}, query?: Query) => call('POST', path, query, body, bearer),
    patch: (path: string, body: unknown, query?: Query) => call('PATCH', path, query, body, bearer),
    delete: (path: string, query?: Query) => call('DELETE', path, query, null, bearer),
  };
}

/** Calls about the user's own data: they carry the stored token. */
export const api = client(true);
/** Calls that anybody may make. */
export const publicApi = client(false);
