/*
 * Tests the identity, bank and odometer panels, each inside a small host that stands in for the
 * screen around it. The first two tests keep the parent's state in a Host component, because the
 * panels only report changes and rely on getting the new value back as a prop. The order panels
 * are then drawn with fixed props, and the odometer's messages are tested as a plain function.
 * Requests go to a local server, whose replies a test can set beforehand.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress as press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { BankVerification } from './BankVerification';
import { IdentityVerification } from './IdentityVerification';
import { odometerMessage } from './odometerMessage';
import { OdometerVerfication } from './OdometerVerfication';
import { Verification } from './Verification';

/**
 * Serves as both the picked photo and the resized one.
 */
const PHOTO = 'data:image/png;base64,AAEC';
// Jest lifts this call above the imports, so the panels get the fake camera. PHOTO is read only
// when the function inside is called.
jest.mock('@/platform/mediaPicker', () => ({
  takeWithCamera: async () => ({ uri: PHOTO, name: 'selfie.png', type: 'image/png' }),
}));
jest.mock('@/platform/resizeImage', () => ({ resizeImage: async () => PHOTO }));

const { answer } = useLocalServer();
// Signs the user out after every test, so that the next one starts without a session.
afterEach(() => signOut());

// Walks through number, code and selfie in order, with one refusal at the code and one at the
// selfie.
test('the checkout goes on once the three cards are done', async () => {
  await signIn('guest9000000002@example.com');
  const nextStep = jest.fn();
  // Holds the flag as the checkout would; without this state the heading could never change to the
  // verified one.
  renderScreen(function Host() {
    const [verified, setVerified] = useState(false);
    return <Verification nextStep={nextStep} loading={false} verified={verified} setVerified={setVerified} />;
  });
  /** The first card's button and the page's bear the same name. */
  const next = (nth: number) =>
    act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'Next' })[nth]!));
  // Index 1 is the page's button, which stands after the first card's in the tree. It is used both
  // before and after verification, so both buttons have to stay on the screen.
  const goOn = () => next(1);

  // Nobody is verified yet, so the button is disabled and the press must not reach nextStep.
  await goOn();
  expect(nextStep).not.toHaveBeenCalled();
  type('Enter Aadhaar Number', '123412341234');
  await next(0);
  await waitFor(() => expect(screen.getByPlaceholderText('Enter Otp')).toBeEnabled());
  expect(screen.getByPlaceholderText('Enter Aadhaar Number')).toHaveProp('value', '');

  // A wrong code shows the server's message and empties the field, so the second code is typed
  // into a blank one.
  type('Enter Otp', '111111');
  await press('Verify Otp');
  await screen.findByText('Invalid OTP');
  expect(screen.getByPlaceholderText('Enter Otp')).toHaveProp('value', '');
  type('Enter Otp', '123456');
  await press('Verify Otp');

  await press('Upload Selfie');
  // Set for one request only: the first match fails with "Not you", and pressing again, with the
  // same selfie, succeeds.
  await answer('POST payments/aadhaar/face-match', 400, { error: 'Not you' });
  await press('Verify Selfie');
  await screen.findByText('Not you');
  await press('Verify Selfie');
  await screen.findByText('You’ve been verified!');
  await goOn();
  expect(nextStep).toHaveBeenCalledTimes(1);
});

test('a seller chooses at most one of their own accounts', async () => {
  await signIn('seller@example.com');
  const nextStep = jest.fn();
  renderScreen(function Host() {
    // The choice starts with an account that isn't among the seller's own. The button has to stay
    // disabled, so a value that is merely not null doesn't count.
    const [currentAccount, setcurrentAccount] = useState<string | null>('of somebody else');
    const choice = { currentAccount, setcurrentAccount, nextStep };
    return <BankVerification {...choice} isSeller seePaymentStatus={() => {}} />;
  });
  const button = await screen.findByRole('button', { name: 'Receive Payment' });
  expect(button).toBeDisabled();
  await press('Priya Nair', 'checkbox');
  expect(button).toBeEnabled();
  // A second press on the same box takes the choice back, and the button is locked again.
  await press('Priya Nair', 'checkbox');
  expect(button).toBeDisabled();
  await press('Priya Nair', 'checkbox');
  await press('Receive Payment');
  expect(nextStep).toHaveBeenCalledTimes(1);
});

describe('the steps of an order', () => {
  const nothing = () => {};
  // Props enough for every panel of an order, with callbacks that do nothing; a test overrides
  // just those it looks at.
  const order = {
    car: undefined,
    currentAccount: null,
    setcurrentAccount: nothing,
    reading: { value: '', error: '', onChangeText: nothing, onFocus: nothing },
    signature: '',
    setSignature: nothing,
    busy: false,
    nextStep: nothing,
    backStep: nothing,
    onOdometerComplete: nothing,
    setscrollEnabled: nothing,
    seePaymentStatus: nothing,
    seeStep: nothing,
  };

  // Object.entries makes pairs of name and component: the name fills the %s in the title, and the
  // component is drawn as Step.
  test.each(Object.entries({ IdentityVerification, BankVerification, OdometerVerfication }))(
    '%s: the buyer waits and may look at the payment',
    async (_, Step) => {
      const seePaymentStatus = jest.fn();
      renderScreen(() => <Step {...order} isSeller={false} seePaymentStatus={seePaymentStatus} />);
      await press('See Payment Status');
      expect(seePaymentStatus).toHaveBeenCalled();
      expect(screen.queryByRole('button', { name: /Next|Receive Payment|Confirm/ })).toBeNull();
    },
  );

  // Each row holds the reading, the signature, the busy flag and whether the button is enabled.
  // Only the third has both a reading and a signature with nothing being saved.
  test.each([
    ['1200', '', false, false],
    ['', 'data:image/png;base64,AAEC', false, false],
    ['999', 'data:image/png;base64,AAEC', false, true],
    ['1200', 'data:image/png;base64,AAEC', true, false],
  ])('the reading "%s" signed with "%s", saving %s', (value, signature, busy, ready) => {
    const reading = { ...order.reading, value };
    renderScreen(() => <OdometerVerfication {...order} {...{ reading, signature, busy }} isSeller />);
    const confirm = screen.getByRole('button', { name: 'Confirm Odometer' });
    if (ready) expect(confirm).toBeEnabled();
    else expect(confirm).toBeDisabled();
  });
});

/**
 * Both bounds belong to the range: 1000 and 1500 pass, 999 and 1501 don't. A missing bound turns
 * into NaN, and comparing with NaN is false, so 2000 passes where only the minimum of 1000 is
 * known.
 */
const range = { min: 1000, max: 1500 };
test.each([
  ['', range, 'Required Field'],
  ['12a', range, 'Invalid Field'],
  ['00', range, 'Invalid Field'],
  ['999', range, 'Odometer is out of range'],
  ['1000', range, ''],
  ['1500', range, ''],
  ['1501', range, 'Odometer is out of range'],
  ['1', undefined, ''],
  ['2000', { min: 1000 }, ''],
])('the odometer reading "%s" in %j', (reading, expected, message) => {
  expect(odometerMessage(reading, expected)).toBe(message);
});
