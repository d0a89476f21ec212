import { render, screen } from '@testing-library/react-native';

import { Colors } from '@/theme';

import { SaleTimer } from './SaleTimer';

const NOW = Date.UTC(2026, 0, 1);
const after = (days: number, hours = 0, minutes = 0, seconds = 0) =>
  NOW + (((days * 24 + hours) * 60 + minutes) * 60 + seconds) * 1000;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const { green, lightRed: red } = Colors;
const labels: [string, string] = ['Starts In', 'Ends In '];

test.each([
  ['counts to the opening first', after(2, 3), after(4), ['Starts In', '2 Days'], green],
  [
    'is green before the opening, even in the last hour',
    after(0, 0, 4, 3),
    after(4),
    ['Starts In', ' 4m: 3s'],
    green,
  ],
  ['then counts to the end', after(-1), after(0, 5, 4, 3), ['Ends In ', '05:04:03'], green],
  ['is red in the last hour', undefined, after(0, 0, 4, 3), ['Ends In ', ' 4m: 3s'], red],
  ['says so after the end', after(-2), after(-1), ['Expired'], red],
  ['stays empty without an end', undefined, undefined, ['Ends In ', ''], green],
])('a sale timer %s', (_, opens, closes, texts, backgroundColor) => {
  render(<SaleTimer opens={opens} closes={closes} labels={labels} />);
  expect(screen.getAllByText(/^/).map(({ props }) => props.children)).toEqual(texts);
  expect(screen.root).toHaveStyle({ backgroundColor });
});
