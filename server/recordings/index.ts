import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Sound and video that no code here could draw: made once with a speech program and ffmpeg. */
export const recording = (name: 'voice.mp3' | 'around.mp4' | 'inside.mp4') =>
  new Uint8Array(readFileSync(join(__dirname, name)));
