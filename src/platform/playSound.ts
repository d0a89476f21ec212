import { File, Paths } from 'expo-file-system';

import { getBlob, removeFile } from './files';
import { systemAlert } from './systemAlert';

export interface PlayedSound {
  /** Gives an MP3 as base64 text. */
  load: () => Promise<string>;
  /** Once aborted, it stops, or never starts. */
  signal: AbortSignal;
  /** The sound is over, to its end or stopped. */
  onEnd: () => void;
}

/** Tells whether it plays now. The sound stays in the app's cache while it does. */
export async function playSound({ load, signal, onEnd }: PlayedSound) {
  const bytes = await getBlob(`data:audio/mpeg;base64,${await load()}`);
  const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio');
  if (signal.aborted) return false;

  const file = new File(Paths.cache, `${Date.now()}.mp3`);
  file.write(bytes);
  if (!file.exists) {
    await systemAlert('Error', 'The audio file could not be found.');
    return false;
  }
  // Who asks to hear something wants to, whatever the ringer says.
  await setAudioModeAsync({ playsInSilentMode: true });
  const player = createAudioPlayer(file.uri);
  const end = () => {
    signal.removeEventListener('abort', end);
    player.remove();
    removeFile(file.uri);
    onEnd();
  };
  signal.addEventListener('abort', end);
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => didJustFinish && end());
  player.play();
  return true;
}
