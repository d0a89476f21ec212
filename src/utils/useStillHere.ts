import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/** Tells whether the user still has the component before them: late answers move nobody who has gone on. */
export function useStillHere() {
  const screen = useContext(NavigationContext);
  const here = useRef(false);
  useEffect(() => {
    here.current = true;
    return () => {
      here.current = false;
    };
  }, []);
  // What belongs to no screen always is on view.
  return () => here.current && (screen?.isFocused() ?? true);
}
