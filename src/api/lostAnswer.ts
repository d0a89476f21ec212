import { ApiError } from './errors';

/** The server has said no. Everything else, a gateway's error included, leaves open whether it has done its part. */
export const isRefusal = (error: unknown) =>
  error instanceof ApiError && error.status !== undefined && error.status >= 400 && error.status < 500;

/**
 * Sends what mustn't be sent twice. When the answer gets lost, `look` finds out whether the server has done its part: what
 * it gives counts as the answer; nothing, or a refusal, means that the request has failed.
 */
export async function sendOnce<Answer>(
  request: () => Promise<Answer>,
  look: () => Promise<Answer | undefined>,
): Promise<Answer> {
  try {
    return await request();
  } catch (error) {
    if (isRefusal(error)) throw error;
    const found = await look().catch((failure: unknown) => {
      if (!isRefusal(failure)) throw failure;
    });
    if (found === undefined) throw error;
    return found;
  }
}
