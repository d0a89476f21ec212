import { dateErrors, toFilter } from './listFilter';

const [morning, evening] = [new Date(2026, 4, 7, 8), new Date(2026, 4, 7, 20)];
const dayBefore = new Date(2026, 4, 6, 23);
const required = 'Required Field';

test.each([
  ['no day', {}, '', ''],
  ['only the first', { from: morning }, '', required],
  ['only the last', { to: morning }, required, ''],
  ['one day, picked the other way round', { from: evening, to: morning }, '', ''],
  ['the last before the first', { from: morning, to: dayBefore }, '', 'Date Cannot be more than To Date'],
])('%s', (_, fields, from, to) => expect(dateErrors(fields)).toEqual({ from, to }));

test('both days count whole', () => {
  expect(toFilter({ from: evening, to: morning, status: 'red' })).toEqual({
    fromDate: new Date(2026, 4, 7).getTime(),
    toDate: new Date(2026, 4, 8).getTime() - 1,
    status: 'red',
  });
});
