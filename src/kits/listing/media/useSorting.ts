import { useState } from 'react';

import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { texts, type Media, type MediaPart } from './mediaParts';

/** What the tiles are there to be chosen for; without one, a press shows them. */
type Sorting = 'delete' | 'cover';

export type SaveMedia = (change: (held: Media) => Partial<Media>) => Promise<unknown>;

/** Deleting from a listing's photos or videos, and choosing the photo that stands for it. */
export function useSorting(part: MediaPart, media: Media, save: SaveMedia, clearsMarks = false) {
  const { one, many } = texts[part];
  const [mode, setMode] = useState<Sorting>();
  const [marked, setMarked] = useState<string[]>([]);
  const [newCover, setNewCover] = useState<string>();

  const savedCover = part === 'photos' ? media.cover : undefined;
  const cover = mode === 'cover' ? (newCover ?? savedCover) : savedCover;
  const goes = (url: string) => url !== savedCover && marked.includes(url);
  const left = media[part].filter(({ url }) => !goes(url)).length;

  const store = useAction(
    async () => {
      if (mode === 'cover') {
        await save(() => ({ cover }));
        successToast('Thumbnail Updated');
      } else {
        await save((held) => ({ [part]: held[part].filter(({ url }) => !goes(url)) }));
        successToast(`${left > 1 ? many : one}  Deleted`);
      }
      setMode(undefined);
    },
    () => {
      errorToast('Something Went Wrong');
      setMode(undefined);
    },
  );

  return {
    mode,
    cover,
    start(next: Sorting) {
      setNewCover(undefined);
      setMode(next);
    },
    cancel() {
      if (clearsMarks) setMarked([]);
      setMode(undefined);
    },
    isChosen: (url: string) => (mode === 'cover' ? url === cover : goes(url)),
    choose(url: string) {
      if (mode === 'cover') return setNewCover(url);
      if (url === savedCover) return errorToast("Thumbnail can't be deleted");
      setMarked(marked.includes(url) ? marked.filter((other) => other !== url) : [...marked, url]);
    },
    canSave: mode === 'cover' ? Boolean(cover) : left < media[part].length,
    save: () => store.run(),
    saving: store.busy,
  };
}
