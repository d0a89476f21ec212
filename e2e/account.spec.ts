import type { Page } from '@playwright/test';

import { button, expect, field, heading, loseAnswer, openMenu, signIn, tab, test } from './journey';

/** A picture of one pixel. */
const PHOTO =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

test('a new name and photo show in the menu', async ({ page, site }) => {
  await openMenu(page, 'seller');
  await button(page, 'Edit Profile').click();
  await field(page, 'Last Name').fill('');
  await button(page, 'Save').click();
  await expect(page.getByText('Last Name Is Required')).toBeInViewport();
  await field(page, 'Last Name').fill('Menon');

  await button(page, 'Change photo').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from library').click();
  const photo = { name: 'me.png', mimeType: 'image/png', buffer: Buffer.from(PHOTO, 'base64') };
  await (await chooser).setFiles(photo);
  await loseAnswer(page, site, 'PATCH user');
  await button(page, 'Save').click();
  await expect(page.getByText('User Updated')).toBeVisible();

  await button(page, 'Account').click();
  await expect(heading(page, 'Priya Menon')).toBeVisible();
  const shown = page.getByRole('img', { name: 'Profile photo' });
  await expect(shown).toHaveAttribute('src', /userimages.*\.png\?time=/);
  await expect(shown).toHaveJSProperty('naturalWidth', 1);
});

test('a changed password is the one that signs in', async ({ page }) => {
  await openMenu(page, 'buyer');
  await button(page, 'Change Password').click();
  await field(page, 'Enter Current Password').fill('Vantrel@123');
  await field(page, 'Enter New Password').fill('Changed@123');
  await field(page, 'Confirm New Password').fill('Changed@123');
  await button(page, 'Change Password').last().click();
  await expect(page.getByText('Password Successfully Changed')).toBeVisible();

  await button(page, 'Account').click();
  await button(page, 'Sign Out').click();
  await button(page, 'More Sign In Options').click();
  await field(page, 'Email Address/User ID').fill('buyer@example.com');
  await field(page, 'Password').fill('Vantrel@123');
  await button(page, 'Sign In').click();
  await expect(page.getByText('Wrong user ID or password')).toBeVisible();
  await field(page, 'Password').fill('Changed@123');
  await button(page, 'Sign In').click();
  await expect(tab(page, 'Menu')).toBeVisible();
});

test('an account is deleted only after a question', async ({ page }) => {
  await openMenu(page, 'seller');
  await button(page, 'Edit Profile').click();
  await button(page, 'Delete').click();
  const question = page.getByRole('alertdialog');
  await expect(question).toBeVisible();
  await page.goBack();
  await expect(question).toBeHidden();
  await expect(heading(page, 'Profile')).toBeVisible();

  await button(page, 'Delete').click();
  await question.getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Account Deleted Successfully')).toBeVisible();
  await expect(field(page, 'Phone Number')).toBeVisible();
});

/** All that a browser keeps for the app: plain entries with their text, secret ones by name. */
const kept = (page: Page) =>
  page.evaluate(async () => {
    const names = (await indexedDB.databases()).map(({ name }) => name!);
    const secrets = await new Promise<IDBValidKey[]>((resolve, reject) => {
      const opening = indexedDB.open('vantrel');
      opening.onerror = reject;
      opening.onsuccess = () => {
        const reading = opening.result.transaction('secrets').objectStore('secrets').getAllKeys();
        reading.onsuccess = () => resolve(reading.result);
      };
    });
    const session = Object.keys(sessionStorage);
    return { names, secrets, session, plain: { ...localStorage } as Record<string, string> };
  });

test('signing out leaves nothing of the user behind', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'buyer');
  await tab(page, 'Buy').click();
  await tab(page, 'Wishlist').click();
  await expect(button(page, 'Remove from wishlist').first()).toBeVisible();
  await tab(page, 'Vehicles').click();
  await page
    .getByRole('button', { name: /Hyundai/ })
    .first()
    .click();
  await page.goBack();
  await tab(page, 'Menu').click();
  await expect(heading(page, 'Aarav Mehta')).toBeVisible();
  expect((await kept(page)).secrets).toContain('auth_token');

  await button(page, 'Sign Out').click();
  await expect(field(page, 'Phone Number')).toBeVisible();
  await expect(page.getByRole('button', { name: /unread/ })).toHaveCount(0);
  await expect(page.locator('body')).not.toContainText(/Aarav|AARAV24|VTL1001/);
  await tab(page, 'Buy').click();
  await tab(page, 'Wishlist').click();
  await expect(page.getByText('Sorry, no vehicles were found in wishlist.')).toBeVisible();

  const { names, secrets, session, plain } = await kept(page);
  expect({ names, secrets, session }).toEqual({ names: ['vantrel'], secrets: [' key'], session: [] });
  expect(Object.keys(plain)).toEqual(['recentlyViewed']);
  expect(plain.recentlyViewed).not.toContain('buyer@example.com');
});
