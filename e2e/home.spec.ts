import type { Page } from '@playwright/test';

import { button, expect, tab, test } from './journey';

/** The body of the next search that the server gets. */
const nextSearch = async (page: Page) =>
  (await page.waitForRequest((request) => request.url().endsWith('/cars/search/doc'))).postDataJSON();

test('Home leads to the cars of a make and of a plan, and remembers what was opened', async ({ page }) => {
  await page.goto('/');
  for (const section of ['Auctions', 'Whatsapp Help', 'Sell your car', 'BMW', 'Next review'])
    await expect(button(page, section)).toBeVisible();
  await expect(page.getByText('Recently Viewed')).toBeHidden();

  const ofMake = nextSearch(page);
  await button(page, 'BMW').click();
  expect(await ofMake).toMatchObject({ searchTerm: 'Bmw' });
  await page
    .getByText(/BMW Strada/)
    .first()
    .click();

  await page.goBack();
  await tab(page, 'Home').click();
  await expect(page.getByRole('link', { name: /BMW Strada/ })).toBeVisible();

  const ofPlan = nextSearch(page);
  await button(page, 'Featured').press('Enter');
  expect(await ofPlan).toMatchObject({ searchTerm: 'Bmw', badges: ['boost'] });

  await tab(page, 'Home').click();
  const ofAllPlans = nextSearch(page);
  await button(page, 'Tata').click();
  const asked = await ofAllPlans;
  expect(asked).toMatchObject({ searchTerm: 'Tata' });
  expect(asked).not.toHaveProperty('badges');
});
