import '@/platform/icons';

import { QueryClientProvider } from '@tanstack/react-query';
import { useFonts } from 'expo-font';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { queryClient } from '@/api/queryClient';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { hideSplash } from '@/platform/splash';
import { store } from '@/store';

import { App } from './App';
import { fontFiles } from './fontFiles';
import { askPermissions } from './startUp';

export function Root() {
  const [loaded, failure] = useFonts(fontFiles);
  // A browser shows the text at once and swaps the font in.
  const ready = loaded || failure !== null || Platform.OS === 'web';

  useEffect(() => {
    if (!ready) return;
    hideSplash();
    askPermissions();
  }, [ready]);

  if (!ready) return null;
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <ErrorBoundary>
            <App />
          </ErrorBoundary>
        </QueryClientProvider>
      </Provider>
    </SafeAreaProvider>
  );
}
