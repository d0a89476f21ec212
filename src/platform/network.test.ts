/*
 * Feeds onNetworkBack a series of made-up connection states and counts its callbacks.
 */
import * as Network from 'expo-network';

import { onNetworkBack } from './network';

/** A device that reports these states in turn, after it was started with the first. */
async function callsFor(...connected: boolean[]) {
  const back = jest.fn();
  jest.spyOn(Network, 'getNetworkStateAsync').mockResolvedValue({ isConnected: connected[0] });
  const listen = jest.spyOn(Network, 'addNetworkStateListener');
  onNetworkBack(back);
  // Lets the state at the start arrive before the first report.
  await Promise.resolve();
  // The spy's last call holds the listener just added.
  for (const isConnected of connected) listen.mock.lastCall![0]({ isConnected });
  return back.mock.calls.length;
}

// In the last row, the third and sixth reports call back; the fourth follows an online one.
test.each([
  ['its first report is no news', [true], 0],
  ['started offline', [false, true], 1],
  ['lost twice', [true, false, true, true, false, true], 2],
])('the device is back online: %s', async (_, states, calls) => {
  expect(await callsFor(...states)).toBe(calls);
});
