import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/queryClient';

import { useFilteredList } from './useFilteredList';

test('further pages answer the filter of the first, whatever has become of the fields since', async () => {
  const load = jest.fn(async (from: number, size: number, filter: object) => ({
    rows: Array.from({ length: size }, (_, index) => from + index),
    total: 20,
    filter,
  }));
  const { result } = renderHook(
    () => useFilteredList<number, 'red'>({ key: ['numbers'], load, idOf: (row) => row }),
    { wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider> },
  );
  await waitFor(() => expect(result.current.list.data).toHaveLength(5));

  act(() => result.current.filter.change({ status: 'red' }));
  await act(async () => result.current.filter.save());
  expect(load).toHaveBeenLastCalledWith(0, 5, { status: 'red' });

  act(() => result.current.filter.cancel());
  await act(() => result.current.list.loadMore());
  expect(load).toHaveBeenLastCalledWith(5, 5, { status: 'red' });

  act(() => result.current.filter.change({ from: new Date() }));
  const asked = load.mock.calls.length;
  await act(() => result.current.list.refetch());
  expect(load).toHaveBeenCalledTimes(asked);
  expect(result.current.filter.errors.to).toBe('Required Field');

  act(() => result.current.filter.cancel());
  await act(() => result.current.list.refetch());
  expect(load).toHaveBeenLastCalledWith(0, 5, {});
});
