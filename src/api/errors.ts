/** The one kind of failure that a call ends with: no answer (no status), a refusal, or an answer of no use. */
export class ApiError extends Error {
  constructor(
    message: string,
    readonly status?: number,
    readonly reply?: unknown,
  ) {
    super(message);
    this.name = 'ApiError';
  }
}

/** What was asked for doesn't exist, or no longer: asking again brings nothing. */
export const isGone = (error: unknown): error is ApiError =>
  error instanceof ApiError && error.status === 404;

export const SOMETHING_WENT_WRONG = 'Something went wrong';

const errorFields = ['Error', 'error', 'message', 'Message'] as const;
/** Each family of calls names its error text differently. */
type ErrorField = (typeof errorFields)[number];

export function serverText(reply: unknown, fields: readonly ErrorField[] = errorFields): string | undefined {
  const record = (typeof reply === 'object' && reply !== null ? reply : {}) as Record<string, unknown>;
  const texts = fields.map((field) => record[field]);
  return texts.find((text): text is string => typeof text === 'string' && text !== '');
}

/** What the user is told: the server's own text where it sent one. */
export const errorText = (error: unknown, field: ErrorField, fallback = SOMETHING_WENT_WRONG) =>
  serverText(error instanceof ApiError ? error.reply : undefined, [field]) ?? fallback;

/** For what a caller can't do without: an answer that lacks it is a failed one. */
export function required<T>(value: T | null | undefined): T {
  if (value === undefined || value === null) throw new ApiError('The answer lacks an expected field');
  return value;
}

/** For answers that are nothing but an id, or a file in base64. */
export function requiredText(reply: unknown): string {
  if (typeof reply !== 'string' || reply === '') throw new ApiError('The answer is no text');
  return reply;
}
