const HEADER = 'X-Broken-Connection';

/** An answer that never arrives; whoever carries answers to the client breaks off instead. */
export const brokenConnection = () => new Response(null, { headers: { [HEADER]: 'true' } });

export const isBroken = (answer: Response) => answer.headers.has(HEADER);
