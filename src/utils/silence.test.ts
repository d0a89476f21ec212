import { endAfterSilence } from './silence';

test('the time spent away from the app is no silence', async () => {
  jest.useFakeTimers();
  const failed = jest.fn();
  endAfterSilence(() => new Promise(() => {})).catch(failed);
  // No timers run meanwhile.
  jest.setSystemTime(Date.now() + 60_000);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(failed).toHaveBeenCalled();
  jest.useRealTimers();
});
