import { ApiError, serverText } from '@/api/errors';

/** Until when the car is away, if that is why the server has refused. */
export function takenUntil(error: unknown) {
  const reply = error instanceof ApiError ? (error.reply as { type?: unknown } | undefined) : undefined;
  return reply?.type === 'scheduleError' ? (serverText(reply, ['message']) ?? serverText(reply)) : undefined;
}
