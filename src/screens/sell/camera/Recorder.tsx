import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { removeFile } from '@/platform/files';
import type { CameraHandle, Recording } from '@/platform/heavy/LiveCamera';
import { nativeDriver } from '@/platform/nativeDriver';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useStillHere } from '@/utils/useStillHere';

import { styles } from './CameraBox.styles';
import { CameraFrame } from '../frame/CameraFrame';
import { Shutter } from '../frame/Shutter';

const LONGEST = 50_000;

export function Recorder({ onRecorded }: { onRecorded: (recording: Recording) => void }) {
  const camera = useRef<CameraHandle>(null);
  const isHere = useStillHere();
  const stop = () => camera.current?.stopRecording();

  const record = useAction(
    async () => {
      const recording = await camera.current?.record();
      if (!recording) return;
      if (isHere()) onRecorded(recording);
      else removeFile(recording.uri);
    },
    () => isHere() && errorToast(SOMETHING_WENT_WRONG),
  );

  return (
    <CameraFrame ref={camera} films>
      {record.busy && <RecordingTime onLimit={stop} />}
      <Shutter
        label={record.busy ? 'Stop recording' : 'Start recording'}
        stops={record.busy}
        onPress={() => (record.busy ? stop() : record.run())}
      />
    </CameraFrame>
  );
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Counts from the start of a recording and ends it in time. */
function RecordingTime({ onLimit }: { onLimit: () => void }) {
  const { top } = useSafeAreaInsets();
  const [seconds, setSeconds] = useState(0);
  const [place] = useState(() => new Animated.Value(-120));
  const end = useEffectEvent(onLimit);
  useEffect(() => {
    Animated.timing(place, { toValue: 0, duration: 300, useNativeDriver: nativeDriver }).start();
    const ticker = setInterval(() => setSeconds((before) => before + 1), 1000);
    const limit = setTimeout(() => end(), LONGEST);
    return () => {
      clearInterval(ticker);
      clearTimeout(limit);
    };
  }, [place]);
  return (
    <Animated.View style={[styles.time, { top: top + 20, transform: [{ translateX: place }] }]}>
      <Text role="timer" style={styles.timeText}>
        {`${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`}
      </Text>
    </Animated.View>
  );
}
