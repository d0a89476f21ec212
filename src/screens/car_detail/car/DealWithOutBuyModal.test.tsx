/*
 * Tests the dialog that checks a user's identity before the seller's contact details are shown. It
 * is rendered with mock setters in place of a parent's state, so what it decides can be read from
 * their calls. The server's config says whether the check may be skipped, and the last test walks
 * the whole way from number to selfie. Camera and resizing are replaced, as there is no device to
 * take a photo.
 */
import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';

import { canSkipCheck } from '@/kits/identity/useConfig';
import { navigationRef } from '@/shell/navigation';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress as press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { DealWithOutBuyModal } from './DealWithOutBuyModal';

const PHOTO = 'data:image/png;base64,AAEC';
// The photo is read inside the function, so when the camera is used and not when the mock is set
// up.
jest.mock('@/platform/mediaPicker', () => ({
  takeWithCamera: async () => ({ uri: PHOTO, name: 'selfie.png', type: 'image/png' }),
}));
jest.mock('@/platform/resizeImage', () => ({ resizeImage: async () => PHOTO }));

const { network, answer } = useLocalServer();
afterEach(() => signOut());

const setdealModal = jest.fn();
const setsellerInfoModal = jest.fn();
const setSkipVerification = jest.fn();
// The setters are shared by the whole file, so their calls must be cleared or one test would count
// those of another.
beforeEach(() => jest.clearAllMocks());

/**
 * The dialog is held open for good: dealModal does not change when setdealModal is called, so
 * closing shows just in the mock's calls.
 */
const Host = () => (
  <DealWithOutBuyModal
    dealModal
    setdealModal={setdealModal}
    setsellerInfoModal={setsellerInfoModal}
    setSkipVerification={setSkipVerification}
  />
);

// Without any config the check stays in force, and so it does for the string 'true'. The string
// 'false' or a config that lacks the field lets the user skip.
test.each([
  [undefined, false],
  [{ aadharRequied: 'true' }, false],
  [{ aadharRequied: 'false' }, true],
  [{}, true],
])('the server says %j of the check', (config, skippable) => {
  expect(canSkipCheck(config)).toBe(skippable);
});

test.each([
  ['without an answer it only closes', 500, {}, false],
  ['it lets the user through where the server allows it', 200, { aadharRequied: 'false' }, true],
])('%s', async (_, status, body, open) => {
  await answer('GET common/config', status, body);
  renderScreen(Host);
  // The button must be looked for after the config was asked for; before that, its absence would
  // prove nothing.
  await waitFor(() => expect(network.requests).toContain('GET common/config'));
  if (open) await screen.findByRole('button', { name: 'Skip' });
  else expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();

  await press('Close');
  // The same 'Close' has two outcomes. Where skipping is allowed it calls setSkipVerification once
  // and leaves setdealModal alone; otherwise it just sends false to setdealModal.
  expect(setSkipVerification).toHaveBeenCalledTimes(open ? 1 : 0);
  expect(setdealModal.mock.calls).toEqual(open ? [] : [[false]]);
});

test('the selfie outlives a look at another screen; after a match it gives way to the contact details', async () => {
  await signIn('guest9000000002@example.com');
  renderScreen(Host, {}, 'Another');
  type('Enter Aadhaar Number', '123412341234');
  await press('Verify');
  await screen.findByText('Enter Otp');
  type('Enter Otp Number', '123456');
  await press('Next');
  await press('Upload Selfie');
  await act(async () => navigationRef.dispatch(StackActions.push('Another')));
  // Makes sure the other screen really is in front, or the return below would test nothing.
  expect(screen.queryByText('Selfie')).toBeNull();
  await act(async () => navigationRef.goBack());
  // Pressed without uploading again, so it works only if the selfie was kept while the other
  // screen was open.
  await press('Verify Image');
  await waitFor(() => expect(setdealModal).toHaveBeenCalledWith(false));
  // The two steps come one after the other: the dialog is told to close first, and at that moment
  // the contact details may not have been opened yet.
  expect(setsellerInfoModal).not.toHaveBeenCalled();
  // The details follow after a pause, so this waits for up to 2000 ms, longer than waitFor does by
  // default.
  await waitFor(() => expect(setsellerInfoModal).toHaveBeenCalledWith(true), { timeout: 2000 });
});
