/*
 * Narrows the cars for sale by make, price and gearbox, and checks that clearing the filters
 * brings back the count noted at the start.
 */
import { button, expect, tab, test } from './journey';

test('the filter narrows the list as its chips say, and gives it back whole @main-road', async ({ page }) => {
  await page.goto('/');
  await tab(page, 'Buy').click();
  const count = page.getByText(/^\d+ Second Hand Vehicles$/);
  await expect(count).toBeVisible();
  const whole = await count.textContent();

  await button(page, 'Filters').click();
  await button(page, 'Makes & Models').click();
  await page.getByRole('checkbox', { name: /^Hyundai/ }).click();
  await button(page, 'Price').click();
  await button(page, 'Medium').click();
  await button(page, 'Show Vehicles').click();
  // Waiting for another count keeps the prices below from being read off the old list.
  await expect(count).not.toHaveText(whole!);
  const prices = page.getByText(/^₹[\d.]+ Lakh$/);
  // Counts the prices outside the range and expects none: ₹8.00 and ₹15.90 Lakh are left out,
  // while ₹7.90 or ₹16.00 Lakh would fail the test.
  await expect(prices.filter({ hasNotText: /^₹(8|9|1[0-5])\./ })).toHaveCount(0);

  // Left by the browser's own Back, the list follows all the same.
  await page.getByRole('button', { name: /^Price: / }).click();
  await button(page, 'Filters').click();
  await page.getByRole('radio', { name: 'Manual' }).click();
  await page.goBack();
  await expect(page.getByText('Transmission Type: Manual')).toBeVisible();

  await button(page, 'Filters').click();
  await button(page, 'Clear Filters').click();
  await expect(count).toHaveText(whole!);
});
