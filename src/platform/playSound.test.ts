import { createAudioPlayer, type AudioPlayer, type AudioStatus } from 'expo-audio';

import { playSound } from './playSound';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: async () => {} }));

/** Like the system's: it plays on until it is paused, stays in memory until released, and then takes no more calls. */
function player() {
  const state = {
    plays: false,
    released: false,
    listeners: new Set<(status: Partial<AudioStatus>) => void>(),
  };
  const alive = (act: () => void) => () => {
    if (state.released) throw new Error('The player has been released');
    act();
  };
  jest.mocked(createAudioPlayer).mockReturnValue({
    play: alive(() => (state.plays = true)),
    pause: alive(() => (state.plays = false)),
    remove: alive(() => {}),
    release: alive(() => (state.released = true)),
    addListener: (_: string, listener: (status: Partial<AudioStatus>) => void) => {
      state.listeners.add(listener);
      return { remove: () => state.listeners.delete(listener) };
    },
  } as unknown as AudioPlayer);
  const report = (status: Partial<AudioStatus>) => state.listeners.forEach((hear) => hear(status));
  return { state, report };
}

test.each([
  ['stopped', (stopper: AbortController) => stopper.abort()],
  [
    'over',
    (_: AbortController, report: (status: Partial<AudioStatus>) => void) => report({ didJustFinish: true }),
  ],
])('a sound that is %s ends once, and leaves nothing behind', async (_, finish) => {
  const { state, report } = player();
  const stopper = new AbortController();
  const onEnd = jest.fn();
  await playSound({ load: () => 'https://calls/1.mp3', signal: stopper.signal, onEnd });
  expect(state.plays).toBe(true);

  finish(stopper, report);
  report({ didJustFinish: true });
  stopper.abort();
  expect(state).toMatchObject({ plays: false, released: true });
  expect(onEnd).toHaveBeenCalledTimes(1);
});
