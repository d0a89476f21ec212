/*
 * Binds groups of REST handlers to a Hono app, so that a handler takes a finished call and returns
 * plain data. Each request is read into a call, put through the check of its route table and
 * handed to the handler; what comes back is written in the dialect that applies. Reading, check
 * and handler share one try block, so a refusal thrown in any of them becomes a status with its
 * text in the group's error field. Other errors are logged and answered with 500.
 */
import type { Context, Hono } from 'hono';

import type { User } from '../records';
import type { World } from '../world';
import { isRead, writer } from './dialect';
import { Fields } from './fields';
import { fromJson } from './json';
import { Refusal, refuse } from './refusal';

export interface Call {
  world: World;
  token: string;
  /** Whose token came along, if any. */
  user?: User;
  query: Fields;
  body: Fields;
  /** The address by which this client reaches the server. */
  origin: string;
}
export type SignedCall = Call & { user: User };

type Answer<C> = (call: C) => unknown;
export type Routes<C> = Record<
  'get' | 'post' | 'patch' | 'delete',
  (path: string, answer: Answer<C>) => void
>;
type Family = (app: Hono, world: World) => void;

const API = '/api/';

/**
 * Calls of the REST API that name the text of a refusal by the same field. What a call returns is the reply's body;
 * `anyone` may know the user too, `signedIn` turns everybody else away.
 */
export function family(
  errorField: 'Error' | 'error' | 'message' | 'Message',
  define: (anyone: Routes<Call>, signedIn: Routes<SignedCall>) => void,
  base = API,
): Family {
  return (app, world) => {
    const routes = <C extends Call>(check: (call: Call) => C): Routes<C> => {
      const add = (method: string) => (path: string, answer: Answer<C>) => {
        app.on(method, base + path, async (context) => {
          // A group with a base of its own stays in the usual dialect, whatever the world is set
          // to.
          const dialect = base === API ? world.dialect : 'usual';
          const write = writer(dialect, new URL(context.req.url).origin);
          try {
            const call = await readCall(context, world);
            const reply = await answer(check(call));
            // A finished Response, such as a file, skips the writer, so neither dialect nor media
            // addresses are applied to it.
            return reply instanceof Response
              ? reply
              : write(isRead(dialect, `${method} ${path}`, call.body) ? reply : undefined);
          } catch (error) {
            const { status, message, extra } = error instanceof Refusal ? error : unexpected(error);
            return write({ ...extra, [errorField]: message }, status);
          }
        });
      };
      return { get: add('GET'), post: add('POST'), patch: add('PATCH'), delete: add('DELETE') };
    };
    define(
      routes((call) => call),
      routes((call) => ({ ...call, user: call.user ?? refuse(401, 'Please sign in') })),
    );
  };
}

async function readCall(context: Context, world: World): Promise<Call> {
  const { origin } = new URL(context.req.url);
  // GET calls come with an empty text; it skips the JSON parser, which would throw on it, and
  // gives empty fields.
  const text = await context.req.text();
  const token = tokenIn(context.req.header('authorization'));
  return {
    world,
    token,
    user: userOf(world, token),
    query: new Fields(context.req.query()),
    body: new Fields(text && readJson(text, origin)),
    origin,
  };
}

function readJson(text: string, origin: string) {
  try {
    return fromJson(text, origin);
  } catch {
    // Turned into a refusal here, since a bare parser error would be answered with 500.
    return refuse(400, 'The request is no JSON');
  }
}

export const tokenIn = (authorization = '') => authorization.replace('Bearer ', '');

export function userOf(world: World, token: string): User | undefined {
  const userId = world.sessions.get(token);
  return world.users.find((user) => user.userId === userId);
}

function unexpected(error: unknown) {
  console.error(error);
  return new Refusal(500, 'Something went wrong');
}
