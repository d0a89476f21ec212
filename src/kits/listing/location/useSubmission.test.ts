import { act, renderHook } from '@testing-library/react-native';

import type { MapAddress } from '@/api/places';

import { useSubmission } from './useSubmission';

test.each([
  ['as it was picked', 'MG Road, Pune', 1],
  ['typed on', 'MG Road, Punjab', 0],
])('a place %s, “%s”, is sent %i times', async (_, text, times) => {
  const data = { formatted_address: 'MG Road, Pune' } as MapAddress;
  const send = jest.fn(async () => {});
  const { result } = renderHook(() => useSubmission((picked) => picked, send, jest.fn()));
  act(() => result.current.setPlace({ data, text }));
  await act(async () => result.current.submit());
  expect(send).toHaveBeenCalledTimes(times);
});
