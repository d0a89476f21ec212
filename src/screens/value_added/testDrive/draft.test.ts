import { emptyDraft, isPlaceKnown, startOf, takenText, timeWarning } from './draft';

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

test('only what lies before the running minute is past', () => {
  const now = new Date(2026, 4, 7, 10, 30, 40);
  const at = (minute: number) => timeWarning({ date: now, time: new Date(2026, 4, 7, 10, minute) }, now);
  expect([at(29), at(30)]).toEqual(['Please Enter a Future Time', '']);
});

test('a taken time is told in the time of the device', () =>
  expect(takenText(new Date(2026, 4, 7, 15, 5).toISOString())).toBe(
    'Test Drive is already scheduled for this car from now to 7/5/2026 3:05 PM',
  ));
