import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { playSound, type Playback } from '@/platform/playSound';

interface Recording {
  key: string;
  stopper: AbortController;
  /** Missing while it loads. */
  playback?: Playback;
}

/**
 * Recordings in a list, of which one plays at a time: a press on it pauses and resumes it, one on another takes its
 * place. It stops when the screen is left. `playing` is the key of the row that sounds now.
 */
export function useRecordings() {
  const current = useRef<Recording>(undefined);
  const [playing, setPlaying] = useState<string>();
  const onView = useIsFocused();
  useEffect(() => {
    if (onView) return () => current.current?.stopper.abort();
  }, [onView]);

  async function start(key: string, address: string) {
    current.current?.stopper.abort();
    const recording: Recording = { key, stopper: new AbortController() };
    current.current = recording;
    setPlaying(key);
    const onEnd = () => {
      if (current.current !== recording) return;
      current.current = undefined;
      setPlaying(undefined);
    };
    // Also while it loads, when there is nothing yet that could end.
    recording.stopper.signal.addEventListener('abort', onEnd);
    try {
      recording.playback = await playSound({ load: () => address, signal: recording.stopper.signal, onEnd });
    } catch (error) {
      console.warn("Couldn't play a recording:", error);
      onEnd();
    }
  }

  function press(key: string, address: string) {
    const recording = current.current;
    if (recording?.key !== key) return void start(key, address);
    if (!recording.playback) return recording.stopper.abort();
    if (playing) recording.playback.pause();
    else recording.playback.resume();
    setPlaying(playing ? undefined : key);
  }

  return { playing, press };
}
