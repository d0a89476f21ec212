import { copyFileSync, existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

/** What the browser's readers of text and barcodes fetch when a camera opens. The worker chooses one of the cores. */
const readers = {
  'tesseract.js': [
    'tesseract.js/dist/worker.min.js',
    'tesseract.js-core/tesseract-core-lstm.wasm.js',
    'tesseract.js-core/tesseract-core-simd-lstm.wasm.js',
    'tesseract.js-core/tesseract-core-relaxedsimd-lstm.wasm.js',
    '@tesseract.js-data/eng/4.0.0_best_int/eng.traineddata.gz',
  ],
  'zxing-wasm': ['zxing-wasm/dist/reader/zxing_reader.wasm'],
};

/** Puts them among the public files. Browsers keep them for good, so their folders bear the version. */
export function copyReaders() {
  const folders = Object.entries(readers).map(([name, files]) => {
    const { version } = JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8'));
    return { folder: `public/readers/${name}-${version}`, files };
  });
  if (folders.every(({ folder }) => existsSync(folder))) return;
  rmSync('public/readers', { recursive: true, force: true });
  for (const { folder, files } of folders) {
    mkdirSync(folder, { recursive: true });
    for (const file of files) copyFileSync(`node_modules/${file}`, `${folder}/${file.split('/').pop()}`);
  }
}
