import { expect, test } from './journey';

test("a card's heart and chips do their own work, the rest opens the car", async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Buy' }).click();

  await page.getByRole('button', { name: 'Add to wishlist' }).first().click();
  await expect(page.getByText('Login Required!')).toBeVisible();

  await page.getByRole('button', { name: 'Verified' }).first().click();
  await expect(page.getByRole('heading', { name: 'Verified User' })).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Verified User' })).toBeHidden();

  const title = page.getByRole('button', { name: /^20\d\d / }).first();
  await title.click();
  await expect(title).toBeHidden();
});
