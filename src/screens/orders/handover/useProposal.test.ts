import { act, renderHook } from '@testing-library/react-native';

import type { CarOrder } from '@/api/records';
import { useLocalServer } from '@/testing/localServer';
import * as toasts from '@/utils/toasts';

import { useProposal } from './useProposal';

const { network, answer } = useLocalServer();
const told = jest.spyOn(toasts, 'errorToast').mockImplementation();

test.each([
  ['that is over can’t be agreed to', '4 Mar 2020', 0, ['Please Enter a Future Time']],
  ['that lies ahead is sent back', '4 Mar 2099', 1, []],
])('a pickup time %s', async (_, date, requests, messages) => {
  told.mockClear();
  await answer('POST buy/schedule/pickup', 200, { carStatus: 'CAR_PICKUP_CONFIRMED' });
  const buyerPickupSchedule = { date, time: '12:00' };
  const order = { orderId: 'o1', date: 1, pickupData: { buyerPickupSchedule } } as unknown as CarOrder;
  const handover = {
    order,
    isSeller: true,
    user: { email: 'seller@example.com' as const, userId: 'u1', role: 'user' as const },
    car: undefined,
    view: 'answer' as const,
    merge: jest.fn(),
    look: jest.fn(),
  };
  const { result } = renderHook(() => useProposal(handover));
  await act(async () => result.current.confirm());
  expect(network.requests).toHaveLength(requests);
  const agreed = { order: expect.objectContaining({ isDateConfirmed: true }) };
  expect(handover.merge.mock.calls).toEqual(requests ? [[expect.objectContaining(agreed)]] : []);
  expect(told.mock.calls.flat()).toEqual(messages);
});
