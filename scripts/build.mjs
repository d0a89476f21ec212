import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from './install.mjs';
import { copyReaders } from './readers.mjs';

const MARK = 'dist/.built-from';

const filesIn = (folder) =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile() && !entry.name.includes('.test.'))
    .map((entry) => join(entry.parentPath, entry.name));

/** Everything that the browser app is made of, settings included. */
function fingerprint() {
  const hash = createHash('sha256');
  const single = ['index.ts', 'app.config.ts', 'metro.config.js', 'babel.config.js', 'package-lock.json'];
  for (const file of [...single, ...filesIn('src').sort(), ...filesIn('public').sort()]) {
    hash.update(file).update(readFileSync(file));
  }
  const { app } = JSON.parse(readFileSync('src/config/settings.json', 'utf8'));
  hash.update(JSON.stringify([...Object.keys(app), 'APP_ENV'].map((name) => process.env[name] ?? null)));
  return hash.digest('hex');
}

/** Builds the browser app into dist/, unless what is there was built from the same sources. */
export function buildWebApp() {
  copyReaders();
  const sources = fingerprint();
  if (existsSync(MARK) && readFileSync(MARK, 'utf8') === sources) return;
  console.log('Building the browser app …');
  run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    // Leaves out what nobody imports: a tenth of the JavaScript that the first screen waits for.
    env: { ...process.env, EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: 'true', EXPO_UNSTABLE_TREE_SHAKING: 'true' },
  });
  const page = readFileSync('dist/index.html', 'utf8');
  // See src/platform/sharedCode.web.ts.
  const later = page.replace(
    /<script src="([^"]*__common[^"]*)" defer><\/script>/,
    '<link rel="prefetch" as="script" href="$1">',
  );
  writeFileSync('dist/index.html', later);
  writeFileSync(MARK, sources);
}
