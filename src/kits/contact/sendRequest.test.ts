import { requestBody } from './sendRequest';

const time = new Date(2026, 8, 5, 17, 30);
const visit = { date: time, time };
const day = { scheduleDate: '5/9/2026' };

test.each([
  ['car', { type: 'schedule', ...day, scheduleTime: '17:30' }],
  ['service', { type: 'schedule', ...day, scheduleTime: '5:30 PM' }],
  [
    'preview',
    { type: 'schedule', ...day, scheduleTime: '17:30', text: '', message: 'Any dents?', userType: 'Buyer' },
  ],
] as const)('a visit asked for on the page of a %s', (page, body) =>
  expect(requestBody({ text: 'Any dents?', visit }, page)).toEqual(body),
);

test.each([
  ['car', { text: 'Any dents?' }],
  ['preview', { text: '', message: 'Any dents?' }],
] as const)('a question asked on the page of a %s', (page, question) =>
  expect(requestBody({ text: 'Any dents?' }, page)).toEqual({ type: 'message', ...question }),
);
