import { useRef, useState } from 'react';

import { holdUser } from './useAction';

/** As `useAction`, for the rows of a list: one run at a time for each `id`, and others beside it. */
export function useRowAction<Input extends { id: string }>(
  work: (input: Input) => Promise<unknown>,
  failed: (error: unknown, input: Input) => void,
) {
  const running = useRef(new Set<string>());
  const [busy, setBusy] = useState<readonly string[]>([]);

  const run = (input: Input) => {
    if (running.current.has(input.id)) return;
    running.current.add(input.id);
    setBusy([...running.current]);
    const isSameUser = holdUser();
    void Promise.resolve(input)
      .then(work)
      .catch((error: unknown) => {
        if (isSameUser()) failed(error, input);
      })
      .finally(() => {
        running.current.delete(input.id);
        setBusy([...running.current]);
      });
  };
  return { run, isBusy: (id: string) => busy.includes(id) };
}
