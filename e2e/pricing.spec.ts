import type { Page } from '@playwright/test';

import { carId } from '../server/seeds/ids';
import { button, expect, field, inDays, openListing, openMenu, pay, tab, test } from './journey';

async function sellByBids(page: Page, site: { server: string }, number: number) {
  await openListing(page, site, carId(number));
  await tab(page, 'Price').click();
  await page.getByRole('radio', { name: 'Bid Price' }).click();
}

test('a car without a plan takes bids as soon as one is paid, not while the money is on its way', async ({
  page,
  context,
  site,
}) => {
  await openMenu(page, 'seller');
  await sellByBids(page, site, 8);
  await button(page, 'Upgrade Your Car').click();
  await page.getByRole('radio', { name: 'Popular' }).click();
  await pay(page, 'Continue', 'Fail');
  await expect(page.getByText('Failed To Promoted Car')).toBeVisible();

  const payment = await pay(page, 'Continue', 'Leave pending');
  await expect(page.getByText('Processing')).toBeVisible();
  // The app may have been closed while the gateway's was in front.
  await sellByBids(page, site, 8);
  await expect(button(page, 'Next')).toBeDisabled();

  const gateway = await context.newPage();
  await gateway.goto(payment);
  await button(gateway, 'Pay').click();
  await expect(field(page, 'Starting Bid Price:')).toHaveValue('465300');
  await page.getByLabel('Expiration Date:').fill(inDays(3));
  await page.getByLabel('Expiration Time:').fill('18:00');
  await button(page, 'Next').click();
  await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');
});

test('a certified car goes into an auction event', async ({ page, site }) => {
  await openMenu(page, 'seller');
  await sellByBids(page, site, 20);
  await button(page, 'Add To Event').click();
  await button(page, /Weekend Car Carnival/).click();
  await button(page, 'Save').click();
  await expect(button(page, 'Change Event')).toBeVisible();
  await expect(page.getByLabel('Expiration Date:')).toBeHidden();
  await button(page, 'Next').click();
  await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');
});

test('"Next" keeps a running sale by bids; another way to sell asks before it ends', async ({
  page,
  site,
}) => {
  let changes = 0;
  page.on('request', (request) => (changes += request.method() === 'PATCH' ? 1 : 0));
  await openMenu(page, 'seller');
  await sellByBids(page, site, 11);
  await button(page, 'Next').click();
  await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'Price').click();
  await page.getByRole('radio', { name: 'Buy Now' }).click();
  await button(page, 'Next').click();
  await button(page, 'Cancel').click();
  await expect(tab(page, 'Price')).toHaveAttribute('aria-selected', 'true');
  expect(changes).toBe(0);

  await button(page, 'Next').click();
  await button(page, 'End Bidding').click();
  await expect(page.getByText('Price history updated.')).toBeVisible();
  await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');
});
