import type { Playback, Sound } from './playSound';

export async function playSound({ load, signal, onEnd }: Sound): Promise<Playback | undefined> {
  const audio = new Audio();
  // Some browsers let only a player sound that was touched within the press; what it plays may come later.
  audio.load();
  audio.src = await load();
  if (!signal.aborted) await audio.play();
  if (signal.aborted) {
    audio.pause();
    return undefined;
  }

  let held = false;
  const end = () => {
    signal.removeEventListener('abort', end);
    audio.removeEventListener('pause', endUnlessHeld);
    audio.removeEventListener('error', end);
    // Or the browser's own play button would start it again, unseen by the app.
    audio.removeAttribute('src');
    audio.load();
    onEnd();
  };
  // Its end pauses it too, and so does the browser's own stop button.
  const endUnlessHeld = () => audio.paused && !held && end();
  signal.addEventListener('abort', end);
  audio.addEventListener('pause', endUnlessHeld);
  audio.addEventListener('error', end);
  return {
    pause: () => {
      held = true;
      audio.pause();
    },
    resume: () => {
      held = false;
      audio.play().catch(end);
    },
  };
}
