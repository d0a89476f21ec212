import { store } from '@/store';
import { logOut, setUser } from '@/store/user';
import { useLocalServer } from '@/testing/localServer';

import { getEvents } from './getEvents';

useLocalServer();

test.each([
  [undefined, false],
  ['user', false],
  ['service', false],
  ['dealer', true],
  ['sales_field', true],
  ['certifier', true],
] as const)('role %s sees the events for dealers: %s', async (role, seesAll) => {
  store.dispatch(role ? setUser({ role, email: 'a@example.com', userId: 'a' }) : logOut());
  const events = await getEvents({ visible: true });
  expect(events.length).toBeGreaterThan(0);
  expect(events.some(({ _source }) => _source.dealerOnly)).toBe(seesAll);
});
