import type { ExpoConfig } from 'expo/config';

import settings from './src/config/settings.json';

const settingNames = Object.keys(settings);
const missing = settingNames.filter((name) => !process.env[name]);
if (process.env.APP_ENV === 'production' && missing.length > 0) {
  throw new Error(`A production build needs these settings in its environment: ${missing.join(', ')}`);
}

const config: ExpoConfig = {
  name: 'vantrel',
  slug: 'vantrel',
  scheme: 'vantrel',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'com.vantrelin.ios', supportsTablet: false },
  android: { package: 'com.vantrelin' },
  web: { bundler: 'metro', output: 'single' },
  // Android tells an app of WhatsApp only when it asks for it by name.
  plugins: [['react-native-share', { android: ['com.whatsapp'] }]],
  experiments: { reactCompiler: true },
  extra: Object.fromEntries(settingNames.map((name) => [name, process.env[name]])),
};

export default config;
