import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

const INSTALLED = 'node_modules/.package-lock.json';

/** Installs the packages on a fresh clone, and again after the lock file has changed. */
export function installPackages() {
  if (existsSync(INSTALLED) && statSync(INSTALLED).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  console.log('Installing packages …');
  // The npm that has started us, by a name that every system takes.
  const npm = process.env.npm_execpath;
  const [command, ...first] = npm ? [process.execPath, npm] : ['npm'];
  finish(
    spawnSync(command, [...first, 'ci', '--no-audit', '--no-fund', '--loglevel=error'], { stdio: 'inherit' }),
  );
}

const packages = { playwright: '@playwright/test', tsc: 'typescript' };

/**
 * The command that starts an installed program. What npm links to it differs from system to system, and npx would leave it
 * running when it is told to stop.
 */
export function commandOf(name) {
  const folder = join('node_modules', packages[name] ?? name);
  const { bin } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return [process.execPath, join(folder, bin[name] ?? bin)];
}

/** Runs an installed program to its end; its failure is ours. */
export function run(name, args, options = {}) {
  const [command, file] = commandOf(name);
  finish(spawnSync(command, [file, ...args], { stdio: 'inherit', ...options }));
}

function finish({ status }) {
  if (status !== 0) process.exit(status ?? 1);
}
