/** Phones run no timers while the app is away: at its return all that are due fire before what has come is read. */
const MUCH_LATER = 1000;

/**
 * Fails work once nothing has been heard of it for so long; `heard` starts the time anew, as does a return to the app. On
 * Android a request to a silent server would never end by itself.
 */
export function endAfterSilence<Result>(
  work: (signal: AbortSignal, heard: () => void) => Promise<Result>,
  longest = 30_000,
): Promise<Result> {
  const controller = new AbortController();
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const heard = () => {
      clearTimeout(timer);
      const due = Date.now() + longest;
      timer = setTimeout(() => {
        if (Date.now() > due + MUCH_LATER) return heard();
        reject(new Error('No answer in time'));
        controller.abort();
      }, longest);
    };
    heard();
    work(controller.signal, heard)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}
