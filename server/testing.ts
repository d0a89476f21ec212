/*
 * Hands each request straight to a server object's `fetch`, so a test reads the answer without a
 * network connection. `signIn` builds on `call`, which builds on `respond`; the token it returns
 * goes into the `token` option of later calls.
 */
import type { createServer } from './index';
import { PASSWORD } from './seeds/accounts';
import { email } from './seeds/ids';

interface Options {
  body?: object;
  token?: string;
}

export const ADDRESS = 'http://localhost:4001';

/** Short ways to call a server in process, for tests. */
export function callerOf(server: ReturnType<typeof createServer>) {
  // Without a token the request has no Authorization header at all, which is how a test calls as a
  // guest.
  const respond = (method: string, path: string, { body, token }: Options = {}) =>
    server.fetch(
      new Request(`${ADDRESS}/api/${path}`, {
        method,
        headers: token ? { Authorization: `Bearer ${token}` } : {},
        body: body && JSON.stringify(body),
      }),
    );

  // The status is lost here, and an answer that isn't JSON rejects; use `respond` to check either.
  const call = async (method: string, path: string, options?: Options) =>
    (await respond(method, path, options)).json();

  /** Gives the token of a demo account. */
  const signIn = async (account: string): Promise<string> => {
    const body = { type: 'auth', email: email(account), password: PASSWORD };
    return (await call('POST', 'auth/login', { body })).token;
  };

  /** Uses one of the testers' controls. */
  const control = (name: string, body: object) =>
    server.fetch(new Request(`${ADDRESS}/_standin/${name}`, { method: 'POST', body: JSON.stringify(body) }));

  return { respond, call, signIn, control };
}
