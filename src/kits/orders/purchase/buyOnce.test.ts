import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { buyOnce } from './buyOnce';

const { answer } = useLocalServer();

test.each([
  ['an older order is none of its own', -60 * 60_000, 'refused'],
  ['an order of this minute is', 0, 'new'],
])('a list that can’t be read keeps nobody from buying; without an answer, %s', async (carId, age, ends) => {
  await signIn();
  await answer('GET buy/user', 500, {});
  await answer('POST buy/car', 504, {});
  await answer('GET buy/user', 200, [{ orderId: 'new', date: Date.now() + age, carId }]);
  const purchase = buyOnce('buy/car', { carId }).then(
    ({ orderId }) => orderId,
    ({ message }: Error) => message,
  );
  expect(await purchase).toBe(ends);
});
