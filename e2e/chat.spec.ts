/*
 * Plays a haggle between a buyer and a seller, each on a page of their own, and checks after the
 * steps that both pages tell the same. A notification leads each of them into the talk, and
 * bothSee looks for a text on both pages. The steps build on each other, since an answer is meant
 * for the offer or the date that came just before.
 */
import type { Page } from '@playwright/test';

import { button, expect, test } from './journey';
import { allSee, onNewest, personIn, proposeDate, say, writing } from './talk';

/** The talk about one car, as its notification leads there. */
async function openChat(page: Page, notification: string) {
  await page.getByRole('button', { name: /^Notifications/ }).click();
  await page.getByText(notification).click();
  await expect(writing(page)).toBeVisible();
}

test('buyer and seller agree on a price and a test drive, and both see the same at every step @main-road', async ({
  browser,
  baseURL,
}) => {
  const buyer = await personIn(browser, baseURL, 'buyer');
  await openChat(buyer, 'New price for your offer');
  const seller = await personIn(browser, baseURL, 'seller');
  await openChat(seller, 'New question');
  const bothSee = (text: string | RegExp) => allSee([buyer, seller], text);

  // Rejecting the offer of 960000 puts the price at 0 for both. The seller's next offer makes it
  // 940000, even before the buyer accepts.
  await onNewest(buyer, 'Reject').click();
  await bothSee(/rejected the offer of ₹960000/);
  await bothSee('Price: ₹0');

  const chosen = buyer.waitForEvent('filechooser');
  await button(buyer, 'Attach a picture').click();
  await (await chosen).setFiles('src/assets/images/nocar.jpg');
  await say(buyer, 'look at this scratch');
  await bothSee('look at this scratch');
  // The wait for the popup starts before the press, and awaiting it below proves that the picture
  // was opened.
  const opened = seller.waitForEvent('popup');
  await button(seller, 'Download').click();
  await opened;

  await button(seller, 'Make Offer').click();
  await seller.getByLabel('Price').fill('940000');
  await button(seller, 'Send Offer').click();
  await bothSee('Price: ₹940000');
  await onNewest(buyer, 'Accept').click();
  await bothSee('Offer has been Accepted');
  await expect(button(seller, 'Accepted')).toBeDisabled();

  await button(buyer, 'View Similar Listing').click();
  await expect(buyer.getByText('2018 Maruti Sparo')).toBeVisible();
  await button(buyer, 'Back').click();

  await button(buyer, 'Request Test Drive').click();
  await proposeDate(buyer, '17:30');
  await expect(button(buyer, 'Waiting')).toBeDisabled();
  // The seller answers 17:30 with 09:05, so it is now the buyer who has to accept, and both then
  // read 9:05 AM.
  await onNewest(seller, 'Reschedule').click();
  await proposeDate(seller, '09:05');

  // What was said while one was away is there when the network is.
  await buyer.context().setOffline(true);
  await say(seller, 'does that suit you');
  // Only once the message stands on the seller's page does its absence on the buyer's page mean
  // anything.
  await expect(seller.getByText('does that suit you')).toBeVisible();
  await expect(buyer.getByText('does that suit you')).toBeHidden();
  await buyer.context().setOffline(false);
  await bothSee('does that suit you');

  await onNewest(buyer, 'Accept').click();
  await bothSee(/^Test Drive Accepted:.* at 9:05 AM$/);
  // The reload drops what the page held, so the price and the test drive must be read anew.
  await buyer.reload();
  await openChat(buyer, 'New price for your offer');
  await bothSee(/^Test Drive Accepted:.* at 9:05 AM$/);
  await bothSee('Price: ₹940000');
  await expect(button(buyer, 'Continue').first()).toBeEnabled();
});
