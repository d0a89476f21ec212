import { useRef, useState } from 'react';

import { useStillHere } from './useStillHere';

let signOuts = 0;
/** The user signs out: what is on its way, and how it ends, concerns nobody who comes after. */
export const forgetActions = () => {
  signOuts += 1;
};

/** Tells later whether the user is still the same. Within a hook, React's compiler takes `signOuts` for a constant. */
export const holdUser = () => {
  const begunIn = signOuts;
  return () => begunIn === signOuts;
};

/**
 * Work behind a save, send or pay button. A press while it runs does nothing, and `busy` ends however the
 * work does. `current` is what it runs for, to mark one row of a list. `done` gets what the work has brought, for as
 * long as the same user has the same screen before them: there it moves people on.
 */
export function useAction<Input = void, Result = unknown>(
  work: (input: Input) => Promise<Result>,
  failed: (error: unknown, input: Input) => void,
  done?: (result: Result, input: Input) => void,
) {
  // Two presses can come before the button is drawn again, so the state alone can't refuse the second.
  const running = useRef(false);
  const [state, setState] = useState<{ busy: boolean; current?: Input }>({ busy: false });
  const isHere = useStillHere();

  const run = (input: Input) => {
    if (running.current) return;
    running.current = true;
    setState({ busy: true, current: input });
    const isSameUser = holdUser();
    void Promise.resolve(input)
      .then(work)
      .then(
        (result) => {
          if (isSameUser() && isHere()) done?.(result, input);
        },
        (error: unknown) => {
          if (isSameUser()) failed(error, input);
        },
      )
      // What goes wrong afterwards is no failure of the work.
      .catch(console.warn)
      .finally(() => {
        running.current = false;
        setState({ busy: false });
      });
  };
  return { run, ...state };
}
