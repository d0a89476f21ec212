import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';

import { listOf } from '@/api/fields';
import { orderSummary } from '@/api/records/purchase';
import { api } from '@/api/request';
import { navigationRef } from '@/shell/navigation';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { setUser } from '@/store/user';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { DirectDealScreen } from './DirectDealScreen';

jest.mock('@/kits/orders/SignaturePad', () => {
  const { Button } = jest.requireActual('react-native');
  const sign = 'data:image/png;base64,AAEC';
  return {
    SignaturePad: ({ setsignData }: { setsignData: (image: string) => void }) => (
      <Button title="Draw" onPress={() => setsignData(sign)} />
    ),
  };
});

const { network } = useLocalServer();
afterEach(() => signOut());

const CAR = 'c0000000-0000-4000-8000-000000000004';
const sent = (call: string) => network.requests.filter((request) => request.startsWith(call));

/** The buyer has passed the older check, so the terms come at once. */
async function openTerms() {
  await signIn();
  store.dispatch(setUser({ plaidVerification: true }));
  renderScreen(DirectDealScreen, { id: CAR, carItem: { carId: 'another' } });
  await screen.findByText('Purchase terms');
  expect(screen.queryByRole('tab', { name: 'Verification' })).toBeNull();
}

const ACCEPT = 'By checking this box you agree to our Terms of Service and Privacy Policy.';

test('two presses sign, save and buy the car of the page, once', async () => {
  await openTerms();
  press('Draw');
  act(() => navigationRef.dispatch(StackActions.replace('Tested', { id: CAR })));
  await findAndPress('Return to Checkout');
  expect(screen.getByRole('button', { name: 'Sign & Buy' })).toBeDisabled();
  press(ACCEPT, 'checkbox');
  press('Sign & Buy');
  press('Sign & Buy');
  await screen.findByText('Car Purchased!');
  expect(sent('POST').slice(-4)).toEqual([
    'POST media/presigned',
    'POST agreement/doc/user',
    'POST buy/resume',
    'POST buy/car/dealer',
  ]);
  const orders = listOf(orderSummary)(await api.get('buy/user'));
  expect(orders?.filter(({ carId }) => carId === CAR)).toHaveLength(1);
});

test('whoever leaves while the signature is on its way buys nothing', async () => {
  await openTerms();
  press('Draw');
  press(ACCEPT, 'checkbox');
  press('Sign & Buy');
  act(() => navigationRef.dispatch(StackActions.replace('Tested', { id: CAR })));
  await waitFor(() => expect(sent('POST agreement/doc/user')).toHaveLength(1));
  await screen.findByText('Purchase terms');
  expect(sent('POST buy/')).toEqual([]);
});
