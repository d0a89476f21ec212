import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';

import { expect, signIn, test } from './journey';

/** Every row of the table of routes that has a screen, with the condition under which it exists. */
const table = readFileSync('src/app/navigation/routes.tsx', 'utf8').split('const rows')[1]!.split('\n};')[0]!;
const routes = [...table.matchAll(/^ {2}'?(\w[\w ]*)'?: \{(.*?)\},$(?=\n {2}\S|\n*$(?!\n))/gms)]
  .filter(([, , row]) => /\b(screen|component):/.test(row!))
  .map(([, name, row]) => ({ name: name!, exists: /exists: '(\w+)'/.exec(row!)?.[1] ?? 'always' }));

const visitors: [account: string, conditions: string[]][] = [
  ['', ['signedOut']],
  ['buyer', ['always', 'signedIn']],
  // These hold more for those who sell.
  ['dealer', ['notService']],
  ['provider', ['service']],
];

/** What most screens are opened with, from the seeds. */
const params = {
  carId: 'c0000000-0000-4000-8000-000000000001',
  id: 'c0000000-0000-4000-8000-000000000001',
  orderId: '0d000000-0000-4000-8000-000000000001',
  orderDate: 1,
  userType: 'Buyer',
  item: {},
};

/** Some routes are reached only after many steps; the navigator, found among React's own records, opens them at once. */
const open = (page: Page, name: string) =>
  page.evaluate(
    ([route, given]) => {
      const root = document.getElementById('root') as any;
      const fibers = [
        root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))!].stateNode.current,
      ];
      while (fibers.length > 0) {
        const fiber = fibers.pop();
        const value = fiber?.memoizedProps?.value;
        if (value?.getRootState && value.dispatch) {
          return value.dispatch({ type: 'NAVIGATE', payload: { name: route, params: given } });
        }
        if (fiber) fibers.push(fiber.sibling, fiber.child);
      }
      throw new Error('No navigator');
    },
    [name, params] as const,
  );

async function violations(page: Page) {
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // What moves into its place has arrived.
  await page.waitForTimeout(500);
  return page.evaluate(async () => {
    const { violations: found } = await (window as any).axe.run(document, {
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa', 'best-practice'],
      // The colours are given, and an app has no landmarks.
      rules: { 'color-contrast': { enabled: false }, region: { enabled: false } },
      resultTypes: ['violations'],
      iframes: false,
    });
    const read = [...document.querySelectorAll('body *')].filter(
      ({ children, textContent }) => children.length === 0 && /\p{Co}/u.test(textContent),
    );
    const icons = read.filter((icon) => !icon.closest('[aria-hidden=true]'));
    return [
      ...found.map((rule: any) =>
        rule.nodes.map((node: any) => `${node.html} ${node.failureSummary}`).join('\n'),
      ),
      ...icons.map((icon) => `${icon.outerHTML} is read as a character without a meaning`),
    ];
  });
}

/** The tabs, something that closes the page, or an arrow at the top left: whatever it's called, it isn't the menu. */
async function hasWayBack(page: Page) {
  const leaving = page.getByRole('button', { name: /^(Cancel|Close|Exit)$/ });
  const tabs = page.getByRole('tab', { name: 'Home', exact: true });
  if (await leaving.or(tabs).first().isVisible()) return true;
  return page.evaluate(() => {
    const pressed = document.elementFromPoint(24, 24)?.closest('button, [role=button]');
    return Boolean(pressed) && pressed?.getAttribute('aria-label') !== 'Open the menu';
  });
}

for (const [account, conditions] of visitors) {
  const visited = routes.filter(({ exists }) => conditions.includes(exists));
  if (visited.length === 0) continue;

  test(`axe finds nothing on the screens of ${account || 'visitors'}`, async ({ page }) => {
    test.setTimeout(60_000 + visited.length * 5_000);
    await page.route('**/media/**', (route) => route.abort());
    // Not as a tag, which the page's security headers refuse.
    await page.addInitScript({ path: 'node_modules/axe-core/axe.min.js' });
    await page.goto('/');
    if (account) await signIn(page, account);
    // The sign-in's banner lies over the page for a moment.
    await expect(page.getByRole('alert')).toHaveCount(0);
    for (const { name } of visited) {
      await open(page, name);
      expect.soft(await violations(page), name).toEqual([]);
      expect.soft(await hasWayBack(page), `${name} has a way back`).toBe(true);
      // A dialog that belongs to the screen would lie over the next one.
      await page.keyboard.press('Escape');
    }
  });
}
