import { act, screen, waitFor } from '@testing-library/react-native';

import { playSound } from '@/platform/playSound';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';

import { VoiceModal } from './VoiceModal';
import { waveOutline, wavePoints } from './wavePath';

jest.mock('@/platform/playSound', () => ({ playSound: jest.fn() }));
const played = jest.mocked(playSound);
const playback = { pause: () => {}, resume: () => {} };

const { network } = useLocalServer();
// The waves may rest.
beforeEach(() => jest.spyOn(global, 'requestAnimationFrame').mockReturnValue(0));

test('a wave swells along its points and closes at the foot of its square', () => {
  const swell = (angle: number) => 10 + 60 * Math.sin(angle) ** 2;
  const points = wavePoints({ maxPoints: 2, speed: 20, delta: 60 }, 0, 100, 10);
  expect(points).toEqual([
    { x: 0, y: 10 },
    { x: 50, y: swell(0.2) },
    { x: 100, y: swell(0.4) },
  ]);
  const flat = points.map(({ x }) => ({ x, y: 5 }));
  expect(waveOutline(flat, 80)).toBe('M 0 5 C 25 5 25 5 50 5 C 75 5 75 5 100 5 L 80 80 L 0 80 Z');
});

test('one press plays one sound, in the chosen language, until it is over or the dialog goes', async () => {
  const onListen = jest.fn();
  played.mockImplementation(async ({ load }) => ((await load()) ? playback : undefined));
  renderScreen(() => (
    <VoiceModal carId="c0000000-0000-4000-8000-000000000004" onListen={onListen} onClose={() => {}} />
  ));
  press('Listen');
  press('Listen');
  await screen.findByText('Stop');
  expect(played).toHaveBeenCalledTimes(1);
  expect(network.requests).toEqual(['GET car/voice?id=c0000000-0000-4000-8000-000000000004&language=en-IN']);
  expect(onListen).toHaveBeenCalledTimes(1);

  const { onEnd, signal } = played.mock.lastCall![0];
  act(onEnd);
  await waitFor(() => expect(screen.queryByText('Stop')).toBeNull());
  expect(signal.aborted).toBe(false);
  screen.unmount();
  expect(signal.aborted).toBe(true);
});

test('what fails can be tried again', async () => {
  played.mockRejectedValueOnce(new Error('no sound')).mockResolvedValue(playback);
  renderScreen(() => <VoiceModal carId="c1" onListen={() => {}} onClose={() => {}} />);
  press('Listen');
  await screen.findAllByText("Couldn't play audio");
  await findAndPress('Listen');
  await screen.findByText('Stop');
});
