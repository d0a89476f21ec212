import { getText, removeText, setText } from '@/platform/keyValueStore';
import { serverTime } from '@/utils/clock';

import { ApiError } from './errors';

/** The server has said no. Everything else, a gateway's error included, leaves open whether it has done its part. */
export const isRefusal = (error: unknown) =>
  error instanceof ApiError && error.status !== undefined && error.status >= 400 && error.status < 500;

/** Browsers send a request again whose connection breaks, and are then told that it's done already. */
export const mayBeDone = (error: unknown) => !isRefusal(error) || (error as ApiError).status === 409;

/** Sends what may arrive twice, as saving the same once more changes nothing: again, when the answer gets lost. */
export async function sendAgain<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  try {
    return await request();
  } catch (error) {
    if (isRefusal(error)) throw error;
    return request();
  }
}

interface Attempt {
  /** When it was first tried. */
  since: number;
  look: (since: number) => Promise<unknown>;
}

/** By how much the device's clock may be ahead of a server that doesn't tell its time. */
const CLOCKS_APART = 10 * 60_000;

const HOUR = 60 * 60_000;

/** Nobody knows yet what became of these. */
const undecided = new Map<string, Attempt>();

let sender = () => '';
/** Sets who counts as the sender: what one user has tried says nothing about the next one on the device. */
export const setSender = (who: () => string) => {
  sender = who;
};

/** These outlive the app, but for their looks. Nothing is kept from being sent because they can't be stored. */
async function keptSince(name: string) {
  const since = await getText(name).catch(console.warn);
  return since ? Number(since) : undefined;
}
const keep = (name: string, since: number) => setText(name, String(since)).catch(console.warn);
const forget = (name: string) => removeText(name).catch(console.warn);

/**
 * Sends what mustn't be sent twice. When the answer gets lost, `look` finds out whether the server has done its part: what
 * it gives counts as the answer. As long as that is nothing or false, or nobody can be asked, the attempt stays undecided,
 * and whoever tries again has the server asked before anything is sent. That is always the first try's `look`, since what a
 * later one knows of the state before may hold the first one's work already.
 *
 * `what` is plain data that names what is sent: with the user, it tells whether two attempts are the same, for an hour.
 * With `outlivesApp` they are for a day, also after a restart; then `what` is readable to whoever has the device, and `look`
 * may depend on nothing but `since`: what the server has made from then on may be this attempt's work.
 */
export async function sendOnce<Answer>(
  what: unknown,
  request: () => Promise<Answer>,
  look: (since: number) => Promise<Answer | false | undefined>,
  { outlivesApp = false } = {},
): Promise<Answer> {
  const user = sender();
  const name = `attempt ${JSON.stringify([user, what])}`;
  const decided = async () => {
    undecided.delete(name);
    if (outlivesApp) await forget(name);
  };
  const find = async ({ since, look: lookThen }: Attempt) => {
    const found = await lookThen(since - CLOCKS_APART).catch((failure: unknown) => {
      if (!isRefusal(failure)) throw failure;
    });
    if (found === undefined || found === false) return undefined;
    await decided();
    return found as Answer;
  };

  let earlier = undecided.get(name);
  const kept = !earlier && outlivesApp ? await keptSince(name) : undefined;
  if (kept) earlier = { since: kept, look };
  // Whoever says the same thing much later means it anew, as a note about one more call.
  if (earlier && serverTime() - earlier.since >= (outlivesApp ? 24 * HOUR : HOUR)) earlier = undefined;
  const before = earlier && (await find(earlier));
  if (before !== undefined) return before;

  const attempt: Attempt = earlier ?? { since: serverTime(), look };
  // The app may be gone before there is an answer.
  if (outlivesApp) await keep(name, attempt.since);
  try {
    const answer = await request();
    await decided();
    return answer;
  } catch (error) {
    // Whatever the refusal says, it may be because of the earlier one.
    if (earlier || mayBeDone(error)) {
      undecided.set(name, attempt);
      const found = sender() === user ? await find(attempt) : undefined;
      if (found !== undefined) return found;
    }
    if (isRefusal(error) && !earlier) await decided();
    throw error;
  }
}
