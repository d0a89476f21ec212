import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import * as uploads from '@/api/uploads';
import { removeFile } from '@/platform/files';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress as press, findAndType as type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { sentNumberMessage, typedNumberMessage } from './numberMessage';
import { IdentityStep } from './steps/IdentityStep';
import { useIdentityCheck } from './useIdentityCheck';

const PHOTO = 'data:image/png;base64,AAEC';
const SMALL_PHOTO = 'data:image/jpeg;base64,AAEC';
jest.mock('@/platform/mediaPicker', () => ({
  takeWithCamera: async () => ({ uri: PHOTO, name: 'selfie.png', type: 'image/png' }),
}));
jest.mock('@/platform/resizeImage', () => ({ resizeImage: async () => SMALL_PHOTO }));
jest.mock('@/platform/files', () => ({
  ...jest.requireActual<object>('@/platform/files'),
  removeFile: jest.fn(),
}));

const { network, answer } = useLocalServer();
const onMatch = jest.fn();
const account = () => store.getState().user.user;

function Host() {
  const check = useIdentityCheck(onMatch);
  return <IdentityStep check={check} />;
}

const button = (name: string) => screen.findByRole('button', { name });

const steps = [
  async () => {
    await type('Enter Aadhaar Number', '123412341234');
    await press('Next');
  },
  async () => {
    await type('Enter Otp Number', '123456');
    await press('Next');
  },
  async () => {
    await press('Upload Selfie');
    await press('Verify Image');
  },
];
/** Takes the first steps of the check; the last of them may be made to fail. */
const take = async (count: number) => {
  for (const step of steps.slice(0, count)) await step();
};

beforeEach(async () => {
  jest.clearAllMocks();
  await signIn('guest9000000002@example.com');
  renderScreen(Host);
});
afterEach(() => signOut());

test.each([
  ['', 'Please enter valid aadhaar number', 'Please enter aadhaar number'],
  ['12341234123', 'Please enter valid aadhaar number', 'Please enter valid aadhaar number'],
  ['1234 1234 12', 'Please enter valid aadhaar number', 'Please enter valid aadhaar number'],
  ['123412341234', '', ''],
])('the number "%s"', (text, typed, sent) => {
  expect([typedNumberMessage(text), sentNumberMessage(text)]).toEqual([typed, sent]);
});

test('a match makes the user fit for a bank account at once, and leaves no photo behind', async () => {
  // Whatever the answer tells.
  await answer('POST payments/aadhaar/face-match', 200, {}, 1, true);
  await take(3);
  await screen.findByText('Verification Successful!');
  expect(account()).toMatchObject({ userVerified: true, aadhaarVerification: true });
  expect(onMatch).toHaveBeenCalledTimes(1);
  expect(store.getState().user.setUserVerified).toBe(false);
  screen.unmount();
  expect(jest.mocked(removeFile).mock.calls.flat()).toEqual([SMALL_PHOTO, PHOTO]);
});

const refusal = { error: 'Not today' };
const lostPhoto = { uploadURL: 'http://localhost:4001/media/photo.jpg?ticket=none' };
test.each([
  [1, 'POST payments/aadhaar/otp', 400, refusal, 'Not today'],
  [1, 'POST payments/aadhaar/otp', 502, {}, 'Something went wrong'],
  [1, 'POST payments/aadhaar/otp', 200, {}, 'Something went wrong'],
  [2, 'POST payments/aadhaar/validate', 400, refusal, 'Not today'],
  [3, 'POST media/presigned', 400, refusal, 'Not today'],
  [3, 'POST media/presigned', 200, lostPhoto, 'Something went wrong'],
  [3, 'POST payments/aadhaar/face-match', 400, refusal, 'Not today'],
  [3, 'POST payments/aadhaar/face-match', 200, { Message: '' }, 'Something went wrong'],
])('step %i: %s answers %i %j', async (step, call, status, body, message) => {
  await take(step - 1);
  await answer(call, status, body);
  await steps[step - 1]?.();
  await screen.findByText(message);
  expect(onMatch).not.toHaveBeenCalled();
  expect(account()?.userVerified).toBe(false);

  // What was typed or taken still counts.
  await press(step === 3 ? 'Verify Image' : 'Next');
  if (step === 3) await waitFor(() => expect(onMatch).toHaveBeenCalled());
  else await screen.findByText(step === 1 ? 'Enter Otp' : /^Please upload a selfie/);
});

test('a second press sends nothing more, nor does a wrong or missing text', async () => {
  const sent = () => network.requests.filter((request) => request.includes('aadhaar'));
  await press('Next');
  await screen.findByText('Please enter aadhaar number');
  await type('Enter Aadhaar Number', '1234');
  await press('Next');
  await screen.findByText('Please enter valid aadhaar number');
  expect(sent()).toEqual([]);

  await type('Enter Aadhaar Number', '123412341234');
  const next = await button('Next');
  await act(async () => {
    fireEvent.press(next);
    fireEvent.press(next);
  });
  await screen.findByText('Enter Otp');
  expect(sent()).toHaveLength(1);
  await press('Next');
  await screen.findByText('Please enter otp');
  expect(sent()).toHaveLength(1);
});

test('the number given before is there when the step shows again, the code is not', async () => {
  await take(1);
  await type('Enter Otp Number', '999999');
  await press('Back');
  expect(await screen.findByPlaceholderText('Enter Aadhaar Number')).toHaveProp('value', '123412341234');
  await press('Next');
  expect(await screen.findByPlaceholderText('Enter Otp Number')).toHaveProp('value', '');
});

test('whoever has passed before doesn’t pass with a code that nobody has answered', async () => {
  await take(2);
  await button('Upload Selfie');

  screen.unmount();
  renderScreen(Host);
  await answer('POST payments/aadhaar/validate', 502, {});
  await take(2);
  await screen.findByText('Something went wrong');
});

test('the selfie is matched where the server has put it', async () => {
  jest.spyOn(uploads, 'uploadForKey').mockResolvedValueOnce('elsewhere/selfie.jpg');
  await take(3);
  await screen.findByText('The photo has not arrived');
  expect(network.bodies.at(-1)).toBe('{"key":"elsewhere/selfie.jpg"}');
});

test.each([
  ['the photo is uploaded', '/media/', 0],
  ['the photo is matched', 'face-match', 1],
])('somebody else signs in while %s: the check was not theirs', async (_, call, matches) => {
  await take(2);
  const send = global.fetch;
  global.fetch = async (address, init) => {
    const reply = await send(address, init);
    if (String(address).includes(call)) {
      global.fetch = send;
      await signOut();
      await signIn('owner@example.com');
    }
    return reply;
  };
  await steps[2]?.();
  await screen.findByText('Enter Your Aadhaar Card Number');
  expect(account()).toMatchObject({ email: 'owner@example.com', userVerified: false });
  expect(onMatch).not.toHaveBeenCalled();
  expect(network.requests.filter((request) => request.includes('face-match'))).toHaveLength(matches);

  await press('Next');
  await screen.findByText('Please enter aadhaar number');
});
