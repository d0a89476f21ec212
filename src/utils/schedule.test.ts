import { isOver, readSchedule, scheduledClock, writeSchedule } from './schedule';

const day = new Date(2024, 8, 5);

test('what is written is read back', () => {
  const evening = new Date(2024, 8, 5, 17, 5);
  expect(writeSchedule(day, evening)).toEqual({ date: '5/9/2024', time: '17:05' });
  expect(writeSchedule(day, evening, 'DD/MM/YYYY')).toEqual({ date: '05/09/2024', time: '17:05' });
  expect(readSchedule(writeSchedule(day, evening))).toEqual(evening);
  expect(readSchedule(writeSchedule(day, evening, 'DD/MM/YYYY'))).toEqual(evening);
});

test.each([
  ['9:30', 9, '9:30 AM'],
  ['00:30', 0, '12:30 AM'],
  ['12:30', 12, '12:30 PM'],
  ['05:30 PM', 17, '5:30 PM'],
  ['5:30pm', 17, '5:30 PM'],
  ['12:30 am', 0, '12:30 AM'],
])('the time "%s" is %i hours and a half', (time, hours, shown) => {
  expect(readSchedule({ date: '5/9/2024', time })).toEqual(new Date(2024, 8, 5, hours, 30));
  expect(scheduledClock(time)).toBe(shown);
});

test('an absent day is today, an absent time midnight, and what is neither names no moment', () => {
  expect(readSchedule({ date: '5/9/2024' })).toEqual(day);
  expect(readSchedule({ time: '10:00' })?.toDateString()).toBe(new Date().toDateString());
  expect(readSchedule({ date: 'soon', time: '10:00' })).toBeUndefined();
  expect(readSchedule({ date: '5/9/2024', time: '' })).toBeUndefined();
  expect(scheduledClock('noon')).toBe('noon');
});

test('an appointment is over once its minute has begun', () => {
  const schedule = { date: '5/9/2024', time: '17:30' };
  expect(isOver(schedule, new Date(2024, 8, 5, 17, 29))).toBe(false);
  expect(isOver(schedule, new Date(2024, 8, 5, 17, 30, 1))).toBe(true);
  expect(isOver({ date: '', time: '' })).toBe(false);
});
