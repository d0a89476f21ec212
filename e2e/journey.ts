import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { test as base } from '@playwright/test';

/** Each worker has servers of its own, so journeys can't disturb one another; each journey starts from the seeds. */
export const test = base.extend<object, { site: { app: string; server: string } }>({
  site: [
    async ({}, use, { workerIndex }) => {
      const port = 4300 + 2 * workerIndex;
      const servers = spawn('npx', ['tsx', 'scripts/serve.ts'], {
        env: { ...process.env, PORT: String(port) },
        stdio: ['ignore', 'pipe', 'inherit'],
        detached: true,
      });
      await once(servers.stdout, 'data');
      await use({ app: `http://localhost:${port}`, server: `http://localhost:${port + 1}` });
      process.kill(-servers.pid!);
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ site }, use) => {
    await fetch(`${site.server}/_standin/reset`, { method: 'POST' });
    await use(site.app);
  },
});

export { expect } from '@playwright/test';
