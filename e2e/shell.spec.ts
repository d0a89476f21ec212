/*
 * Tests what surrounds the single screens: the tab bar, links into the app, the order socket, the
 * notification and side drawers, update prompts, the phone frame and the size of the start.
 * Pictures are blocked before each test, so the tests depend on text, roles and requests. Where a
 * press or a server event must cause a request or a socket, the wait is created before the cause
 * and awaited after it, because a wait begun later could miss it. Server behaviour is steered by
 * small JSON posts that run outside the browser.
 */
import type { Page } from '@playwright/test';

import { eventId } from '../server/seeds/ids';
import { ALL_CARS, button, expect, heading, signIn, tab, test } from './journey';

/**
 * A screen can have a tab list of its own, so the last one in the document is taken. The texts are
 * read once, without waiting for the bar to settle, so a caller that expects a change has to poll.
 */
const tabs = (page: Page) => page.getByRole('tablist').last().getByRole('tab').allTextContents();

const control = (server: string, name: string, body: object) =>
  fetch(`${server}/_standin/${name}`, { method: 'POST', body: JSON.stringify(body) });

test.beforeEach(async ({ page }) => {
  // Pictures are not what these journeys are about.
  await page.route('**/media/**', (route) => route.abort());
});

/**
 * The constant assertion keeps the account names as literal types instead of widening them to
 * string.
 */
const shownTabs = [
  ['dealer', 'Dashboard'],
  ['provider', 'Dashboard'],
] as const;

for (const [account, fifth] of shownTabs) {
  test(`the tabs of ${account}`, async ({ page }) => {
    await page.goto('/');
    // A visitor has five tabs. Signing in makes them six, with the account's own one fifth, before
    // Menu.
    await expect.poll(() => tabs(page)).toHaveLength(5);
    await signIn(page, account);
    // Drops whatever is not a word character or a space, so that an icon glyph inside a tab does
    // not spoil the comparison.
    const labels = (await tabs(page)).map((label) => label.replace(/[^\w ]/g, ''));
    expect(labels).toEqual(['Home', 'Sell', 'Buy', 'Services', fifth, 'Menu']);
  });
}

test("a link of the site opens its screen in the app, with the tab's own beneath", async ({ page, site }) => {
  await page.goto(`${site.server}/eventDetails?id=e0000000-0000-4000-8000-000000000001`);
  await expect(heading(page, 'Event Details')).toBeVisible();
  // The first Back uncovers the list of events, the second the start of the tab, although neither
  // was visited on the way in.
  await button(page, 'Back').click();
  await expect(heading(page, 'Auction Events')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText(ALL_CARS)).toBeVisible();
});

test('server events are told and reload the notifications, over a connection that lasts until the sign-out', async ({
  page,
  site,
}) => {
  // The address filter leaves out sockets that serve something else.
  const connection = () => page.waitForEvent('websocket', (socket) => socket.url().includes('/ws/order'));
  await page.goto('/');
  const first = connection();
  await signIn(page, 'buyer');
  await first;
  // One that breaks sooner is followed by the next only after a while.
  await page.waitForTimeout(1500);
  // The next connection is awaited before the first is cut. It is this second one that has to
  // carry the frame and last until the sign-out.
  const second = connection();
  await control(site.server, 'drop', {});
  const connected = await second;
  // The event tells that a socket was created, not that it is ready, so the frame is sent a little
  // later.
  await page.waitForTimeout(300);

  // Reading from 0 is the first page of the list: the event must cause a fresh load besides the
  // message.
  const reloaded = page.waitForRequest(/notifications\?size=10&from=0/);
  const frame = { type: 'bids_increment', status: 'success' };
  await control(site.server, 'frame', { email: 'buyer@example.com', frame });
  await expect(page.getByText('You Got More Bids')).toBeVisible();
  await reloaded;

  await tab(page, 'Menu').click();
  await button(page, 'Sign Out').click();
  // The closed state is a plain value without any waiting of its own, so it is polled.
  await expect.poll(() => connected.isClosed()).toBe(true);
});

test('notifications are paged, marked and opened', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'buyer');
  await tab(page, 'Home').click();
  await button(page, 'Notifications, 5 unread').click();

  const drawer = page.getByRole('dialog', { name: 'Notifications' });
  await drawer
    .getByRole('button', { name: /^Mark as Read/ })
    .first()
    .click();
  // Five were unread and one has been marked, which leaves four. The pattern is case-sensitive and
  // does not match "Mark all as read".
  await expect(drawer.getByRole('button', { name: /^Mark as Read/ })).toHaveCount(4);
  const nextPage = page.waitForRequest(/notifications\?size=10&from=10/);
  // The wheel turns whatever lies under the mouse, so the mouse has to be over the drawer first.
  // Scrolling to its end asks for the entries from 10 on.
  await drawer.hover();
  await page.mouse.wheel(0, 3000);
  await nextPage;

  await drawer.getByRole('button', { name: 'Mark all as read' }).click();
  await expect(drawer.getByRole('button', { name: /^Mark as Read/ })).toHaveCount(0);
  // The second tap would hit the bell beneath.
  await drawer.getByRole('button', { name: 'Close notifications' }).dblclick();
  await expect(drawer).toBeHidden();
});

test('the unfinished checkout can be taken up or put away', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'buyer');
  await tab(page, 'Buy').click();
  await button(page, 'Continue').click();
  await expect(page.getByRole('tab', { name: 'Terms' })).toBeVisible();
  await button(page, 'Exit').click();
  // The first Exit asks for confirmation. The button that confirms has the same name and comes
  // later in the document.
  await button(page, 'Exit').last().click();
  // Putting the checkout away has to be told to the server with show set to false; hiding the
  // prompt on the page would not be enough.
  const putAway = page.waitForRequest(
    (request) => request.method() === 'POST' && /buy\/resume/.test(request.url()),
  );
  await button(page, 'Not now').click();
  expect((await putAway).postDataJSON()).toMatchObject({ show: false });
  await expect(button(page, 'Continue')).toBeHidden();
});

test('an update that may wait can be put off, a required one covers the app', async ({ page, site }) => {
  // Prepares the answer to one version request. It must be in place before the page loads, and a
  // reload needs a new one, since it is used up after one time.
  const announce = (updateRequired: boolean) =>
    control(site.server, 'answer', {
      call: 'GET common/app-version',
      status: 200,
      body: { ios: '9', android: '9', updateRequired },
      times: 1,
    });
  await announce(false);
  await page.goto('/');
  await button(page, 'Cancel').click();
  await expect(page.getByText(/Unlock the latest/)).toBeHidden();

  await announce(true);
  await page.reload();
  await expect(button(page, 'Update Now')).toBeVisible();
  await expect(button(page, 'Cancel')).toBeHidden();
  // Escape must not get past a required update, which offers no Cancel either.
  await page.keyboard.press('Escape');
  await expect(button(page, 'Update Now')).toBeVisible();
});

test('the side drawer follows the sign-in', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Open the menu').click();
  await button(page, /^Resources/).click();
  await button(page, 'White Papers').click();
  await expect(page.getByTitle('White Papers')).toBeVisible();
  await button(page, 'Back').click();

  // The first half runs as a visitor, this one as a provider, whose drawer leads to the quotes.
  await signIn(page, 'provider');
  await tab(page, 'Home').click();
  await button(page, 'Open the menu').click();
  await button(page, 'Quotes').click();
  await expect(page.getByText('No Quotes Are Found')).toBeVisible();
  // The same tab once more, after the user has gone on to another one.
  await tab(page, 'Bids').click();
  await button(page, 'Open the menu').click();
  await button(page, 'Quotes').click();
  await expect(page.getByText('No Quotes Are Found')).toBeVisible();
});

test('a wide window shows the app in a frame of phone width', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/');
  // The app runs inside the frame here, so its tabs cannot be found from the outer page directly.
  await expect(page.frameLocator('iframe').getByRole('tab', { name: 'Home' })).toBeVisible();
  expect((await page.locator('iframe').boundingBox())?.width).toBe(430);
});

test('screens that open together all wait for the code that they share', async ({ page, site }) => {
  // The shared code comes 1.5 seconds late, so the event and the list beneath it both have to wait
  // for it. Going back twice shows that the stack was built properly all the same.
  await page.route('**/__common*', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1500));
    await route.continue();
  });
  await page.goto(`/?link=${encodeURIComponent(`${site.server}/eventDetails?id=${eventId(1)}`)}`);
  await expect(heading(page, 'Event Details')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(page.getByText(ALL_CARS)).toBeVisible();
});

test('the first screen waits for at most 450 KB, and later screens share at most 210 KB', async ({
  page,
}) => {
  // The lists come from the served HTML: script tags are what the start waits for, prefetch links
  // what later screens share.
  const html = await (await page.goto('/'))!.text();
  const scripts = [...html.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path!);
  const shared = [...html.matchAll(/<link rel="prefetch" as="script" href="([^"]+)"/g)].map(
    ([, path]) => path!,
  );
  // Checking the size matters because every() is true for an empty set, which would end the wait
  // before any font was known.
  const fontsShow = () =>
    document.fonts.size > 0 && [...document.fonts].every(({ status }) => status === 'loaded');
  await page.waitForFunction(fontsShow);
  // Sizes are those of the bodies as transferred, still compressed, so 102400 bytes count as 100.
  // The keys are paths without the host, to match the addresses in the HTML.
  const kilobytes = await page.evaluate(() => {
    const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return Object.fromEntries(
      loaded.map(({ name, encodedBodySize }) => [new URL(name).pathname, encodedBodySize / 1024]),
    );
  });
  const fonts = Object.keys(kilobytes).filter((path) => /\.(woff2|ttf)$/.test(path));
  // A path that was not loaded makes the sum NaN, which is not less than any limit, so the test
  // fails instead of passing with too small a weight.
  const weight = (paths: string[]) => paths.reduce((sum, path) => sum + kilobytes[path]!, 0);

  // The counts are checked before the weights: a pattern that no longer matched would give an
  // empty list, which weighs 0 and would pass.
  expect([scripts.length, shared.length, fonts.length]).toEqual([2, 1, 6]);
  expect(weight([...scripts, ...fonts])).toBeLessThan(450);
  // To be raised for code of ours, never for a package: see "A small start" in src/app/README.md.
  expect(weight(shared)).toBeLessThan(210);
});
