/*
 * Leads an unverified user through number, code and selfie to the verified mark, and from there
 * straight on to a bank account. Each step opens the next, so their order is fixed.
 */
import type { Page } from '@playwright/test';

import { button, expect, loseAnswer, openMenu, test } from './journey';

const SELFIE = 'src/assets/images/identity/selfie.png';

async function takeSelfie(page: Page) {
  const camera = page.waitForEvent('filechooser');
  await button(page, 'Upload Selfie').click();
  await (await camera).setFiles(SELFIE);
}

test('a new user proves who they are and adds a bank account right away', async ({ page, site }) => {
  await openMenu(page, 'guest9000000002');
  await expect(page.getByText('Unverified User')).toBeVisible();
  await button(page, 'Verify Me').click();

  await page.getByPlaceholder('Enter Aadhaar Number').fill('123412341234');
  await button(page, 'Next').dblclick();
  // The code 654321 is refused with a message, and the same field then takes 123456 without a
  // return to the number.
  await page.getByPlaceholder('Enter Otp Number').fill('654321');
  await button(page, 'Next').click();
  await expect(page.getByText('Invalid OTP')).toBeVisible();
  await page.getByPlaceholder('Enter Otp Number').fill('123456');
  await button(page, 'Next').click();

  await takeSelfie(page);
  // The first picture is dropped and the same file chosen again, which must work as it did the
  // first time.
  await button(page, 'Close').click();
  await takeSelfie(page);
  // The server remembers the match, and so does the app.
  await loseAnswer(page, site, 'POST payments/aadhaar/face-match');
  await button(page, 'Verify Image').click();
  await expect(page.getByText('Verification Successful!')).toBeVisible();
  // Without the exact match, "Unverified User" would fit as well, since the search ignores case
  // and takes parts of a text.
  await expect(page.getByText('Verified User', { exact: true })).toBeVisible();

  await button(page, 'Payment Methods').click();
  await button(page, 'Add Bank').click();
  await page.getByLabel('Bank Code:').fill('UTIB');
  await page.getByLabel('Full Name:').fill('Meera Savings');
  await page.getByLabel('Pan Number:').fill('ABCDE1234F');
  await page.getByLabel('Phone Number:').fill('9000000002');
  await button(page, 'Add').click();
  await expect(page.getByText('Meera Savings')).toBeVisible();
});
