import { File, Paths } from 'expo-file-system';

import { getBlob, removeFile } from './files';
import { systemAlert } from './systemAlert';

export interface Sound {
  /** Gives its address; a data address holds an MP3. */
  load: () => string | Promise<string>;
  /** Once aborted, it stops, or never starts. */
  signal: AbortSignal;
  /** The sound is over, to its end or stopped; not when it pauses. */
  onEnd: () => void;
}

export interface Playback {
  pause: () => void;
  resume: () => void;
}

/** Gives how to pause it, once it plays; nothing when it was stopped before. */
export async function playSound({ load, signal, onEnd }: Sound): Promise<Playback | undefined> {
  const source = await load();
  const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio');
  const file = source.startsWith('data:') ? await keep(source) : undefined;
  if (file && !file.exists) {
    await systemAlert('Error', 'The audio file could not be found.');
    return undefined;
  }
  // Who asks to hear something wants to, whatever the ringer says.
  await setAudioModeAsync({ playsInSilentMode: true });
  const cleanUp = () => file && removeFile(file.uri);
  if (signal.aborted) {
    cleanUp();
    return undefined;
  }

  const player = createAudioPlayer(file?.uri ?? source);
  const end = () => {
    signal.removeEventListener('abort', end);
    // What it has still to report comes later.
    reports.remove();
    // Pausing gives the sound back to other apps, removing takes the player off a list, and only then may it go.
    player.pause();
    player.remove();
    player.release();
    cleanUp();
    onEnd();
  };
  signal.addEventListener('abort', end);
  const reports = player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    if (error) console.warn(error);
    if (didJustFinish || error) end();
  });
  player.play();
  return { pause: () => player.pause(), resume: () => player.play() };
}

/** Phones play files and addresses only. The sound stays in the app's cache while it plays. */
async function keep(data: string) {
  const file = new File(Paths.cache, `${Date.now()}.mp3`);
  file.write(await getBlob(data));
  return file;
}
