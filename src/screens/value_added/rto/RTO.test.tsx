import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/shell/navigation';
import { store } from '@/store';
import { paymentStarted } from '@/store/purchases';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { RTO } from './RTO';

const { network, answer } = useLocalServer();
const NUMBER = 'Enter Vehicle Number';

test('a number stays after a failure, and the free answer waits for who has left', async () => {
  await signIn('guest9000000002@example.com');
  renderScreen(RTO, {}, 'Beneath');
  await screen.findByText('Get Vehicle Details');
  press('Get Vehicle Details');
  expect(await screen.findByText('Vehicle Number is required')).toBeOnTheScreen();

  type(NUMBER, 'mh12ab1234');
  await answer('POST car/validate', 400, { Error: 'The office is closed' });
  await findAndPress('Get Vehicle Details');
  expect(await screen.findByText('The office is closed')).toBeOnTheScreen();
  expect(screen.getByLabelText(NUMBER)).toHaveDisplayValue('MH12AB1234');

  // Paid for before, without the news of it: the answer brings all there is, and isn't shown a second time.
  store.dispatch(paymentStarted({ type: 'rc_amount', vin: 'MH12AB1234' }));
  press('Get Vehicle Details');
  press('Get Vehicle Details');
  act(() => navigationRef.goBack());
  await waitFor(() =>
    expect(store.getState().payments.rcDetails?.kycResult?.registrationNumber).toBe('MH12AB1234'),
  );
  expect(network.requests.filter((request) => request === 'POST car/validate')).toHaveLength(2);
  expect(store.getState().purchases.payments).toEqual([]);
});
