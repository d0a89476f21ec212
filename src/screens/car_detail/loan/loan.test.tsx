import { screen, waitFor } from '@testing-library/react-native';

import type { CarListing } from '@/api/records';
import { pickFromLibrary } from '@/platform/mediaPicker';
import { store } from '@/store';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { LoanDialog } from './LoanDialog';
import { loanError } from './loanRules';

jest.mock('@/platform/mediaPicker', () => ({ pickFromLibrary: jest.fn(), takeWithCamera: jest.fn() }));

const { network, answer } = useLocalServer();

const sale: CarListing = { carId: carId(4), price: { buy_now_price: '700000' } };
const auction: CarListing = { carId: carId(11), bidsEnabled: true, highestBid: { amount: 600000 } };

test.each<[string, CarListing, number | string | undefined, string]>([
  ['700000', sale, undefined, ''],
  ['700001', sale, undefined, 'Amount should not be more than car price'],
  ['700001', sale, 500000, 'Amount should not be more than your credit limit'],
  ['1', sale, '0', 'Amount should not be more than your credit limit'],
  ['1', sale, 0, ''],
  ['600001', auction, 900000, 'Amount should not be more than car price'],
  ['600001', { ...auction, highestBid: undefined }, 900000, ''],
  ['', sale, '0', ''],
])('a loan of "%s" on %j with the limit %j gives "%s"', (amount, car, creditLimit, error) => {
  expect(loanError(amount, car, { creditLimit })).toBe(error);
});

test('the documents go to places of their own, once, and are not asked for again', async () => {
  await signIn('guest9000000002@example.com');
  jest
    .mocked(pickFromLibrary)
    .mockResolvedValue([{ uri: 'data:image/png;base64,AAAA', name: 'card.png', type: 'image/png' }]);
  await answer('POST loans', 500, { message: 'Please try later' });
  const onClose = jest.fn();
  renderScreen(() => <LoanDialog car={sale} onApplied={() => {}} onFailed={() => {}} onClose={onClose} />);
  for (const name of ['Upload Pan', 'Upload Aadhaar Card']) {
    press(name);
    await findAndPress('Choose from library');
  }
  await waitFor(() => expect(screen.getAllByText('card.png')).toHaveLength(2));
  type('Loan Amount', '300000');

  await findAndPress('Next');
  await screen.findByText('Please try later');
  press('Next');
  press('Next');
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));

  const places = network.requests.filter((request) => request.startsWith('PUT'));
  expect(new Set(places).size).toBe(2);
  expect(places).toHaveLength(2);
  const { loanDocs, panCard } = store.getState().user.user!;
  expect(loanDocs).toBe(true);
  expect(panCard).toMatch(/documents\/users\/9000000002\/loan\/[\da-f-]{32,}\/pan\.png$/);
});
