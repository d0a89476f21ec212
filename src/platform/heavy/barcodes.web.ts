import { BarcodeDetector, prepareZXingModule, ZXING_WASM_VERSION } from 'barcode-detector/ponyfill';

interface Detector {
  detect: (picture: HTMLVideoElement) => Promise<{ rawValue: string; boundingBox: DOMRectReadOnly }[]>;
}

let detector: Detector | undefined;

/** The browser's own reader where it has one; else one whose program comes from the app, not from elsewhere. */
function makeDetector(): Detector {
  const { BarcodeDetector: Own } = globalThis as { BarcodeDetector?: new () => Detector };
  if (Own) return new Own();
  prepareZXingModule({
    overrides: { locateFile: (file: string) => `/readers/zxing-wasm-${ZXING_WASM_VERSION}/${file}` },
  });
  return new BarcodeDetector();
}

export const findBarcodes = (picture: HTMLVideoElement) => (detector ??= makeDetector()).detect(picture);
