import { getText, setText } from '@/platform/keyValueStore';
import { getSecret, setSecret } from '@/platform/secureStore';

import { getRemembermeData, removeRemembermeData, storeRemembermeData } from './rememberMe';

const old = { email: 'old@example.com', password: 'Old#12345' };
const places = async () => [await getSecret('rememberMe'), await getText('rememberMe')];

beforeEach(() => removeRemembermeData());

test('an entry from the plain store moves to the secure one', async () => {
  await setText('rememberMe', JSON.stringify(old));
  expect(await getRemembermeData()).toEqual(old);
  expect(await places()).toEqual([JSON.stringify(old), null]);
});

test('the newest sign-in is the only one that is kept, until one is not to be remembered', async () => {
  await setText('rememberMe', JSON.stringify(old));
  await storeRemembermeData('new@example.com', 'New#12345');
  expect(await getRemembermeData()).toEqual({ email: 'new@example.com', password: 'New#12345' });
  expect((await places())[1]).toBeNull();

  await removeRemembermeData();
  expect(await getRemembermeData()).toBeUndefined();
});

test('an unreadable entry counts for nothing and never reaches the log', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await setSecret('rememberMe', 'Old#12345');
  expect(await getRemembermeData()).toBeUndefined();
  expect(JSON.stringify(warn.mock.calls)).not.toContain('Old');
});
