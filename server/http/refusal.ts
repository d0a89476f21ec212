/** Ends a call with an error status; the text goes out in the field of the call's family. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    text: string,
    readonly extra: Record<string, unknown> = {},
  ) {
    super(text);
  }
}

export function refuse(status: number, text: string, extra?: Record<string, unknown>): never {
  throw new Refusal(status, text, extra);
}
