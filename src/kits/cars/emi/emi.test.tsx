import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ComponentProps } from 'react';
import { Provider } from 'react-redux';

import type { SheetHandle } from '@/components/overlays/Sheet';
import { store } from '@/store';

import { EMI } from './EMI';
import { formatCurrencyFull, loanCosts } from './loan';

jest.useFakeTimers();

test.each([
  { amount: 400000, rate: 12, counted: 12, months: 72 },
  { amount: 400000, rate: 12.4, counted: 12, months: 72 },
  { amount: 400000, rate: 12.5, counted: 13, months: 72 },
  { amount: 50000, rate: 5, counted: 5, months: 36 },
  { amount: 100000, rate: 12, counted: 12, months: 1 },
])('$amount at $rate % is paid back after $months months', ({ counted, ...loan }) => {
  const { instalment, interest } = loanCosts(loan);
  let debt = loan.amount;
  let charged = 0;
  for (let month = 0; month < loan.months; month++) {
    charged += (debt * counted) / 1200;
    debt += (debt * counted) / 1200 - instalment;
  }
  expect(debt).toBeCloseTo(0, 4);
  expect(interest).toBeCloseTo(charged, 4);
});

test('the breakup groups digits in threes and leaves out nothings', () => {
  expect([1234567.4, 999.5, 0].map(formatCurrencyFull)).toEqual(['1,234,567', '1,000', '']);
});

const raise = (name: string) =>
  fireEvent(screen.getByLabelText(name), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });

const sheetRef = createRef<SheetHandle>();
const sheet = (data: ComponentProps<typeof EMI>['data']) => (
  <Provider store={store}>
    <EMI sheetRef={sheetRef} data={data} type="detail" showBarChart={false} setShowBarChart={() => {}} />
  </Provider>
);
const open = () =>
  act(() => {
    sheetRef.current?.present();
    jest.runAllTimers();
  });

test("the sheet keeps the user's values until the passed ones change", async () => {
  render(sheet({ loanAmount: 500000, years: 60, interest: 12 }));
  open();
  raise('Loan Duration');
  screen.getByText('61 months');

  screen.rerender(sheet({ loanAmount: 500000, years: 60, interest: 12 }));
  screen.getByText('61 months');

  screen.rerender(sheet({ loanAmount: 520000, years: 60, interest: 12 }));
  screen.getByText('60 months');
  screen.getByText('₹520000');

  screen.rerender(sheet({ loanAmount: undefined, years: 60, interest: 12 }));
  screen.getByText('₹520000');
  await screen.findByText('Please enter valid numeric values');
});

test('a car without a price has no instalment until the user chooses an amount', () => {
  render(sheet({ loanAmount: undefined, years: 72, interest: 12 }));
  open();
  expect(screen.queryByText(/month$/)).toBeNull();
  raise('Loan Amount');
  screen.getByText('₹7,840/month');
});
