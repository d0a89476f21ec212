import { QueryClientProvider } from '@tanstack/react-query';
import { loadAsync, useFonts } from 'expo-font';
import { useEffect } from 'react';
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { queryClient } from '@/api/queryClient';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { hideSplash } from '@/platform/splash';
import { store } from '@/store';

import { App } from './App';
import { fontFiles } from './fontFiles';
import { askPermissions } from './startUp';

// A browser shows the text at once and swaps the fonts in. Announced before the first drawing, they count as loaded;
// the icon package would fetch a file of its own otherwise.
if (Platform.OS === 'web') loadAsync(fontFiles).catch(console.warn);

const { width, height } = Dimensions.get('window');

/** Without these nothing is drawn until the edges are measured. Browsers tell them no sooner, and mostly have none. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function Root() {
  const [loaded, failure] = useFonts(fontFiles);
  const ready = loaded || failure !== null;

  useEffect(() => {
    if (!ready) return;
    hideSplash();
    askPermissions();
  }, [ready]);

  if (!ready) return null;
  return (
    <SafeAreaProvider initialMetrics={firstMetrics}>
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
