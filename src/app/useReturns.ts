import { useEffect } from 'react';
import { AppState } from 'react-native';

import { retryFailed } from '@/api/queryClient';
import { onNetworkBack } from '@/platform/network';
import { store } from '@/store';
import { backInTouch, useReadAgain } from '@/store/useReadAgain';

/** Tells everybody when the app comes to the front or the network is back. */
export function useReturns() {
  useReadAgain(() => void retryFailed());
  useEffect(() => {
    const tell = () => void store.dispatch(backInTouch());
    let inBackground = false;
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active' && inBackground) tell();
      // On iOS a system dialog makes the app "inactive" for a moment.
      if (state !== 'inactive') inBackground = state === 'background';
    });
    const stopListening = onNetworkBack(tell);
    return () => {
      appState.remove();
      stopListening();
    };
  }, []);
}
