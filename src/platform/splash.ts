import * as SplashScreen from 'expo-splash-screen';

// Left alone, it goes with the first view that the app draws, before the fonts are there.
SplashScreen.preventAutoHideAsync().catch(console.warn);

export const hideSplash = () => SplashScreen.hide();
