import type { PlayedSound } from './playSound';

export async function playSound({ load, signal, onEnd }: PlayedSound) {
  const audio = new Audio();
  // Some browsers let only a player sound that was touched within the press; what it plays may come later.
  audio.load();
  audio.src = `data:audio/mpeg;base64,${await load()}`;
  if (!signal.aborted) await audio.play();
  if (signal.aborted) {
    audio.pause();
    return false;
  }
  signal.addEventListener('abort', () => audio.pause());
  // Both its end and the browser's own stop button pause it.
  audio.addEventListener('pause', onEnd, { once: true });
  return true;
}
