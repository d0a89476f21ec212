import { useSyncExternalStore } from 'react';

interface ShownAlert {
  title: string;
  message: string;
  buttons: readonly string[];
  answer: (button: string) => void;
}

/** Where the platform has no alert of its own, the app draws the first of these; the others wait. */
let waiting: readonly ShownAlert[] = [];
const listeners = new Set<() => void>();

function change(alerts: readonly ShownAlert[]) {
  waiting = alerts;
  listeners.forEach((tell) => tell());
}

export const enqueueAlert = (alert: Omit<ShownAlert, 'answer'>) =>
  new Promise<string>((resolve) => {
    const answer = (button: string) => {
      change(waiting.slice(1));
      resolve(button);
    };
    change([...waiting, { ...alert, answer }]);
  });

export const useFirstAlert = () =>
  useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    () => waiting[0],
  );
