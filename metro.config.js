const { getDefaultConfig } = require('expo/metro-config');

const settings = require('./src/config/settings.json');

const config = getDefaultConfig(__dirname);

// The settings are compiled into the bundle, and Metro would serve a stale one after they change.
config.cacheVersion = Object.keys(settings)
  .map((name) => process.env[name])
  .join('\n');

module.exports = config;
