import { expect, test as base, type Page } from '@playwright/test';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';

/** Each worker has servers of its own, so journeys can't disturb one another; each journey starts from the seeds. */
export const test = base.extend<object, { site: { app: string; server: string } }>({
  site: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads the names out of the braces
    async ({}, use) => {
      // Each worker is a process; several runs at once must not meet either. From 32,768 on, systems hand out ports.
      const port = 20_000 + 2 * (process.pid % 6_000);
      const servers = spawn(process.execPath, ['--import', 'tsx', 'scripts/serve.ts'], {
        env: { ...process.env, PORT: String(port) },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      await once(servers.stdout, 'data');
      await use({ app: `http://localhost:${port}`, server: `http://localhost:${port + 1}` });
      servers.kill();
    },
    { scope: 'worker' },
  ],
  page: async ({ page }, use) => {
    await use(page);
    // A request that is still on its way would fail a journey that has reached its end.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  },
  baseURL: async ({ site, browser }, use) => {
    await fetch(`${site.server}/_standin/reset`, { method: 'POST' });
    await use(site.app);
    // Whoever else took part would go on asking the server during the next journeys.
    for (const context of browser.contexts()) await context.close();
  },
});

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Signs in as a demo account, from wherever the menu's tab can be seen. */
export async function signIn(page: Page, name: string) {
  await tab(page, 'Sign In').click();
  await signInHere(page, name);
}

/** The same on a sign-in screen that is open already. */
export async function signInHere(page: Page, name: string) {
  await fillSignIn(page, name);
  await expect(tab(page, 'Menu')).toBeVisible();
}

/** Where the tabs aren't on view afterwards. */
export async function fillSignIn(page: Page, name: string) {
  await button(page, 'More Sign In Options').click();
  await page.getByPlaceholder('Email Address/User ID').fill(`${name}@example.com`);
  const password = page.getByPlaceholder('Password');
  await password.fill('Vantrel@123');
  await button(page, 'Sign In').click();
  // The page beneath is on view before the sign-in is complete.
  await expect(password).toBeHidden();
}

/** A signed-in sales agent sees the app as the demo dealer does from then on. */
export async function lookAfterDealer(page: Page) {
  await tab(page, 'Dashboard').click();
  await button(page, 'Login As Dealer').click();
  await page.getByPlaceholder('Search By Number').fill('9000000004');
  await button(page, 'Search').click();
  await button(page, 'Login as Dealer').click();
}

/** Opens the app, signs in and goes on to the account's menu. */
export async function openMenu(page: Page, name: string) {
  await page.goto('/');
  await signIn(page, name);
  await tab(page, 'Menu').click();
}

/** Presses a button that leads to the payment page, and one there. Gives the page's address. */
export async function pay(page: Page, name: string | RegExp, outcome: 'Pay' | 'Fail' | 'Leave pending') {
  const opened = page.waitForEvent('popup');
  await button(page, name).click();
  const gateway = await opened;
  await button(gateway, outcome).click();
  return gateway.url();
}

/** What a demo account does somewhere else, such as on the operator's web site. */
export async function sendElsewhere(
  { server }: { server: string },
  name: string,
  method: string,
  path: string,
  body: object,
) {
  const send = async (how: string, where: string, sent: object, token = '') => {
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
    const answer = await fetch(`${server}/api/${where}`, {
      method: how,
      headers,
      body: JSON.stringify(sent),
    });
    // Where there's nothing to tell, the answer may be empty.
    return JSON.parse((await answer.text()) || '{}');
  };
  const account = { type: 'auth', email: `${name}@example.com`, password: 'Vantrel@123', deviceTokens: [] };
  const { token } = await send('POST', 'auth/login', account);
  await send(method, path, body, token);
}

interface PreparedAnswer {
  /** By method and path: "PATCH user". */
  call: string;
  /** 0 breaks the connection. */
  status: number;
  body?: object;
  /** The server does what it's asked, too. */
  after?: boolean;
}

/** What the server says to the next such call. */
export const prepareAnswer = (page: Page, site: { server: string }, answer: PreparedAnswer) =>
  page.request.post(`${site.server}/_standin/answer`, { data: answer });

/** The server does what it's asked next by this call, and its answer never comes. */
export const loseAnswer = (page: Page, site: { server: string }, call: string) =>
  prepareAnswer(page, site, { call, status: 504, after: true });

/** A day as a browser's date field takes it. */
export const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

export const photo = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: readFileSync('src/assets/icons/scooter.png'),
});
export const video = {
  name: 'around.mp4',
  mimeType: 'video/mp4',
  buffer: readFileSync('server/recordings/around.mp4'),
};

/** Picks files in a listing's wizard; `what` is "photos" or "videos". */
export async function upload(page: Page, what: string, files: (typeof video)[]) {
  await button(page, `Upload ${what}`).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from library').click();
  await (await chooser).setFiles(files);
}

/** Opens the wizard of a listing by its link of the operator's site. */
export const openListing = (page: Page, site: { server: string }, id: string) =>
  page.goto(`/?link=${encodeURIComponent(`${site.server}/cars/edit/${id}`)}`);

/** What Browse says above every car of the seeds that can be bought at a price. */
export const ALL_CARS = '34 Second Hand Vehicles';

export { expect };
