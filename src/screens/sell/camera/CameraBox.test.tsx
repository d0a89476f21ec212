import { act, screen, waitFor } from '@testing-library/react-native';
import { useEffect as mockUseEffect, useImperativeHandle as mockUseImperativeHandle } from 'react';

import type { LiveCameraProps, Recording } from '@/platform/heavy/LiveCamera';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';
import { whereabouts } from '@/testing/whereabouts';

import { carId } from '../../../../server/seeds/ids';
import { CameraBox } from './CameraBox';

const mockStop = jest.fn();
jest.mock('@/platform/heavy/LiveCamera', () => ({
  LiveCamera({ ref, onReady }: LiveCameraProps) {
    mockUseEffect(onReady, [onReady]);
    mockUseImperativeHandle(ref, () => ({
      takePicture: async () => '',
      record: () =>
        new Promise<Recording>((resolve) =>
          mockStop.mockImplementation(() =>
            resolve({ uri: 'data:video/mp4;base64,AAAA', type: 'video/mp4' }),
          ),
        ),
      stopRecording: mockStop,
    }));
    return null;
  },
}));
jest.mock('@/platform/heavy/Video', () => ({ Video: () => null }));

const { network } = useLocalServer();
beforeEach(() => signIn('seller@example.com'));
afterEach(async () => {
  jest.useRealTimers();
  await signOut();
});

const add = jest.fn();

async function open() {
  const listing = { kind: 'car', id: carId(1), vin: 'TS09CD5678', add };
  renderScreen(CameraBox, listing, 'Wizard');
  await findAndPress('Start recording');
}

it('keeps a recording that could not be saved for another try, and adds it once', async () => {
  await open();
  await findAndPress('Stop recording');
  add.mockRejectedValueOnce(new Error('refused'));
  await findAndPress('Use this video');
  await screen.findByText("Couldn't upload video");
  press('Use this video');
  press('Use this video');
  await screen.findByText('Video Uploaded');
  const url = expect.stringMatching(/\/carvideos\/TS09CD5678\/\d{13}[A-Za-z0-9]{10}$/);
  expect(add.mock.calls).toEqual([[url], [url]]);
  expect(network.requests.filter((request) => request.startsWith('PUT'))).toHaveLength(1);
  await waitFor(() => expect(whereabouts()).toBe('Wizard'));
});

it('ends a recording by itself after 50 seconds', async () => {
  await open();
  jest.useFakeTimers();
  mockStop.mockClear();
  await findAndPress('Stop recording');
  await screen.findByRole('button', { name: 'Use this video' });
  press('Discard this video');
  await findAndPress('Start recording');
  mockStop.mockClear();
  await act(() => jest.advanceTimersByTimeAsync(49_000));
  expect(screen.getByText('00:49')).toBeTruthy();
  expect(mockStop).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(mockStop).toHaveBeenCalledTimes(1);
});
