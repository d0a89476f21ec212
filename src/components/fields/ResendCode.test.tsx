import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ResendCode } from './ResendCode';

test('offers another code after the countdown, which starts anew once the request has ended, badly too', async () => {
  jest.useFakeTimers();
  let refuse = () => {};
  const onResend = jest.fn(() => new Promise((_, reject) => (refuse = () => reject(new Error('refused')))));
  render(<ResendCode seconds={30} onResend={onResend} />);
  expect(screen.getByText('Resend OTP in 30 seconds')).toBeOnTheScreen();

  act(() => jest.advanceTimersByTime(29_000));
  expect(screen.getByText('Resend OTP in 1 seconds')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1000));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Resend OTP' })));
  expect(onResend).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('Sending')).toBeOnTheScreen();

  await act(async () => refuse());
  expect(screen.getByText('Resend OTP in 30 seconds')).toBeOnTheScreen();
});
