import { act, renderHook } from '@testing-library/react-native';

import { updateCarBadges, clearCarBadges } from './cars';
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
  const take = (badge: string) => {
    heard(badge);
    store.dispatch(clearCarBadges());
  };
  const { unmount } = renderHook(() => [
    useFlip(({ cars }) => cars.badge, take),
    useFlip(({ cars }) => cars.badge, take),
  ]);
  act(() => void store.dispatch(updateCarBadges('featured')));
  expect(heard.mock.calls.filter(([badge]) => badge === 'featured')).toHaveLength(2);

  unmount();
  heard.mockClear();
  store.dispatch(updateCarBadges('featured'));
  expect(heard).not.toHaveBeenCalled();
});
