import { counts } from './counts';

test.each([
  '{ "0-30": 4, "31-60": "3", "61-90": 2, "90": 1 }',
  '{ "0-30": 4, "31-60": 3, "61-90": 2, "above 90": 1 }',
  '{ "new": 4, "over 30": 3, "over 60": 2, "old": 1 }',
])('cars by their age: %s', (chartData) => {
  expect(counts({ chartData: JSON.parse(chartData) })?.chartData).toEqual([4, 3, 2, 1]);
});
