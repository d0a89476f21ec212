import { ApiError } from '@/api/errors';

import { takenUntil } from './takenUntil';

test.each([
  [{ type: 'scheduleError', Error: 'Refused', message: 'Taken until 5:30 PM' }, 'Taken until 5:30 PM'],
  [{ type: 'scheduleError', Error: 'Taken' }, 'Taken'],
  [{ message: 'Please sign in' }, undefined],
])('a test drive is refused with %j', (reply, text) => {
  expect(takenUntil(new ApiError('refused', 400, reply))).toBe(text);
});
