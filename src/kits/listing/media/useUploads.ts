import { useRef, useState } from 'react';

import { uploadBatch } from '@/api/uploads';
import type { PickedFile } from '@/platform/mediaPicker';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { areImages, smallEnough } from './acceptFiles';
import { ONLY_IMAGES, texts, type MediaPart } from './mediaParts';

export const MEGABYTE = 1024 * 1024;
const LARGEST = 10 * MEGABYTE;

export interface UploadSettings {
  /** The beginning of a file's place in the media store. */
  folder: string;
  /** In bytes; larger files are left out. */
  largest?: number;
  /** Pictures of every kind and size, as the picker gives them. */
  takesAll?: boolean;
  /** Writes uploaded files into the record that they belong to. */
  add: (urls: string[]) => Promise<unknown>;
}

/** Brings picked files into a listing. Those that didn't get there are kept for another try. */
export function useUploads(part: MediaPart, settings: UploadSettings) {
  const { folder, largest = LARGEST, takesAll = false, add } = settings;
  const { many } = texts[part];
  const [kept, setKept] = useState<PickedFile[]>([]);
  /** The media store has them, whatever becomes of the listing. */
  const uploaded = useRef(new Map<PickedFile, string>());

  const upload = useAction(
    async (picked: PickedFile[]) => {
      if (part === 'photos' && !takesAll && !(await areImages(picked))) return errorToast(ONLY_IMAGES);
      const files = [...kept, ...(takesAll ? picked : await smallEnough(picked, largest))];
      setKept(files);

      const missing = files.filter((file) => !uploaded.current.has(file));
      await uploadBatch(
        missing,
        (name) => `${folder}${Date.now()}${name}`,
        (file, url) => uploaded.current.set(file, url),
      );
      const urls = files.flatMap((file) => uploaded.current.get(file) ?? []);
      if (urls.length > 0) await add(urls);
      setKept(files.filter((file) => !uploaded.current.has(file)));

      const tell = urls.length > 0 ? successToast : errorToast;
      tell(`${urls.length}/${kept.length + picked.length} ${many} Uploaded`);
    },
    () => errorToast(`Couldn't upload ${many.toLowerCase()}`),
  );

  return {
    busy: upload.busy,
    waiting: kept.length,
    upload: upload.run,
    tryAgain: () => upload.run([]),
  };
}
