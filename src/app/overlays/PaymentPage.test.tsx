import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { store } from '@/store';
import { carPlanPaid, paymentPageShown, paymentReported, paymentStarted } from '@/store/purchases';
import { press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';

import { PaymentPage } from './PaymentPage';

const URL = 'https://pay.example.com/1';
const start = (carId: string) =>
  act(() => {
    const purchase = { type: 'boost', carId, subType: 'car' };
    store.dispatch(paymentStarted(purchase, URL));
    store.dispatch(paymentPageShown({ purchase, url: URL }));
  });
const shown = () => screen.queryAllByLabelText('Payment').find(({ props }) => props.source);

test('the page to pay on closes by its mark, and once the payment has ended', async () => {
  renderScreen(PaymentPage);
  start('c1');
  await waitFor(() => expect(shown()?.props.source).toEqual({ uri: URL }));
  press('Close');
  expect(shown()).toBeUndefined();

  start('c2');
  expect(shown()).toBeDefined();
  await act(async () => void store.dispatch(carPlanPaid({ badge: 'boost', carId: 'c1' })));
  expect(shown()).toBeDefined();
  await act(async () => void store.dispatch(carPlanPaid({ badge: 'boost', carId: 'c2' })));
  expect(shown()).toBeUndefined();
});

test('the page of a payment that has failed stays away when the same is paid for elsewhere', async () => {
  renderScreen(PaymentPage);
  start('c4');
  await waitFor(() => expect(shown()).toBeDefined());
  act(() => void store.dispatch(paymentReported('paymentCar', 'failed')));
  expect(shown()).toBeUndefined();
  act(() => void store.dispatch(paymentStarted({ type: 'boost', carId: 'c4' }, 'https://pay.example.com/2')));
  expect(shown()).toBeUndefined();
});

test('the page goes on to other pages, and opens apps outside', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => {
    if (!/^(upi|https):/.test(url)) throw new Error('No app takes it');
  });
  jest.spyOn(console, 'warn').mockImplementation();
  renderScreen(PaymentPage);
  start('c3');
  await waitFor(() => expect(shown()).toBeDefined());
  const follow = async (url: string, isTopFrame?: boolean) => {
    openURL.mockClear();
    const stays = shown()?.props.onShouldStartLoadWithRequest({ url, isTopFrame });
    await act(async () => {});
    return stays || openURL.mock.calls.flat();
  };

  expect(await follow('https://bank.example.com/')).toBe(true);
  expect(await follow('https://bank.example.com/', false)).toBe(true);
  expect(await follow('upi://pay?pa=a@b', false)).toEqual(['upi://pay?pa=a@b']);
  expect(await follow('intent://pay?pa=a@b#Intent;scheme=upi;package=x;end')).toEqual(['upi://pay?pa=a@b']);
  const fallback = 'S.browser_fallback_url=';
  expect(
    await follow(`intent://pay#Intent;scheme=app;${fallback}https%3A%2F%2Fpay.example.com%2F2;end`),
  ).toEqual(['app://pay', 'https://pay.example.com/2']);
  expect(await follow(`intent://pay#Intent;scheme=app;${fallback}file%3A%2F%2Fx;end`)).toEqual(['app://pay']);
  await screen.findByText('No app on this phone can open that');
});
