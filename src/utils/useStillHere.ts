import { useEffect, useRef } from 'react';

/** Tells whether the component is still there, for answers that move the user or speak to them: some come late. */
export function useStillHere() {
  const here = useRef(false);
  useEffect(() => {
    here.current = true;
    return () => {
      here.current = false;
    };
  }, []);
  return () => here.current;
}
