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

const singleFiles = [
  ...['index.ts', 'app.config.ts', 'metro.config.js', 'babel.config.js', 'package-lock.json'],
  'scripts/build.mjs',
];

/** Everything that the browser app is made of, settings included. */
function fingerprint() {
  const hash = createHash('sha256');
  for (const file of [...singleFiles, ...filesIn('src').sort(), ...filesIn('public').sort()]) {
    hash.update(file).update(readFileSync(file));
  }
  const { app } = JSON.parse(readFileSync('src/config/settings.json', 'utf8'));
  hash.update(JSON.stringify([...Object.keys(app), 'APP_ENV'].map((name) => process.env[name] ?? null)));
  return hash.digest('hex');
}

/** The app runs its own code only: what somebody else may have got into a page does nothing. */
function securityHeaders(page) {
  const inline = [...page.matchAll(/<script>([^]*?)<\/script>/g)].map(
    ([, code]) => `'sha256-${createHash('sha256').update(code).digest('base64')}'`,
  );
  const policy = [
    // The camera's readers are WebAssembly.
    ['script-src', "'self'", "'wasm-unsafe-eval'", ...inline],
    ['object-src', "'none'"],
    ['base-uri', "'none'"],
    // A wide window shows the app in a frame.
    ['frame-ancestors', "'self'"],
  ];
  return {
    'Content-Security-Policy': policy.map((rule) => rule.join(' ')).join('; '),
    'X-Content-Type-Options': 'nosniff',
  };
}

/** Builds the browser app into dist/, unless what is there was built from the same sources and settings. */
export function buildWebApp() {
  copyReaders();
  const sources = fingerprint();
  if (existsSync(MARK) && readFileSync(MARK, 'utf8') === sources) return;
  console.log('Building the browser app …');
  run('expo', ['export', '--platform', 'web', '--output-dir', 'dist'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {
      ...process.env,
      // The demo and the journeys never talk to the operator's own server.
      EXPO_NO_DOTENV: '1',
      // Leaves out what nobody imports: a tenth of the JavaScript that the first screen waits for.
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: 'true',
      EXPO_UNSTABLE_TREE_SHAKING: 'true',
    },
  });
  const page = readFileSync('dist/index.html', 'utf8');
  // See src/platform/sharedCode.web.ts.
  const later = page.replace(
    /<script src="([^"]*__common[^"]*)" defer><\/script>/,
    '<link rel="prefetch" as="script" href="$1">',
  );
  writeFileSync('dist/index.html', later);
  writeFileSync('dist/headers.json', JSON.stringify(securityHeaders(later), null, 2));
  writeFileSync(MARK, sources);
}
