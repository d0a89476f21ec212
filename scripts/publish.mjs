import { existsSync } from 'node:fs';
import { loadEnvFile } from 'node:process';

import { buildWebApp } from './build.mjs';
import { installPackages } from './install.mjs';

/** The browser app as the operator serves it; app.config.ts names the settings that are missing. */
installPackages();
Object.assign(process.env, { APP_ENV: 'production', APP_PLATFORM: 'web' });
// What the terminal says holds over the file.
if (existsSync('.env')) loadEnvFile();
buildWebApp();
console.log('The app is in dist/. README.md says how to serve it.');
