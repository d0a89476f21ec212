import type { Page } from '@playwright/test';

import { ALL_CARS, expect, test } from './journey';

const list = (page: Page) => page.getByTestId('cars');

/** The titles of the drawn cards, without those of the strip above them. */
const titles = (page: Page) =>
  list(page)
    .getByRole('button', { name: /^20\d\d / })
    .evaluateAll((cards) =>
      cards.filter((card) => !card.closest('[data-testid=popular]')).map((card) => card.textContent ?? ''),
    );

test.beforeEach(async ({ page }) => {
  // Drawing them would keep the server from answering the searches.
  await page.route('**/media/**', (route) => route.abort());
  await page.goto('/');
  await page.getByRole('tab', { name: 'Buy' }).click();
  await expect(page.getByText(ALL_CARS)).toBeVisible();
});

test('the list brings every car once', async ({ page }) => {
  const seen = new Set<string>();
  await expect(async () => {
    const drawn = await titles(page);
    expect(new Set(drawn).size).toBe(drawn.length);
    drawn.forEach((title) => seen.add(title));
    await list(page).evaluate((element) => element.scrollBy(0, 600));
    expect(seen.size).toBe(parseInt(ALL_CARS));
  }).toPass({ intervals: [100] });
});

test('sorting puts the dearest car first; pulling down keeps the order, another tab its own cars', async ({
  page,
}) => {
  await page.getByRole('button', { name: 'Sort' }).click();
  await page.getByRole('radio', { name: 'Price (High To Low)' }).click();
  await expect.poll(() => titles(page)).toContain('2021 BMW Luxa');
  expect((await titles(page))[0]).toBe('2021 BMW Luxa');

  const refreshed = page.waitForRequest(/cars\/search\/doc/);
  await page.mouse.move(30, 230);
  await page.mouse.down();
  await page.mouse.move(30, 450, { steps: 10 });
  await page.mouse.up();
  expect((await refreshed).postDataJSON()).toMatchObject({ from: 0, sort: { field: 'price', type: 'desc' } });

  await page.getByRole('tab', { name: 'Auctions' }).click();
  await expect(page.getByText('10 Second Hand Auction Vehicles')).toBeVisible();
});

test('a link to similar cars shows them, whatever was on view before', async ({ page }) => {
  await page.getByRole('tab', { name: 'Auctions' }).click();
  await expect(page.getByText('10 Second Hand Auction Vehicles')).toBeVisible();
  await list(page)
    .getByRole('button', { name: /Toyota/ })
    .first()
    .click();
  await page.getByRole('link', { name: /^Used Toyota cars/ }).click();
  await expect(page.getByRole('tab', { name: 'Vehicles' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('2 Second Hand Vehicles')).toBeVisible();
});

test('typing ends with the cars of the last term, and its chip takes it back', async ({ page }) => {
  // The answers for shorter terms come later than the one for the whole word.
  await page.route(/cars\/search\/doc/, async (route) => {
    const { searchTerm = '' } = route.request().postDataJSON();
    await new Promise((resolve) => setTimeout(resolve, 100 * (7 - searchTerm.length)));
    await route.continue().catch(() => undefined);
  });
  // The wishlist doesn't show what is typed: touching the field leads back to the cars.
  await page.getByRole('tab', { name: 'Wishlist' }).click();
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(page.getByText(ALL_CARS)).toBeVisible();
  await page.keyboard.type('hyundai', { delay: 30 });
  await expect(page.getByText('4 Second Hand Vehicles')).toBeVisible();
  await page.waitForTimeout(800);
  await expect(page.getByText('4 Second Hand Vehicles')).toBeVisible();
  for (const title of await titles(page)) expect(title).toContain('Hyundai');

  await page.getByRole('button', { name: /^hyundai/ }).click();
  await expect(page.getByText(ALL_CARS)).toBeVisible();
});
