/*
 * Works on the cars that a dealer or a private seller has in stock: selling, certifying,
 * auctioning, searching and promoting them. Most checks compare a count from before a change with
 * the one after it, so they hold for whatever was there at the start. Two of the tests share
 * markSold, which takes the first car that still has the button.
 */
import type { Page } from '@playwright/test';

import { button, expect, heading, lookAfterDealer, loseAnswer, signIn, tab, test } from './journey';

/** The first car of the list that can be. */
async function markSold(page: Page) {
  await button(page, 'Sold').first().click();
  await page.getByRole('textbox', { name: 'Reason' }).fill('To a neighbour');
  await button(page, 'Save').click();
  // The dialog must be gone before the next step, or it would lie over the list.
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

test('a sales agent works through a dealer’s long inventory, and every card shows the new state at once', async ({
  page,
  site,
}) => {
  // The 300 cars are put in before the app loads, so that its first list already has them.
  await page.request.post(`${site.server}/_standin/cars`, {
    data: { email: 'dealer@example.com', count: 300 },
  });
  await page.goto('/');
  await signIn(page, 'agent');
  await lookAfterDealer(page);
  await page.getByRole('button', { name: /Inventory/ }).click();
  await expect(page.getByText('217 vehicles')).toBeVisible();

  // Sold by mistake: on sale again, the car is nowhere "Sold" and "Live" at once.
  const soldTexts = page.getByText('Sold', { exact: true });
  // Such texts may be on the page already. Marking one car adds exactly one, and activating it
  // takes that one away again.
  const before = await soldTexts.count();
  await markSold(page);
  await expect(soldTexts).toHaveCount(before + 1);
  // This press names no first button, so it also demands that only the car just sold can be
  // activated.
  await button(page, 'Activate').click();
  await expect(button(page, 'Activate')).toHaveCount(0);
  await expect(soldTexts).toHaveCount(before);

  await button(page, 'Deactivate').first().click();
  await expect(button(page, 'Activate')).toHaveCount(1);
  await tab(page, 'Not Live').click();
  await expect(page.getByText('101 vehicles')).toBeVisible();

  await button(page, 'Certify').first().click();
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'certifier@example.com' }).click();
  await button(page, 'Save').click();
  await expect(page.getByText('Certifier Updated')).toBeVisible();

  await button(page, 'Auctions').first().click();
  await page.getByRole('textbox', { name: 'Starting Bid Price:' }).fill('500000');
  await page.getByRole('textbox', { name: 'Ending Bid Price:' }).fill('700000');
  await page.getByRole('button', { name: /Weekend Car Carnival/ }).click();
  await button(page, 'Save').click();
  // The starting price of 500000 rupees is 5 lakh, and the card must show it without a reload.
  await expect(page.getByText('Bid Price: ₹5.00 Lakh')).toBeVisible();
  await button(page, 'Auction').first().click();
  await expect(heading(page, 'My Listings In Event')).toBeVisible();
});

test('cars marked as sold hide none of those behind them, also when the answer gets lost', async ({
  page,
  site,
}) => {
  await page.goto('/');
  await signIn(page, 'dealer');
  await tab(page, 'Dashboard').click();
  await page.getByRole('button', { name: /Inventory/ }).click();
  await expect(page.getByText('17 vehicles')).toBeVisible();
  const sold = await button(page, 'Sold').count();
  await markSold(page);
  await loseAnswer(page, site, 'PATCH car');
  await markSold(page);
  // Each sold car loses its button, so two are missing, even though the answer for the second one
  // was lost.
  await expect(button(page, 'Sold')).toHaveCount(sold - 2);

  const cars = button(page, 'QR code');
  await expect(async () => {
    // Scrolling to the last card makes the list load what follows, and the two steps repeat until
    // all 17 cards are there. A car skipped behind the sold ones would keep the count below 17.
    await cars.last().scrollIntoViewIfNeeded();
    expect(await cars.count()).toBe(17);
  }).toPass();
});

test('a search begins at the top of what it finds, however far the list was scrolled', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'dealer');
  await tab(page, 'Dashboard').click();
  await page.getByRole('button', { name: /Inventory/ }).click();
  await button(page, 'QR code').nth(4).scrollIntoViewIfNeeded();
  // Without this check the list might never have left its top, and the last line would prove
  // nothing.
  await expect(page.getByText('17 vehicles')).not.toBeInViewport();

  await button(page, 'Show search').click();
  await page.getByPlaceholder('Search', { exact: true }).fill('a');
  // The number found does not matter here, only that the line above the list is back in view.
  await expect(page.getByText(/^\d+ vehicles$/)).toBeInViewport();
});

test('a private seller pays for a plan within the app, and that one car has its badge', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'seller');
  await tab(page, 'Dashboard').click();
  await page.getByRole('button', { name: /Inventory/ }).click();
  await tab(page, 'Live').click();
  const upgrades = button(page, 'Upgrade');
  await expect(upgrades.first()).toBeVisible();
  const before = await upgrades.count();
  await upgrades.first().click();
  await page.getByRole('radio', { name: 'Popular' }).click();
  // The payment page sits in a frame, out of reach of a search on the page itself. The frame is
  // looked up anew at each use, so this serves both attempts.
  const gateway = page.frameLocator('iframe');
  await button(page, 'Continue').click();
  await gateway.getByRole('button', { name: 'Fail' }).click();
  await expect(page.getByText('Failed To Promoted Car')).toBeVisible();
  // The plan stays chosen after the failed payment, and Continue alone starts another.
  await button(page, 'Continue').click();
  await gateway.getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Car Promoted Succesfully')).toBeVisible({ timeout: 20_000 });
  // Exactly one car may lose its Upgrade button, so the plan has reached no other.
  await expect(upgrades).toHaveCount(before - 1);
});
