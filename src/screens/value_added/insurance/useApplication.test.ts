import { isSent } from './useApplication';

test.each([
  ['by its picture', { rc: 'a.png' }, true],
  ['not by an older one of the same vehicle', { rc: 'b.png', numberPlate: 'TS08AB1234', date: 9 }, false],
  ['by vehicle and time, where the list names no picture', { numberPlate: 'TS08AB1234', date: 9 }, true],
  ['not by an older time', { numberPlate: 'TS08AB1234', date: 4 }, false],
])('an application for insurance is found again %s', (_, request, found) =>
  expect(isSent('a.png', 'TS08AB1234', 5)(request)).toBe(found),
);
