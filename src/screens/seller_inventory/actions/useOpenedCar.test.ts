import { renderHook } from '@testing-library/react-native';

import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { useOpenedCar } from './useOpenedCar';

let mockComeBack: () => Promise<void>;
jest.mock('@/components/lists/useRefetchOnFocus', () => ({
  useRefetchOnFocus: (read: typeof mockComeBack) => (mockComeBack = read),
}));

useLocalServer();

test('a row learns which event its car is in, and nothing that would outlast that', async () => {
  await signIn('dealer@example.com');
  const change = jest.fn();
  const { result } = renderHook(() => useOpenedCar(change));
  result.current(carId(19));
  await mockComeBack();
  expect(change).toHaveBeenCalledWith(expect.objectContaining({ auctionEvent: expect.any(String) }));
  expect(change.mock.lastCall[0]).not.toHaveProperty('auctionDetails');
});
