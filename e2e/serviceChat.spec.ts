import type { Page } from '@playwright/test';

import { button, expect, loseAnswer, tab, test } from './journey';
import { allSee, onNewest, personIn, proposeDate, writing } from './talk';

const SERVICE = 'Highway Rescue Towing';

/** The buyer's way to the talk: the side drawer's list of offers. */
async function openAsBuyer(page: Page) {
  await button(page, 'Open the menu').click();
  await page.getByText('Offers', { exact: true }).click();
  await tab(page, 'Services').first().click();
  await page.getByText(SERVICE).click();
  await expect(writing(page)).toBeVisible();
}

test('a buyer takes a provider’s price and they agree on a date, each seeing the other’s step @main-road', async ({
  browser,
  baseURL,
  site,
}) => {
  const buyer = await personIn(browser, baseURL, 'buyer');
  await tab(buyer, 'Home').click();
  await openAsBuyer(buyer);

  const provider = await personIn(browser, baseURL, 'provider');
  await tab(provider, 'Dashboard').click();
  const listing = provider.getByRole('button', { name: SERVICE }).locator('..');
  await button(provider, 'Users').first().click();
  await expect(provider.getByText('Users List')).toBeVisible();
  await button(provider, 'Close').last().click();
  await listing.getByRole('button', { name: 'Chat' }).click();
  await provider.getByText('Aarav Mehta').click();
  const bothSee = (text: string | RegExp) => allSee([buyer, provider], text);

  // The server takes the answer, but the buyer's phone never hears so.
  await loseAnswer(buyer, site, 'PATCH servicesoffer');
  await onNewest(buyer, 'Accept').click();
  await bothSee(/accepted the offer of ₹1800/);
  await bothSee('Offer has been Accepted');

  await button(buyer, 'Request Appointment').click();
  await proposeDate(buyer, '17:30');
  await expect(button(buyer, 'Waiting')).toBeDisabled();
  await onNewest(provider, 'Reschedule').click();
  await proposeDate(provider, '09:05');
  await onNewest(buyer, 'Accept').click();
  await bothSee(/^Appointment Accepted:.* at 9:05 AM$/);
  await expect(button(provider, 'Scheduled')).toBeDisabled();

  await button(provider, 'All Offers').click();
  await expect(provider.getByText(/^Appointment Scheduled.* 9:05 AM$/s)).toBeVisible();
  await buyer.reload();
  await openAsBuyer(buyer);
  await bothSee(/Appointment (Accepted|Scheduled).* 9:05 AM$/s);
});
