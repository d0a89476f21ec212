import { meetingState } from './meeting';

test.each([
  ['nothing proposed', undefined, false, undefined],
  ['proposed by the buyer', { date: '5/3/2026', time: '10:00' }, false, 'asked'],
  ['agreed and ahead', { date: '5/3/2026', time: '10:00' }, true, 'agreed'],
  ['agreed without a date', undefined, true, 'agreed'],
  ['agreed and over', { date: '4/3/2026', time: '9:59' }, true, 'over'],
])('%s', (_, buyerSchedule, isDateConfirmed, state) =>
  expect(meetingState({ isDateConfirmed, buyerSchedule }, new Date(2026, 2, 4, 10))).toBe(state),
);
