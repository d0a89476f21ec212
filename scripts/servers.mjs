import { spawn } from 'node:child_process';

import { commandOf } from './install.mjs';

/**
 * Runs installed programs side by side until one of them ends, or somebody ends us. The last one has the keyboard.
 */
export function serve(...programs) {
  const children = programs.map(([name, args, env], index) => {
    const [command, file] = commandOf(name);
    return spawn(command, [file, ...args], {
      stdio: [index === programs.length - 1 ? 'inherit' : 'ignore', 'inherit', 'inherit'],
      env: { ...process.env, ...env },
    });
  });
  const end = () => children.forEach((child) => child.kill());
  for (const child of children) {
    child.on('exit', (code) => {
      process.exitCode ||= code ?? 0;
      end();
    });
  }
  process.on('SIGINT', end);
  process.on('SIGTERM', end);
}
