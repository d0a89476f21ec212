import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Returns true when it has dealt with the system's Back, which then goes no further. */
export type BackAction = () => boolean;

/** Takes the system's Back while `active`. Of several, the last to become active is asked first. */
export function useBackAction(onBack: BackAction, active = true) {
  const handle = useEffectEvent(onBack);
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handle());
    return () => subscription.remove();
  }, [active]);
}
