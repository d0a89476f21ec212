import { useSyncExternalStore } from 'react';

export interface OpenedFile {
  /** The local address. */
  address: string;
  type: string;
}

/** What an iPhone shows of its files, where no other app can be asked for that. `app/overlays/OpenedFile` draws it. */
let opened: OpenedFile | undefined;
const listeners = new Set<() => void>();

/** Without a file, closes the one that is open. */
export function showFile(file?: OpenedFile) {
  opened = file;
  listeners.forEach((tell) => tell());
}

export const useOpenedFile = () =>
  useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    () => opened,
  );
