/*
 * Takes a sale from the proof of identity to the pickup, with the seller and the buyer on separate
 * pages, and checks on one page what was done on the other. The helpers fill in the single steps,
 * and onStep tells which one a page stands on. The order is that of the handover itself, so no
 * step can be moved ahead of those before it. The drawn signature serves the odometer, the bill of
 * sale and the pickup.
 */
import type { Browser, Page } from '@playwright/test';

import { button, expect, heading, openMenu, test } from './journey';

const SELFIE = 'src/assets/images/identity/selfie.png';

/** Each side has a browser of its own, where the running order is the first of the list. */
async function openOrder(browser: Browser, baseURL: string | undefined, name: string) {
  const page = await browser.newPage({ baseURL });
  await openMenu(page, name);
  await button(page, 'Orders').click();
  await button(page, /Hyundai Tarano/).click();
  await expect(page.getByText('Next Steps')).toBeVisible();
  return page;
}

/**
 * Asking for the selected tab matters, since the name of a step may be in sight while another is
 * open.
 */
const onStep = (page: Page, name: string) =>
  expect(page.getByRole('tab', { name, exact: true, selected: true })).toBeVisible();

async function proveIdentity(page: Page) {
  await page.getByPlaceholder('Enter Aadhaar Number').fill('123412341234');
  await button(page, 'Next').click();
  await page.getByPlaceholder('Enter Otp').fill('123456');
  await button(page, 'Verify Otp').click();
  const camera = page.waitForEvent('filechooser');
  await button(page, 'Upload Selfie').click();
  await (await camera).setFiles(SELFIE);
  await button(page, 'Verify Selfie').click();
}

async function addAccount(page: Page) {
  await button(page, 'Add Bank').click();
  await page.getByLabel('Bank Code:').fill('UTIB');
  await page.getByLabel('Full Name:').fill('Meera Savings');
  await page.getByLabel('Pan Number:').fill('ABCDE1234F');
  await page.getByLabel('Phone Number:').fill('9000000011');
  await button(page, 'Add').click();
  // The new account is ticked as well as added, ahead of the payment that the seller asks for
  // next.
  await page.getByRole('checkbox', { name: 'Meera Savings' }).click();
}

async function sign(page: Page) {
  const pad = page.getByLabel('Signature');
  await pad.scrollIntoViewIfNeeded();
  const { x, y } = (await pad.boundingBox())!;
  await page.mouse.move(x + 30, y + 60);
  await page.mouse.down();
  // The line goes up and then down again, from 30, 60 by way of 90, 20 to 150, 70 within the pad.
  // The steps between are moves of the mouse too, as with a real hand.
  await page.mouse.move(x + 90, y + 20, { steps: 4 });
  await page.mouse.move(x + 150, y + 70, { steps: 4 });
  await page.mouse.up();
}

async function signBill(page: Page) {
  await sign(page);
  await page.getByRole('checkbox', { name: /^I agree to/ }).click();
  await button(page, 'Sign Bill of sale').dblclick();
}

test('seller and buyer walk a car through its handover, each in a browser of their own @main-road', async ({
  browser,
  baseURL,
}) => {
  // Two of the waits below may take 20 seconds each, and both people go through the whole
  // handover.
  test.setTimeout(120_000);
  const buyer = await openOrder(browser, baseURL, 'buyer');
  const seller = await openOrder(browser, baseURL, 'owner');

  await onStep(buyer, 'Verification');
  await proveIdentity(seller);
  // Nobody touches the buyer's page here: it has to move on by what the seller does.
  await onStep(buyer, 'Bank');
  await addAccount(seller);
  await button(seller, 'Receive Payment').click();
  await seller.getByPlaceholder('Enter Current Mileage').fill('47200');
  await sign(seller);
  await button(seller, 'Confirm Odometer').click();
  await onStep(buyer, 'Bill of Sale');

  // The money has to arrive first. The buyer has no network while the seller signs.
  await expect(seller.getByLabel('Signature')).toBeVisible({ timeout: 20_000 });
  await buyer.context().setOffline(true);
  await signBill(seller);
  await expect(seller.getByText(/^You’re almost done/)).toBeVisible();
  await expect(buyer.getByLabel('Signature')).toBeHidden();
  await buyer.context().setOffline(false);
  // The buyer's page is not reloaded after its time offline. The pad must turn up by itself, and
  // signBill waits for it.
  await signBill(buyer);
  await onStep(seller, 'Pick UP');

  // A day in the past is refused with a message. The later date of 2040-03-04 is taken, and the
  // buyer reads it as 4 Mar 2040.
  await seller.getByLabel('Date:').fill('2020-03-04');
  await seller.getByLabel('Time:').fill('17:30');
  await expect(seller.getByText('Please Enter a Future Time')).toBeVisible();
  await seller.getByLabel('Date:').fill('2040-03-04');
  await button(seller, 'Request Pickup Time').click();
  await expect(buyer.getByText('Date: 4 Mar 2040')).toBeVisible();
  // The pickup request must outlast a reload, as the buyer confirms it only afterwards.
  await buyer.reload();
  await openAgain(buyer);
  await button(buyer, 'Confirm').click();

  await button(seller, 'Generate Verification Code').click();
  const code = buyer.getByLabel('Verification Code:');
  // Reading the field does not wait for its content, so all six digits have to be there before the
  // code is carried over to the seller.
  await expect(code).toHaveValue(/^\d{6}$/);
  await seller.getByLabel('Verification Code:').fill(await code.inputValue());
  await button(seller, 'Verify Code').click();
  await sign(seller);
  await button(seller, 'Confirm Pickup').click();
  await expect(seller.getByText(/successfully sold your vehicle/)).toBeVisible({ timeout: 20_000 });
  await expect(buyer.getByText(/successfully bought a new vehicle/)).toBeVisible();

  await button(buyer, 'Orders').click();
  // The text is looked for within the button of this car, so another order that is completed does
  // not count.
  await expect(button(buyer, /Hyundai Tarano/).getByText('Completed')).toBeVisible();

  // After a new start the seller finds the sold car under History, and opening it shows the same
  // closing words as before.
  await seller.reload();
  await button(seller, 'Open the menu').click();
  await button(seller, 'History').click();
  await expect(seller.getByText('Sold', { exact: true })).toBeVisible();
  await button(seller, /Hyundai Tarano/).click();
  await expect(seller.getByText(/successfully sold your vehicle/)).toBeVisible();
  await seller.goBack();
  await expect(heading(seller, 'History')).toBeVisible();
});

/** Where a reloaded page starts is the browser's business: the menu leads to the order from anywhere. */
async function openAgain(page: Page) {
  // This looks once and does not wait. If the order is not drawn yet, the way through the menu is
  // taken.
  if (await page.getByText('Next Steps').isVisible()) return;
  await page.getByRole('tab', { name: 'Menu', exact: true }).click();
  await button(page, 'Orders').click();
  await button(page, /Hyundai Tarano/).click();
}
