import { ApiError } from './errors';
import { findKept, holds, sendAgain, sendAndLook, sendOnce, setSender, type Attempt } from './lostAnswer';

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
  /** What a look finds, each time: by what the first press knew. */
  found?: Outcome[];
  ends: Outcome;
}

const cases: [string, ...Press[]][] = [
  ['an answer needs no look', { sent: 'done', ends: 'done' }],
  [
    'a refusal neither, whatever it says',
    { sent: refusal, ends: refusal },
    { sent: doneAlready, ends: doneAlready },
  ],
  ['a gateway gave up, but it was done', { sent: gateway, found: ['done'], ends: 'done' }],
  ['a look that is refused finds nothing', { sent: lost, found: [refusal], ends: lost }],
  [
    'nobody could look: the next press does, and sends nothing',
    { sent: gateway, found: [lost], ends: gateway },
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
    'the second try is refused, and nobody can tell more',
    { sent: lost, found: ['nothing'], ends: lost },
    { sent: refusal, found: ['nothing', lost], ends: refusal },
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
  const look = async ({ before }: { before?: number }) => {
    expect(before).toBe(0);
    const outcome = await give(found.shift());
    return outcome === 'nothing' ? undefined : outcome;
  };

  let now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  for (const [index, { by = 'somebody', later = 0, sent, found: finds = [], ends }] of presses.entries()) {
    setSender(() => by);
    now += later * 60 * 60_000;
    found = [...finds];
    const request = jest.fn(() => give(sent));
    const press = sendOnce({ name }, request, look, { before: () => index });
    expect(await press.catch((error: unknown) => error)).toBe(ends);
    expect(request).toHaveBeenCalledTimes(sent ? 1 : 0);
    expect(found).toEqual([]);
  }
  jest.restoreAllMocks();
});

test('a kept attempt is known after a restart, by what was there before it, for a day', async () => {
  const server = ['old'];
  const before = () => [...server];
  const find = async (known: string[] = []) => server.find((order) => !known.includes(order));
  const look = jest.fn(({ before }: { before?: string[] }) => find(before));
  const send = jest.fn(async () => server.at(-1)!);
  const press = (name: string) => sendOnce(name, send, look, { before, outlivesApp: true });
  const lookAgain = () => findKept((_, first: Attempt<string[]>) => look(first));

  // The app is closed before there is an answer.
  send.mockImplementationOnce(() => new Promise(() => {}));
  void press('car');
  await new Promise(setImmediate);
  server.push('new');
  // In this run somebody still waits for it.
  expect(await lookAgain()).toEqual([]);
  expect(await press('car')).toBe('new');
  expect(send).toHaveBeenCalledTimes(1);

  const fail = async () => {
    send.mockRejectedValueOnce(lost);
    look.mockRejectedValueOnce(lost);
    await expect(press('bike')).rejects.toThrow();
  };
  await fail();
  expect(await lookAgain()).toEqual([]);
  server.push('newer');
  setSender(() => 'other');
  expect(await lookAgain()).toEqual([]);
  setSender(() => 'somebody');
  expect(await lookAgain()).toEqual(['newer']);
  expect(await lookAgain()).toEqual([]);

  await fail();
  server.push('newest');
  look.mockClear();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 24 * 60 * 60_000);
  await press('bike');
  expect(look).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});

test('what one user has begun isn’t sent in the name of the next', async () => {
  const request = jest.fn(() => Promise.reject(lost));
  const leave = async () => setSender(() => 'other');
  const begin = (send: () => Promise<unknown>) => {
    setSender(() => 'somebody');
    return expect(send()).rejects.toThrow('signed out');
  };
  await begin(() => sendOnce('late', request, async () => undefined, { before: leave }));
  expect(request).not.toHaveBeenCalled();
  await begin(() => sendAgain(() => leave().then(request)));
  expect(request).toHaveBeenCalledTimes(1);
  const look = jest.fn();
  await begin(() => sendAndLook(() => leave().then(request), look));
  expect(look).not.toHaveBeenCalled();
});

test.each([
  [Date.UTC(2027, 2, 1), '2027-03-01T00:00:00.000Z', true],
  ['2027-03-01T05:30:00+05:30', '2027-03-01T00:00:00.000Z', true],
  ['', '2027-03-01T00:00:00.000Z', false],
  ['Plot 4', 'Hall 4', false],
  ['9000000001', '09000000001', false],
])('a record that says %j holds %j or not', (record, sent, held) => {
  expect(holds({ record }, { record: sent })).toBe(held);
});
