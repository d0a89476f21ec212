import { requestBody } from './sendRequest';

test.each([
  ['car', '17:30'],
  ['service', '5:30 PM'],
] as const)('a visit to a %s is asked for at %s', (listing, scheduleTime) => {
  const time = new Date(2026, 8, 5, 17, 30);
  const body = { type: 'schedule', scheduleDate: '5/9/2026', scheduleTime };
  expect(requestBody({ date: time, time }, listing)).toEqual(body);
});
