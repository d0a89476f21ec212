import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/queryClient';
import { api } from '@/api/request';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { useListing } from './useListing';

const { network } = useLocalServer();

test('a save waits for the answer to the one before, which would take it back', async () => {
  await signIn('seller@example.com');
  const id = carId(8);
  const load = async () => (await api.get<{ Item?: unknown }>('car', { id })).Item;
  const { result } = renderHook(() => useListing('car', id, load), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await waitFor(() => expect(result.current.query.data).toBeDefined());

  const reach = global.fetch;
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  global.fetch = async (...request) => {
    const reply = await reach(...request);
    await held;
    return reply;
  };
  const saves = ['first', 'second'].map((url) =>
    result.current.save('photos', { images: [{ url, validated: true }] }),
  );
  const sent = () => network.requests.filter((request) => request.startsWith('PATCH car')).length;
  await waitFor(() => expect(sent()).toBe(1));
  await act(async () => {});
  expect(sent()).toBe(1);
  answer();
  await act(async () => void (await Promise.all(saves)));
  expect(result.current.latest()).toMatchObject({ images: [{ url: 'second' }] });
});
