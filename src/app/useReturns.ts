import { useEffect } from 'react';
import { AppState } from 'react-native';

import { retryFailed } from '@/api/queryClient';
import { onNetworkBack } from '@/platform/network';
import { store } from '@/store';
import { backInTouch, useReadAgain } from '@/store/useReadAgain';

let telling: ReturnType<typeof setTimeout> | undefined;

/** Front, network and socket often come back together: that is told once, after the last of them. */
export function tellReturn() {
  clearTimeout(telling);
  telling = setTimeout(() => store.dispatch(backInTouch()), 500);
}

/** Tells everybody when the app comes to the front or the network is back. */
export function useReturns() {
  useReadAgain(() => void retryFailed());
  useEffect(() => {
    let inBackground = false;
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active' && inBackground) tellReturn();
      // On iOS a system dialog makes the app "inactive" for a moment.
      if (state !== 'inactive') inBackground = state === 'background';
    });
    const stopListening = onNetworkBack(tellReturn);
    return () => {
      appState.remove();
      stopListening();
    };
  }, []);
}
