import { act, renderHook } from '@testing-library/react-native';

import { clearCarHistoryData, refreshCar } from './cars';
import { store } from './index';
import { dealerSubscribedAction } from './payments';
import { useFlip } from './useFlip';
import { logOut } from './user';

afterEach(() => void store.dispatch(logOut()));

test('two events within one redraw are two, and signing out is none', () => {
  const heard = jest.fn();
  renderHook(() => useFlip(({ payments }) => payments.dealerSubscribed, heard));
  act(() => {
    store.dispatch(dealerSubscribedAction());
    store.dispatch(dealerSubscribedAction());
  });
  expect(heard).toHaveBeenCalledTimes(2);

  act(() => void store.dispatch(dealerSubscribedAction()));
  act(() => void store.dispatch(logOut()));
  expect(heard).toHaveBeenCalledTimes(3);
});

test('a screen that takes the value away leaves it to the others that wait', () => {
  const heard = jest.fn();
  const report = { type: 'vehicleHistory' };
  const take = (value: unknown) => {
    heard(value);
    store.dispatch(clearCarHistoryData());
  };
  const { unmount } = renderHook(() => [
    useFlip(({ cars }) => cars.historyReportData, take),
    useFlip(({ cars }) => cars.historyReportData, take),
  ]);
  act(() => void store.dispatch(refreshCar(report)));
  expect(heard.mock.calls.filter(([value]) => value === report)).toHaveLength(2);

  unmount();
  heard.mockClear();
  store.dispatch(refreshCar(report));
  expect(heard).not.toHaveBeenCalled();
});
