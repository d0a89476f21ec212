import { spawn } from 'node:child_process';

import { buildWebApp } from './build.mjs';
import { installPackages } from './install.mjs';

installPackages();
buildWebApp();

const servers = spawn('npx', ['tsx', 'scripts/serve.ts'], { stdio: 'inherit' });
servers.on('exit', (code) => process.exit(code ?? 0));
process.on('SIGINT', () => servers.kill('SIGINT'));
process.on('SIGTERM', () => servers.kill('SIGTERM'));
