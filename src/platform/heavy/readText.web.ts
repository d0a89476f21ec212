import { createWorker, OEM, type Worker } from 'tesseract.js';
import { version } from 'tesseract.js/package.json';

/** The reader's program and what it knows of English, several megabytes, come from the app itself. */
const FILES = `${window.location.origin}/readers/tesseract.js-${version}`;

let reader: Promise<Worker> | undefined;

/** The package tells of a failed download only by the handler: its promise would stay open. */
const openReader = () =>
  new Promise<Worker>((resolve, reject) => {
    const places = { workerPath: `${FILES}/worker.min.js`, corePath: FILES, langPath: FILES };
    createWorker('eng', OEM.LSTM_ONLY, { ...places, cacheMethod: 'none', errorHandler: reject }).then(
      resolve,
      reject,
    );
  });

export async function readText(picture: string): Promise<string[]> {
  reader ??= openReader();
  try {
    const { data } = await (await reader).recognize(picture, {}, { blocks: true });
    return (data.blocks ?? []).map(({ text }) => text);
  } catch (error) {
    // The next picture gets another one, as when the network is back.
    closeTextReader();
    throw error;
  }
}

export function closeTextReader() {
  reader?.then(
    (worker) => worker.terminate(),
    () => undefined,
  );
  reader = undefined;
}
