import { renderHook, waitFor } from '@testing-library/react-native';

import { eventName, sendEvent } from '@/platform/analytics';

import { useLoadEvent } from './analytics';

jest.mock('@/config', () => ({ ...jest.requireActual('@/config'), CURRENT_ENV: 'prod' }));
jest.mock('@/platform/analytics', () => ({
  ...jest.requireActual('@/platform/analytics'),
  sendEvent: jest.fn(async () => {}),
}));

test.each([
  ['get_car_by_id', 'get_car_by_id'],
  ['home_car loan_service_mobile_click', 'home_car_loan_service_mobile_click'],
  ['home_mercedes-benz_brand_mobile_click', 'home_mercedes_benz_brand_mobile_click'],
  ['home_banner_Weekend Car Carnival_mobile_click', 'home_banner_Weekend_Car_Carnival_mobile_'],
])('"%s" is counted as "%s"', (name, sent) => expect(eventName(name)).toBe(sent));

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
