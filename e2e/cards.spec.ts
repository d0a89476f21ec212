/*
 * Checks which part of a car's card answers a press, and whether the hearts and the Wishlist tab
 * agree. Both tests begin on the Buy tab, with requests for media aborted. The first stays signed
 * out, while the second signs in by way of the Wishlist tab.
 */
import { expect, signInHere, test } from './journey';

test.beforeEach(async ({ page }) => {
  // Drawing them would keep the server from answering.
  await page.route('**/media/**', (route) => route.abort());
  // The route above has to stand before the page loads, or the first pictures would already be on
  // their way.
  await page.goto('/');
  await page.getByRole('tab', { name: 'Buy' }).click();
});

test("a card's heart and chips do their own work, the rest opens the car", async ({ page }) => {
  await page.getByRole('button', { name: 'Add to wishlist' }).first().click();
  await expect(page.getByText('Login Required!')).toBeVisible();

  await page.getByRole('button', { name: 'Verified' }).first().click();
  await expect(page.getByRole('heading', { name: 'Verified User' })).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Verified User' })).toBeHidden();

  // The title starts with the year, as in "2018 Maruti Sparo". Its going out of sight shows that
  // the press opened the car.
  const title = page.getByRole('button', { name: /^20\d\d / }).first();
  await title.click();
  await expect(title).toBeHidden();
});

test('a heart and the Wishlist tab agree', async ({ page }) => {
  await page.getByRole('tab', { name: 'Wishlist' }).click();
  await page.getByRole('button', { name: 'Sign In' }).click();
  await signInHere(page, 'guest9000000002');

  await page.getByRole('tab', { name: 'Vehicles' }).click();
  const first = page.getByTestId('cars').getByRole('button', { name: '2018 Maruti Sparo' });
  await expect(first).toBeVisible();
  await page.getByRole('button', { name: 'Add to wishlist' }).last().click();
  // The strip above the list may show the car as well.
  await expect(page.getByRole('button', { name: 'Remove from wishlist' }).first()).toBeVisible();

  await page.getByRole('tab', { name: 'Wishlist' }).click();
  // A click fails when several buttons match, so the wishlist has to hold this one car alone.
  await page.getByRole('button', { name: 'Remove from wishlist' }).click();
  await expect(page.getByText('Sorry, no vehicles were found in wishlist.')).toBeVisible();
  await page.getByRole('tab', { name: 'Vehicles' }).click();
  await expect(first).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove from wishlist' })).toHaveCount(0);
});
