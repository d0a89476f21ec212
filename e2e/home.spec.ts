/*
 * Checks that Home starts the right searches, remembers an opened car and survives odd records.
 * The first test compares the bodies of the search requests, where each press must ask for its own
 * make or plan and carry over nothing from the one before. The second puts broken records both
 * into the browser's storage and into the server's replies, and expects the sound ones to show all
 * the same.
 */
import type { Page } from '@playwright/test';

import { ALL_CARS, button, expect, tab, test } from './journey';

/** The body of the next search that the server gets. */
const nextSearch = async (page: Page) =>
  (await page.waitForRequest((request) => request.url().endsWith('/cars/search/doc'))).postDataJSON();

test('Home leads to the cars of a make and of a plan, and remembers what was opened', async ({ page }) => {
  await page.goto('/');
  for (const section of ['Auctions', 'Whatsapp Help', 'Sell your car', 'BMW', 'Next review'])
    await expect(button(page, section)).toBeVisible();
  await expect(page.getByText('Recently Viewed')).toBeHidden();

  // The wait must be running before the press, or the request could be gone by the time anyone
  // looks.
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
  // The key stands in for a click here, so the button has to work from the keyboard too.
  await button(page, 'Featured').press('Enter');
  const plan = await ofPlan;
  expect(plan).toMatchObject({ badges: ['boost'] });
  // The check above passes over further fields, so a make left from the search before needs a
  // check of its own.
  expect(plan).not.toMatchObject({ searchTerm: 'Bmw' });

  await tab(page, 'Home').click();
  const ofAllPlans = nextSearch(page);
  await button(page, 'Tata').click();
  const asked = await ofAllPlans;
  expect(asked).toMatchObject({ searchTerm: 'Tata' });
  expect(asked).not.toHaveProperty('badges');

  await button(page, 'Filters').click();
  await page.getByRole('radio', { name: 'Manual' }).click();
  await button(page, 'Show Vehicles').click();
  await tab(page, 'Home').click();
  // Buy must show the whole list again, though a make and a gearbox were chosen just before.
  await button(page, 'Buy').click();
  await expect(page.getByText(ALL_CARS)).toBeVisible();
});

test('one odd record spoils one card, neither the list nor the next start', async ({ page }) => {
  // An init script runs before the page's own scripts, so the app finds these records at its very
  // start. Only the last has a make and a model.
  await page.addInitScript(() => {
    const cars = [{ price: null }, { badges: null, seller: 5, make: {} }, { make: 'Tata', model: 'Nexa' }];
    const viewed = cars.map((_source, index) => ({ _id: String(index), _source }));
    localStorage.setItem('recentlyViewed', JSON.stringify([null, ...viewed]));
  });
  await page.route(/cars\/search\/(doc|top)/, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    // The replies come in two shapes, with the cars either in a list or under body.hits.hits. The
    // first three are then spoiled, each in another way.
    const [first, second, third] = reply.list ?? reply.body.hits.hits;
    Object.assign(first._source, { price: null, badges: null, seller: null });
    Object.assign(second._source, { locationData: { city: { a: 1 } }, odometerRange: { min: null } });
    third._source = null;
    // Status and headers stay those of the real answer, and only the body is replaced.
    await route.fulfill({ response, json: reply });
  });
  await page.goto('/');
  await expect(page.getByRole('link', { name: 'Tata Nexa' })).toBeVisible();

  await page.getByRole('tab', { name: 'Buy' }).click();
  await expect(page.getByText(ALL_CARS)).toBeVisible();
  await expect(page.getByTestId('cars').getByText('N/A', { exact: true }).first()).toBeVisible();
  await expect(page.getByText('Something went wrong')).toHaveCount(0);
});
