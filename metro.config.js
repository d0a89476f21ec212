const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const { app } = require('./src/config/settings.json');

const config = getDefaultConfig(__dirname);

// Phones keep React Native's fetch: of an answer that breaks off, Expo's own gives the first half on Android, as a whole.
process.env.EXPO_PUBLIC_USE_RN_FETCH = 'true';

// The settings are compiled into the bundle, and Metro would serve a stale one after they change.
config.cacheVersion = [...Object.keys(app), 'EXPO_PUBLIC_USE_RN_FETCH']
  .map((name) => process.env[name])
  .join('\n');

config.resolver.assetExts.push('woff2');

// Browsers get the icons that the app names; the list of all there are would be a tenth of the first script.
const icons = path.join(__dirname, 'src/assets/fonts/Ionicons.json');
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name.endsWith('glyphmaps/Ionicons.json')
    ? { type: 'sourceFile', filePath: icons }
    : context.resolveRequest(context, name, platform);

module.exports = config;
