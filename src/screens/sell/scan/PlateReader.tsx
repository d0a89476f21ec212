import { useEffect, useEffectEvent, type RefObject } from 'react';

import { removeFile } from '@/platform/files';
import type { CameraHandle } from '@/platform/heavy/LiveCamera';

import { findPlate } from './plate';

/** Between two pictures, in milliseconds; after a failure, as when the reader can't be fetched, longer. */
const PAUSE = 300;
const PAUSE_AFTER_FAILURE = 3000;
const QUALITY = 0.6;

interface PlateReaderProps {
  camera: RefObject<CameraHandle | null>;
  onPlate: (plate: string) => void;
}

/** Looks for a vehicle number in one picture after the other; what it gives ends that. */
function readPlates(camera: PlateReaderProps['camera'], onPlate: (plate: string) => void) {
  let left = false;
  let timer: ReturnType<typeof setTimeout>;
  const reader = import('@/platform/heavy/readText');

  async function look() {
    const picture = await camera.current?.takePicture(QUALITY, 'read');
    if (!picture) return;
    try {
      const plate = findPlate(await (await reader).readText(picture));
      if (plate && !left) onPlate(plate);
    } finally {
      removeFile(picture);
    }
  }
  const next = (pause: number) => {
    if (!left) timer = setTimeout(() => look().then(() => next(PAUSE), failed), pause);
  };
  function failed(error: unknown) {
    if (!left) console.warn('Reading the number plate:', error);
    next(PAUSE_AFTER_FAILURE);
  }
  next(0);

  return () => {
    left = true;
    clearTimeout(timer);
    reader.then(
      ({ closeTextReader }) => closeTextReader(),
      () => undefined,
    );
  };
}

/** Tells the vehicle number that it sees, as long as it's there. It draws nothing. */
export function PlateReader({ camera, onPlate }: PlateReaderProps) {
  const found = useEffectEvent(onPlate);
  useEffect(() => readPlates(camera, (plate) => found(plate)), [camera]);
  return null;
}
