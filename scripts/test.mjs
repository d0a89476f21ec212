import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { buildWebApp } from './build.mjs';
import { installPackages, run } from './install.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome'];
const onPath = (process.env.PATH ?? '')
  .split(delimiter)
  .flatMap((folder) => names.map((name) => join(folder, name)));
const chromium = process.env.CHROMIUM ?? onPath.find(existsSync);

installPackages();
// The three checks look only at what has changed since the last time.
const cache = 'node_modules/.cache';
run('tsc', ['--noEmit', '--incremental', '--tsBuildInfoFile', `${cache}/types.tsbuildinfo`]);
run('eslint', ['.', '--max-warnings', '0', '--cache', '--cache-location', `${cache}/eslint/`]);
run('prettier', ['--check', '--log-level', 'warn', '--cache', '.']);
run('jest', []);
if (!chromium) {
  console.error('The browser journeys need Chromium: apt-get install chromium, or name yours in CHROMIUM.');
  process.exit(1);
}
buildWebApp();
const env = { ...process.env, CHROMIUM: chromium };
run('playwright', ['test'], { env });
// The main road of each area, with a server that writes its answers as the operator's real one may.
run('playwright', ['test', '--grep', '@main-road'], { env: { ...env, DIALECT: 'loose' } });
