import { getText, getTextNames, removeText, setText } from '@/platform/keyValueStore';
import { serverTime } from '@/utils/clock';

import { ApiError } from './errors';
import { moment, number } from './fields';

/** The server has said no. Everything else, a gateway's error included, leaves open whether it has done its part. */
export const isRefusal = (error: unknown) =>
  error instanceof ApiError && error.status !== undefined && error.status >= 400 && error.status < 500;

let sender = () => '';
/** Sets who counts as the sender: what one user has tried says nothing about the next one on the device. */
export const setSender = (who: () => string) => {
  sender = who;
};

/**
 * For whatever waits for something else than `api` before it sends: what this gives fails once the user has gone. A request
 * carries the sign-in of whoever is there when it leaves.
 */
export function holdSender() {
  const user = sender();
  return () => {
    if (user && sender() !== user) throw new ApiError('The user has signed out');
  };
}

/** Sends what may arrive twice, as saving the same once more changes nothing: again, when the answer gets lost. */
export async function sendAgain<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  const checkSender = holdSender();
  try {
    return await request();
  } catch (error) {
    if (isRefusal(error)) throw error;
    checkSender();
    return request();
  }
}

/**
 * Sends what the server itself takes only once, from a page that shows how it stands. After each failure `look` reads that
 * anew, and says whether it's done: the answer may have got lost, or somebody been faster. Gives nothing where only the
 * answer got lost.
 */
export async function sendAndLook<Answer>(
  request: () => Promise<Answer>,
  look: () => Promise<boolean | undefined>,
): Promise<Answer | undefined> {
  const checkSender = holdSender();
  try {
    return await request();
  } catch (error) {
    checkSender();
    const isDone = await look().catch(console.warn);
    if (isRefusal(error) || !isDone) throw error;
  }
}

/** What is known of a try whose end isn't: nothing that was typed, as it may be secret. */
export interface Attempt<Before> {
  /** When it was first tried, or up to `CLOCKS_APART` before. */
  since: number;
  /** Missing where it couldn't be read, which keeps nothing from being sent. */
  before?: Before;
}

interface Memory<Before> {
  /** Says before the first try what its work will be told by, as plain data. Later, that may be there already. */
  before?: () => Before | undefined | Promise<Before>;
  /** The try stays known after a restart, readable to whoever has the device. */
  outlivesApp?: boolean;
}

/** By how much the device's clock may be ahead of a server that doesn't tell its time. */
const CLOCKS_APART = 10 * 60_000;

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;

/** Nobody knows yet what became of these. */
const undecided = new Map<string, Attempt<unknown>>();
/** Whoever has sent these waits for the answer. */
const running = new Set<string>();

const PREFIX = 'undecided ';
const nameOf = (user: string, what: unknown) => PREFIX + JSON.stringify([user, what]);

/** Nothing is kept from being sent because it can't be stored. */
async function readKept(name: string) {
  const text = await getText(name).catch(console.warn);
  return text ? (JSON.parse(text) as Attempt<unknown>) : undefined;
}
const keep = (name: string, attempt: Attempt<unknown>) =>
  setText(name, JSON.stringify(attempt)).catch(console.warn);

async function forget(name: string, isKept: boolean) {
  undecided.delete(name);
  if (isKept) await removeText(name).catch(console.warn);
}

/**
 * Sends what mustn't be sent twice. The server's no is a no. When the answer gets lost, `look` finds out whether the server
 * has done its part: what it gives counts as the answer. As long as that is nothing or false, or nobody can be asked, the
 * attempt stays undecided, and whoever tries again has the server asked before anything is sent. `look` gets what was known
 * before the first try: whatever else it knows of the state before may hold the first one's work already.
 *
 * `what` is plain data that names all that is sent, but for secrets: with the user, it tells whether two attempts are the
 * same, for about an hour, or a day if they outlive the app.
 */
export async function sendOnce<Answer, Before = undefined>(
  what: unknown,
  request: (first: Attempt<Before>) => Promise<Answer>,
  look: (first: Attempt<Before>) => Promise<Answer | false | undefined>,
  { before, outlivesApp = false }: Memory<Before> = {},
): Promise<Answer> {
  const name = nameOf(sender(), what);
  const checkSender = holdSender();
  const find = async (attempt: Attempt<unknown>) => {
    checkSender();
    const found = await look(attempt as Attempt<Before>).catch((failure: unknown) => {
      if (!isRefusal(failure)) throw failure;
    });
    if (found === undefined || found === false) return undefined;
    await forget(name, outlivesApp);
    return found;
  };

  let earlier = undecided.get(name) ?? (outlivesApp ? await readKept(name) : undefined);
  // Whoever says the same thing much later means it anew, as a note about one more call.
  if (earlier && serverTime() - earlier.since >= (outlivesApp ? DAY : HOUR)) earlier = undefined;
  const done = earlier && (await find(earlier));
  if (done !== undefined) return done;

  const attempt = earlier ?? {
    since: serverTime() - CLOCKS_APART,
    before: await Promise.resolve().then(before).catch(console.warn),
  };
  checkSender();
  // The app may be gone before there is an answer.
  if (outlivesApp) await keep(name, attempt);
  running.add(name);
  try {
    const answer = await request(attempt as Attempt<Before>);
    await forget(name, outlivesApp);
    return answer;
  } catch (error) {
    // A refusal may be because of the earlier one.
    if (earlier || !isRefusal(error)) {
      undecided.set(name, attempt);
      const found = await find(attempt).catch(console.warn);
      if (found !== undefined) return found;
    } else await forget(name, outlivesApp);
    throw error;
  } finally {
    running.delete(name);
  }
}

/**
 * Looks what came of the user's undecided tries that outlive the app, and gives what it finds. `look` gets what was sent and
 * what was known before.
 */
export async function findKept<Answer, What, Before>(
  look: (what: What, first: Attempt<Before>) => Promise<Answer | undefined>,
): Promise<Answer[]> {
  const user = sender();
  const found: Answer[] = [];
  for (const name of await getTextNames()) {
    const [owner, what] = name.startsWith(PREFIX) ? JSON.parse(name.slice(PREFIX.length)) : [];
    const attempt = owner === user && !running.has(name) ? await readKept(name) : undefined;
    if (!attempt) continue;
    const answer = await look(what, attempt as Attempt<Before>).catch(() => undefined);
    if (answer !== undefined || serverTime() - attempt.since >= DAY) await forget(name, true);
    if (answer !== undefined) found.push(answer);
  }
  return found;
}

/** As `toISOString` writes it. Of other texts, many would be read as some time: "Plot 4" as April. */
const ISO_TIME = /^\d{4}-\d\d-\d\dT[\d:.]+Z$/;

/**
 * For a look: whether a record has all that `sent` names. A figure may have become a text, a time another form, nothing
 * null.
 */
export function holds(record: unknown, sent: unknown): boolean {
  if (sent === false) return !record;
  if (typeof sent === 'string' && ISO_TIME.test(sent)) return moment(record) === Date.parse(sent);
  if (typeof sent === 'number') return number(record) === sent || moment(record) === sent;
  if (typeof sent !== 'object' || sent === null) return String(record ?? '') === String(sent ?? '');
  if (record === null) return Object.keys(sent).length === 0;
  if (typeof record !== 'object') return false;
  const isWhole = !Array.isArray(sent) || (Array.isArray(record) && record.length === sent.length);
  return (
    isWhole &&
    Object.entries(sent).every(([name, value]) => holds((record as Record<string, unknown>)[name], value))
  );
}
