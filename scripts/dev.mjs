import { spawn } from 'node:child_process';

import { installPackages } from './install.mjs';

installPackages();

/** Live reload for the app and for the local server; Expo prints the code to scan with a phone. */
const port = Number(process.env.PORT ?? 4000);
const children = [
  spawn('npx', ['tsx', 'watch', 'server/main.ts'], {
    stdio: 'inherit',
    env: { ...process.env, PORT: String(port + 1) },
  }),
  spawn('npx', ['expo', 'start', '--web', '--port', String(port)], { stdio: 'inherit' }),
];
for (const child of children) child.on('exit', () => children.forEach((other) => other.kill()));
