import type { Page } from '@playwright/test';

import { carId } from '../server/seeds/ids';
import {
  button,
  expect,
  field,
  heading,
  openListing,
  openMenu,
  photo,
  tab,
  test,
  upload,
  video,
} from './journey';

async function choose(page: Page, label: string, option: string) {
  await page.getByRole('combobox', { name: label, exact: true }).click();
  await page.getByText(option, { exact: true }).last().click();
}

test('a seller lists a car by its number, and goes on after a reload @main-road', async ({ page, site }) => {
  await openMenu(page, 'seller');
  await tab(page, 'Sell').click();
  await field(page, 'Vehicle number').fill('TS09AB1234');
  await button(page, 'Search').click();
  await page.getByRole('checkbox').click();
  const created = page.waitForResponse(
    (reply) => reply.request().method() === 'POST' && reply.url().endsWith('car/vin'),
  );
  await button(page, 'Upload').click();
  const { Item } = (await (await created).json()) as { Item: { carId: string } };

  await field(page, 'Kms Driven:').fill('42000');
  await choose(page, 'Transmission:', 'Manual');
  await choose(page, 'No. of Owners:', '1');
  await choose(page, 'Ownership Type:', 'Owned');
  await choose(page, 'Insurance:', 'No');
  await page.getByRole('radio', { name: 'Silver' }).click();
  await button(page, 'Next').click();

  await upload(page, 'photos', ['front.png', 'back.png'].map(photo));
  await expect(page.getByText('2/2 Images Uploaded')).toBeVisible();
  await upload(page, 'videos', [video]);
  await expect(page.getByText('1/1 Videos Uploaded')).toBeVisible();
  await button(page, 'Next').click();
  await expect(tab(page, 'Condition')).toHaveAttribute('aria-selected', 'true');

  await openListing(page, site, Item.carId);
  await expect(field(page, 'Kms Driven:')).toHaveValue('42000');
  await tab(page, 'Condition').click();
  for (const answer of ['Like new', 'Over 75%', 'Spotless', 'Smoothly', '1'])
    await page.getByRole('radio', { name: answer, exact: true }).click();
  await page
    .getByRole('radiogroup', { name: /smoked/ })
    .getByRole('radio', { name: 'No' })
    .click();
  await page
    .getByRole('radiogroup', { name: /service book/ })
    .getByRole('radio', { name: 'Yes' })
    .click();
  await button(page, 'Next').click();
  await field(page, 'Set your price').fill('510000');
  await button(page, 'Next').click();
  await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');
});

test('what isn’t saved is asked about, whichever way leads off it', async ({ page, site }) => {
  await openMenu(page, 'seller');
  await openListing(page, site, carId(8));
  await expect(tab(page, 'Price')).toBeVisible();
  await expect(tab(page, 'Home')).toBeHidden();
  await tab(page, 'Price').click();
  const price = field(page, 'Set your price');
  await price.fill('510001');
  const question = page.getByRole('dialog', { name: /^Are you sure/ });
  for (const leave of [
    () => tab(page, 'Media').click(),
    () => button(page, 'Back').click(),
    () => button(page, 'Exit').click(),
    () => page.goBack(),
  ]) {
    await leave();
    await question.getByRole('button', { name: 'Back to listing' }).click();
    await expect(question).toBeHidden();
    await expect(price).toHaveValue('510001');
  }
  const closing = page.waitForEvent('dialog');
  await page.close({ runBeforeUnload: true });
  await (await closing).dismiss();
  await expect(price).toHaveValue('510001');

  await tab(page, 'Media').click();
  await question.getByRole('button', { name: 'Exit' }).click();
  await expect(tab(page, 'Media')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(tab(page, 'Dashboard')).toBeVisible();
});

test('what isn’t saved goes without a question once its user signs out in another tab', async ({
  page,
  context,
  site,
}) => {
  await openMenu(page, 'seller');
  await openListing(page, site, carId(8));
  await tab(page, 'Price').click();
  await field(page, 'Set your price').fill('510001');
  page.on('dialog', (dialog) => dialog.dismiss());

  const second = await context.newPage();
  await second.goto('/');
  await tab(second, 'Menu').click();
  await button(second, 'Sign Out').click();
  await expect(tab(page, 'Sign In')).toBeVisible();
});

test('a submitted listing shows where it stands, and buyers find it once it is approved @main-road', async ({
  page,
  site,
}) => {
  await openMenu(page, 'seller');
  await openListing(page, site, carId(8));
  await tab(page, 'More').click();
  await button(page, 'Skip').click();
  await expect(field(page, 'Place')).toHaveValue(/Hyderabad/);
  await button(page, 'Next').click();
  await expect(heading(page, 'Review in Progress')).toBeVisible();

  await button(page, 'Finish').click();
  await page.getByRole('dialog', { name: 'Upgrade Your Car' }).getByRole('button', { name: 'Close' }).click();
  await button(page, /Inventory/).click();
  await expect(tab(page, 'Live')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Not Live').click();
  await expect(page.getByText('2018 Volkswagen Polara')).toBeVisible();

  await page.request.post(`${site.server}/_standin/approve`, { data: { carId: carId(8) } });
  await page.goto('/');
  await tab(page, 'Buy').click();
  await page.getByRole('textbox', { name: /^Search/ }).fill('Polara');
  await expect(page.getByText(/^2018 Volkswagen/).first()).toBeVisible();
});
