import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/queryClient';
import { api } from '@/api/request';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { readCar } from '../readCar';
import { useListing } from './useListing';

const { network, answer } = useLocalServer();

const id = carId(8);
const load = async () => (await api.get('car', { id })).Item;

async function openListing() {
  await signIn('seller@example.com');
  const { result } = renderHook(() => useListing('car', id, load), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await waitFor(() => expect(result.current.query.data).toBeDefined());
  return result;
}

/** Saves twice while the server's answers are held back. */
async function saveTwice() {
  const result = await openListing();
  const reach = global.fetch;
  let answerAll = () => {};
  const held = new Promise<void>((resolve) => (answerAll = resolve));
  global.fetch = async (...request) => {
    const reply = await reach(...request);
    await held;
    return reply;
  };
  const saves = ['first', 'second'].map((url) =>
    result.current.save('photos', { photos: [{ url, validated: true }] }),
  );
  const sent = () => network.requests.filter((request) => request.startsWith('PATCH car')).length;
  await waitFor(() => expect(sent()).toBe(1));
  await act(async () => {});
  expect(sent()).toBe(1);
  return { result, saves: Promise.allSettled(saves), sent, answerAll };
}

test('a save waits for the answer to the one before, which would take it back', async () => {
  const { result, saves, answerAll } = await saveTwice();
  answerAll();
  await act(async () => void (await saves));
  expect(result.current.latest()).toMatchObject({ photos: [{ url: 'second' }] });
});

test('a save that waits isn’t sent in the name of the next user', async () => {
  const { saves, sent, answerAll } = await saveTwice();
  await act(signOut);
  answerAll();
  await act(async () => void (await saves));
  expect(sent()).toBe(1);
});

test('an upload stays where the answer shows the listing as it was', async () => {
  const result = await openListing();
  await answer('PATCH car', 200, { Item: await load() }, 1, true);
  for (const url of ['first.jpg', 'second.jpg'])
    await act(async () => {
      await result.current.save('photos', ({ photos = [] }) => ({
        photos: [...photos, { url, validated: false }],
      }));
    });
  const { photos = [] } = await readCar(id);
  expect(photos.slice(-2).map(({ url }) => url)).toEqual(['first.jpg', 'second.jpg']);
});
