import { renderHook, waitFor } from '@testing-library/react-native';

import { eventName, sendEvent } from '@/platform/analytics';

import { ScreenNames, useLoadEvent, useRegisterScreen } from './analytics';

jest.mock('@/config', () => ({ ...jest.requireActual('@/config'), CURRENT_ENV: 'prod' }));
jest.mock('@/platform/analytics', () => ({
  ...jest.requireActual('@/platform/analytics'),
  sendEvent: jest.fn(async () => {}),
}));

beforeEach(() => jest.mocked(sendEvent).mockClear());

test.each([
  ['get_car_by_id', 'get_car_by_id'],
  ['home_car loan_service_mobile_click', 'home_car_loan_service_mobile_click'],
  ['home_mercedes-benz_brand_mobile_click', 'home_mercedes_benz_brand_mobile_click'],
  ['home_banner_Weekend Car Carnival_mobile_click', 'home_banner_Weekend_Car_Carnival_mobile_'],
])('"%s" is counted as "%s"', (name, sent) => expect(eventName(name)).toBe(sent));

test('a screen reports itself once, as soon as it has a name', async () => {
  const screen = renderHook((name?: string) => useRegisterScreen(name), { initialProps: undefined });
  screen.rerender(ScreenNames.LOGIN_SCREEN);
  screen.rerender(ScreenNames.LOGIN_SCREEN);
  await waitFor(() => expect(sendEvent).toHaveBeenCalled());
  expect(jest.mocked(sendEvent).mock.calls).toEqual([
    ['register_screen', expect.objectContaining({ screen_name: 'ILOGIN_SCREEN_MOBILE' })],
  ]);
});

test('a load counts once a visit, when there is something', async () => {
  const page = renderHook((isLoaded: boolean) => useLoadEvent(isLoaded, 'get_orders', 'LIST', { isLoaded }), {
    initialProps: false,
  });
  expect(sendEvent).not.toHaveBeenCalled();
  page.rerender(true);
  page.rerender(true);
  await waitFor(() => expect(sendEvent).toHaveBeenCalledTimes(1));
  expect(sendEvent).toHaveBeenCalledWith('get_orders', expect.objectContaining({ screenName: 'ILIST' }));
});
