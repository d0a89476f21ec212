import { ApiError } from './errors';

const LONGEST_SILENCE = 30_000;

/**
 * Fails work over the network once nothing has been heard of it for 30 seconds; `heard` starts the time anew. On Android
 * a request to a silent server would never end by itself.
 */
export function endAfterSilence<Result>(
  work: (signal: AbortSignal, heard: () => void) => Promise<Result>,
): Promise<Result> {
  const controller = new AbortController();
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const heard = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        reject(new ApiError('No answer in time'));
        controller.abort();
      }, LONGEST_SILENCE);
    };
    heard();
    work(controller.signal, heard)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}
