import { act, renderHook } from '@testing-library/react-native';

import { playSound } from '@/platform/playSound';

import { useRecordings } from './useRecordings';

const mockFocus = { onView: true };
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocus.onView }));
jest.mock('@/platform/playSound', () => ({ playSound: jest.fn() }));
const played = jest.mocked(playSound);
const playback = { pause: jest.fn(), resume: jest.fn() };

beforeEach(() => {
  mockFocus.onView = true;
  jest.clearAllMocks();
  played.mockImplementation(async ({ signal, onEnd }) => {
    signal.addEventListener('abort', onEnd);
    return playback;
  });
});

function openList() {
  const { result, rerender } = renderHook(useRecordings, {});
  const press = (key: string) => act(async () => result.current.press(key, `https://calls/${key}.mp3`));
  return { list: result, press, leave: () => act(async () => ((mockFocus.onView = false), rerender({}))) };
}

test('a press pauses and resumes, one on another row takes over, leaving stops', async () => {
  const { list, press, leave } = openList();
  await press('0');
  expect(list.current.playing).toBe('0');
  await press('0');
  expect(playback.pause).toHaveBeenCalledTimes(1);
  expect(list.current.playing).toBeUndefined();
  await press('0');
  expect(playback.resume).toHaveBeenCalledTimes(1);
  expect(list.current.playing).toBe('0');

  await press('1');
  const [first, second] = played.mock.calls.map(([sound]) => sound);
  expect(first!.signal.aborted).toBe(true);
  expect(list.current.playing).toBe('1');

  await leave();
  expect(second!.signal.aborted).toBe(true);
  expect(list.current.playing).toBeUndefined();
});

test('what is over, or never began, starts anew at the next press', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { list, press } = openList();
  await press('0');
  act(() => played.mock.lastCall![0].onEnd());
  expect(list.current.playing).toBeUndefined();
  played.mockRejectedValueOnce(new Error('no network'));
  await press('0');
  expect(list.current.playing).toBeUndefined();
  await press('0');
  expect(list.current.playing).toBe('0');
  expect(played).toHaveBeenCalledTimes(3);
  warn.mockRestore();
});
