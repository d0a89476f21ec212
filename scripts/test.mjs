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
run('npx', ['tsc', '--noEmit']);
run('npx', ['eslint', '.', '--max-warnings', '0']);
run('npx', ['prettier', '--check', '--log-level', 'warn', '.']);
run('npx', ['jest']);
if (!chromium) {
  console.error('The browser journeys need Chromium: apt-get install chromium, or name yours in CHROMIUM.');
  process.exit(1);
}
buildWebApp();
run('npx', ['playwright', 'test'], { env: { ...process.env, CHROMIUM: chromium } });
