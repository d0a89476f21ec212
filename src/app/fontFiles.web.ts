import ionicons from '@/assets/fonts/Ionicons.woff2';
import light from '@/assets/fonts/Poppins_300Light.woff2';
import regular from '@/assets/fonts/Poppins_400Regular.woff2';
import medium from '@/assets/fonts/Poppins_500Medium.woff2';
import semiBold from '@/assets/fonts/Poppins_600SemiBold.woff2';
import bold from '@/assets/fonts/Poppins_700Bold.woff2';

/** The same fonts with only the characters and icons that the app uses; `npm run art` makes them. */
export const fontFiles = {
  'Poppins-Light': light,
  'Poppins-Regular': regular,
  'Poppins-Medium': medium,
  'Poppins-SemiBold': semiBold,
  'Poppins-Bold': bold,
  // Under this name, the icon package finds its font loaded and leaves its own file alone.
  ionicons,
};
