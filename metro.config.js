const { getDefaultConfig } = require('expo/metro-config');

const { app, optional } = require('./src/config/settings.json');

const config = getDefaultConfig(__dirname);

// The settings are compiled into the bundle, and Metro would serve a stale one after they change.
config.cacheVersion = Object.keys({ ...app, ...optional })
  .map((name) => process.env[name])
  .join('\n');

config.resolver.assetExts.push('woff2');

module.exports = config;
