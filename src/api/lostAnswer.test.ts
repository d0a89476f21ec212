import { ApiError } from './errors';
import { sendOnce, setSender } from './lostAnswer';

const lost = new ApiError('no answer');
const gateway = new ApiError('bad gateway', 504);
const refusal = new ApiError('no', 400);
const doneAlready = new ApiError('there is one already', 409);

type Outcome = 'done' | 'nothing' | ApiError;
interface Press {
  by?: string;
  /** By how many hours it comes after the one before. */
  later?: number;
  /** What becomes of the request; left out where none may be sent. */
  sent?: Outcome;
  /** What the look of the first press finds, each time. */
  found?: Outcome[];
  ends: Outcome;
}

const cases: [string, ...Press[]][] = [
  ['an answer needs no look', { sent: 'done', ends: 'done' }],
  ['a refusal neither', { sent: refusal, ends: refusal }],
  ['a browser has sent it twice', { sent: doneAlready, found: ['done'], ends: 'done' }],
  [
    'there was one before',
    { sent: doneAlready, found: ['nothing'], ends: doneAlready },
    { sent: 'done', ends: 'done' },
  ],
  ['a gateway gave up, but it was done', { sent: gateway, found: ['done'], ends: 'done' }],
  ['a look that is refused finds nothing', { sent: lost, found: [refusal], ends: lost }],
  [
    'nobody could look: the next press does, and sends nothing',
    { sent: gateway, found: [lost], ends: lost },
    { found: [lost], ends: lost },
    { found: ['done'], ends: 'done' },
    { sent: 'done', ends: 'done' },
  ],
  [
    'the server shows it late',
    { sent: lost, found: ['nothing'], ends: lost },
    { found: ['done'], ends: 'done' },
  ],
  [
    'it never arrived',
    { sent: lost, found: ['nothing'], ends: lost },
    { sent: 'done', found: ['nothing'], ends: 'done' },
    { sent: refusal, ends: refusal },
  ],
  [
    'the second try is refused because of the first',
    { sent: lost, found: ['nothing'], ends: lost },
    { sent: refusal, found: ['nothing', 'done'], ends: 'done' },
  ],
  [
    'the same on another day is meant anew',
    { sent: lost, found: [lost], ends: lost },
    { later: 24, sent: 'done', ends: 'done' },
    { sent: 'done', ends: 'done' },
  ],
  [
    'what one user has tried is no matter of the next',
    { sent: lost, found: [lost], ends: lost },
    { by: 'other', sent: 'done', ends: 'done' },
    { found: ['done'], ends: 'done' },
  ],
];

test.each(cases)('%s', async (name, ...presses) => {
  const give = (outcome: Outcome | undefined) =>
    outcome instanceof ApiError ? Promise.reject(outcome) : Promise.resolve(outcome);
  let found: Outcome[] = [];
  const firstLook = async () => {
    const outcome = await give(found.shift());
    return outcome === 'nothing' ? undefined : outcome;
  };
  const laterLook = () => Promise.reject(new Error('It knows too much'));

  let now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  for (const [index, { by = 'somebody', later = 0, sent, found: finds = [], ends }] of presses.entries()) {
    setSender(() => by);
    now += later * 60 * 60_000;
    found = [...finds];
    const request = jest.fn(() => give(sent));
    const press = sendOnce({ name }, request, index === 0 ? firstLook : laterLook);
    expect(await press.catch((error: unknown) => error)).toBe(ends);
    expect(request).toHaveBeenCalledTimes(sent ? 1 : 0);
    expect(found).toEqual([]);
  }
  jest.restoreAllMocks();
});

test('a kept attempt is still known when the app was closed before there was an answer', async () => {
  const send = jest.fn(() => new Promise<string>(() => {}));
  const look = jest.fn(async (since: number) => (since >= begun ? 'done' : undefined));
  const begun = Date.now() - 10 * 60_000;
  void sendOnce('car', send, look, { outlivesApp: true });
  await new Promise(setImmediate);
  expect(send).toHaveBeenCalledTimes(1);

  expect(await sendOnce('car', send, look, { outlivesApp: true })).toBe('done');
  expect(send).toHaveBeenCalledTimes(1);
  send.mockResolvedValue('another');
  expect(await sendOnce('car', send, look, { outlivesApp: true })).toBe('another');
  expect(look).toHaveBeenCalledTimes(1);

  send.mockRejectedValueOnce(lost);
  look.mockRejectedValueOnce(lost);
  await expect(sendOnce('car', send, look, { outlivesApp: true })).rejects.toThrow();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 24 * 60 * 60_000);
  expect(await sendOnce('car', send, look, { outlivesApp: true })).toBe('another');
  jest.restoreAllMocks();
});
