import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Tells whether the user still has the component before them: late answers move nobody who has gone on. */
export function useStillHere() {
  const { isFocused } = useNavigation();
  const here = useRef(false);
  useEffect(() => {
    here.current = true;
    return () => {
      here.current = false;
    };
  }, []);
  return () => here.current && isFocused();
}
