import { ApiError } from './errors';
import { sendOnce } from './lostAnswer';

const noAnswer = new ApiError('no answer');
const gateway = new ApiError('refused', 504);
const refusal = new ApiError('refused', 409);

test.each([
  ['what was sent is done after all', gateway, async () => 'done', 'done'],
  ['the same without any status', noAnswer, async () => 'done', 'done'],
  ['a refusal needs no second look', refusal, async () => 'done', refusal],
  ['it was never done', gateway, async () => undefined, gateway],
  ['a refusal says so too', gateway, () => Promise.reject(refusal), gateway],
  ['nobody can tell', gateway, () => Promise.reject(noAnswer), noAnswer],
])('%s', async (_, failure, look, outcome) => {
  const sent = sendOnce<string>(() => Promise.reject(failure), look);
  expect(await sent.catch((error: unknown) => error)).toBe(outcome);
});
