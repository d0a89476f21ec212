import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { systemAlert } from '@/platform/systemAlert';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { setUser } from '@/store/user';
import { useLocalServer } from '@/testing/localServer';
import { press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { Profile } from './Profile';

const PHOTO = { uri: 'data:image/png;base64,AAEC', name: 'me.png', type: 'image/png' };
jest.mock('@/platform/mediaPicker', () => ({ pickFromLibrary: async () => [PHOTO] }));
jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const { network, answer } = useLocalServer();
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});
afterEach(() => signOut());

const account = () => store.getState().user.user;
const sent = (call: string) => network.requests.filter((request) => request === call).length;

test('a record without a phone or an address of its own shows neither, and can’t be saved', async () => {
  await signIn('dealer@example.com');
  store.dispatch(setUser({ number: '123456789', email: 'guest1@example.com', emailTwo: 'own@example.com' }));
  renderScreen(Profile);
  expect(screen.getByLabelText('Phone')).toHaveProp('value', '');
  expect(screen.getByLabelText('Email Address')).toHaveProp('value', 'own@example.com');
  press('Save');
  screen.getByText('Phone is required');
  expect(sent('PATCH user')).toBe(0);
});

test('nothing is saved until the photo is in the media store', async () => {
  await signIn('dealer@example.com');
  renderScreen(Profile);
  type('Last Name', 'Rao');
  press('Change photo');
  fireEvent.press(await screen.findByRole('button', { name: 'Choose from library' }));
  await waitFor(() =>
    expect(screen.getByLabelText('Profile photo')).toHaveProp('source', [{ uri: PHOTO.uri }]),
  );

  await answer('POST media/presigned', 200, { uploadURL: 'http://localhost:4001/media/me.png?ticket=void' });
  press('Save');
  await screen.findByText('Image Upload Failed');
  expect(sent('PATCH user')).toBe(0);

  press('Save');
  press('Save');
  await waitFor(() => expect(account()?.lastName).toBe('Rao'));
  expect(sent('PATCH user')).toBe(1);
  expect(account()?.image).toMatch(/userimages\/dealer@example\.com\/profile\d+\.png$/);
});

test('an account stays while a handover runs', async () => {
  await signIn();
  renderScreen(Profile);
  jest.mocked(systemAlert).mockResolvedValueOnce('Delete');
  press('Delete');
  await screen.findByText('Finish the handover of your vehicle first');
  expect(account()).not.toBeNull();
});

test('an account is deleted after a question, and the user signed out once it is gone', async () => {
  await signIn('dealer@example.com');
  renderScreen(Profile);
  jest.mocked(systemAlert).mockResolvedValueOnce('Cancel').mockResolvedValue('Delete');
  press('Delete');
  await waitFor(() => expect(systemAlert).toHaveBeenCalled());
  expect(sent('DELETE user')).toBe(0);

  network.down = true;
  press('Delete');
  await screen.findByText('Something went wrong');
  expect(account()).not.toBeNull();

  network.down = false;
  // Meanwhile the sign-in has ended, which looks the same as an account that is gone.
  await answer('DELETE user', 401, { Error: 'Please sign in' });
  await answer('GET user', 401, {}, 2);
  press('Delete');
  await screen.findByText('Please sign in');
  expect(account()).not.toBeNull();

  await answer('DELETE user', 504, {}, 1, true);
  press('Delete');
  await screen.findByText('Account Deleted Successfully');
  expect(account()).toBeNull();
});
