import { useRef, useState } from 'react';

/**
 * Work behind a save, send or pay button. A press while it runs does nothing, and `busy` ends however the
 * work does. `current` is what it runs for, to mark one row of a list.
 */
export function useAction<Input = void>(
  work: (input: Input) => Promise<unknown>,
  failed: (error: unknown, input: Input) => void,
) {
  // Two presses can come before the button is drawn again, so the state alone can't refuse the second.
  const running = useRef(false);
  const [state, setState] = useState<{ busy: boolean; current?: Input }>({ busy: false });

  const run = (input: Input) => {
    if (running.current) return;
    running.current = true;
    setState({ busy: true, current: input });
    void Promise.resolve(input)
      .then(work)
      .catch((error: unknown) => failed(error, input))
      .finally(() => {
        running.current = false;
        setState({ busy: false });
      });
  };
  return { run, ...state };
}
