import { ApiError } from '@/api/errors';

import { emptyDraft, isPlaceKnown, startOf, takenText, warnings } from './draft';

const address = { data: {} as never, text: 'Here' };
const home = { ...emptyDraft, address, houseNo: '4', area: 'Hill' };

test.each([
  ['at home, all given', home, true],
  ['at home, the address not found', { ...home, address: { data: null, text: 'Here' } }, false],
  ['at home, without a house', { ...home, houseNo: '' }, false],
  ['at the car, whatever was typed before', { ...emptyDraft, place: 'Carlocation' as const }, true],
])('%s', (_, draft, known) => expect(isPlaceKnown(draft)).toBe(known));

test.each([
  ['agreed', {}, { scheduledDate: '5/12/2026', scheduledTime: '14:30' }, new Date(2026, 11, 5, 14, 30)],
  [
    'chosen',
    { date: new Date(2026, 11, 5, 23, 59), time: new Date(2020, 0, 1, 9, 5, 7) },
    {},
    new Date(2026, 11, 5, 9, 5, 7),
  ],
  ['unreadable', {}, { scheduledDate: 'soon', scheduledTime: '14:30' }, undefined],
  ['without a time', { date: new Date() }, {}, undefined],
])('a drive whose time is %s', (_, picked, agreed, start) =>
  expect(startOf(picked, agreed)).toBe(start?.getTime()),
);

test.each([
  [7, 29, { time: 'Please Enter a Future Time' }],
  [7, 30, {}],
  [6, 45, { date: 'Please Enter a Future Date' }],
])('at 10:30 on the 7th, the %ith at 10:%i is warned of where it is wrong', (day, minute, said) => {
  const picked = { date: new Date(2026, 4, day), time: new Date(2026, 4, 7, 10, minute) };
  expect(warnings(picked, new Date(2026, 4, 7, 10, 30, 40))).toEqual(said);
});

const TAKEN = 'Test Drive is already scheduled for this car';
test.each([
  [new Date(2026, 4, 7, 15, 5).toISOString(), `${TAKEN} from now to 7/5/2026 3:05 PM`],
  ['Taken until 5:30 PM', TAKEN],
  [undefined, TAKEN],
])('a car that is taken until %s', (message, text) =>
  expect(takenText(new ApiError('refused', 409, { type: 'scheduleError', message }))).toBe(text),
);

test('another refusal says nothing of the time', () =>
  expect(takenText(new ApiError('refused', 400, { message: '2026-05-07' }))).toBeUndefined());
