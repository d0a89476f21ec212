import { createWorker, OEM, PSM, type Worker, type WorkerParams } from 'tesseract.js';
import { version } from 'tesseract.js/package.json';

/** The reader's program and what it knows of English, several megabytes, come from the app itself. */
const FILES = `${window.location.origin}/readers/tesseract.js-${version}`;

/** Few words somewhere in a picture, in light and shadow: the defaults are for pages of a book. */
const settings: Partial<WorkerParams> & Record<string, string> = {
  tessedit_pageseg_mode: PSM.SPARSE_TEXT,
  thresholding_method: '2',
  // It would tell the console of every picture.
  debug_file: '/dev/null',
};

/** Edges and screws are taken for dashes and bars. */
const withoutSigns = (text: string) => text.replace(/[^\p{L}\p{N}\s]/gu, '');

let reader: Promise<Worker> | undefined;
let lastReading: Promise<unknown> | undefined;

async function openReader() {
  const places = { workerPath: `${FILES}/worker.min.js`, corePath: FILES, langPath: FILES };
  const worker = await new Promise<Worker>((resolve, reject) => {
    // The package tells of a failed download only by the handler: its promise stays open.
    const options = { ...places, cacheMethod: 'none', workerBlobURL: false, errorHandler: reject };
    createWorker('eng', OEM.LSTM_ONLY, options).then(resolve, reject);
  });
  await worker.setParameters(settings);
  return worker;
}

export async function readText(picture: string): Promise<string[]> {
  reader ??= openReader();
  try {
    const reading = (await reader).recognize(picture, {}, { blocks: true });
    lastReading = reading;
    const { data } = await reading;
    return (data.blocks ?? []).map(({ text }) => withoutSigns(text));
  } catch (error) {
    // The next picture gets another one, as when the network is back.
    closeTextReader();
    throw error;
  }
}

export function closeTextReader() {
  const closing = reader;
  reader = undefined;
  const close = async () => {
    const worker = await closing;
    // Stopped in the middle of a picture it would stumble over the rest.
    await lastReading?.catch(() => undefined);
    await worker?.terminate();
  };
  close().catch(() => undefined);
}
