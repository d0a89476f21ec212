import { chromium, type Page } from '@playwright/test';

import { filmOfPlate } from './heldUp';
import { button, expect, heading, loseAnswer, signIn, signInHere, tab, test } from './journey';

const number = (page: Page) => page.getByRole('textbox', { name: 'Vehicle number' });

async function choose(page: Page, list: string, name: string) {
  await page.getByRole('combobox', { name: list }).click();
  await page.getByRole('radio', { name, exact: true }).click();
}

async function upload(page: Page) {
  const things = page.getByRole('checkbox', { name: /^Make sure you have/ });
  if (!(await things.isChecked())) await things.click();
  await button(page, 'Upload').click();
  await expect(page.getByRole('tab', { name: 'Details' })).toBeVisible();
}

async function leaveWizard(page: Page) {
  await button(page, 'Exit').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Exit' }).click();
}

test('a listing starts from a number, from the lists where nobody knows it, and goes on with a draft', async ({
  page,
  site,
}) => {
  await page.goto('/');
  await signIn(page, 'seller');
  await tab(page, 'Sell').click();

  await number(page).fill('TS09CD5678');
  await button(page, 'Search').click();
  await expect(page.getByText('Car Already in Inventory')).toBeVisible();

  await number(page).fill('MH12AB1234');
  await button(page, 'Search').click();
  await choose(page, 'Year', '2019');
  await choose(page, 'Brand', 'Honda');
  await choose(page, 'Model', 'Cirrus');
  await button(page, 'Search').click();
  await expect(heading(page, '2019 Honda Cirrus')).toBeVisible();
  await loseAnswer(page, site, 'POST car/vin');
  await upload(page);

  await leaveWizard(page);
  await expect(number(page)).toHaveValue('');
  await number(page).fill('TS09AB1234');
  await button(page, 'Search').click();
  await upload(page);
  await leaveWizard(page);
  await number(page).fill('TS09AB1234');
  await button(page, 'Search').click();
  await upload(page);
});

test('who signs in from the form goes on with the same kind of vehicle', async ({ page }) => {
  await page.goto('/');
  await tab(page, 'Sell').click();
  const scooter = page.getByRole('radio', { name: 'Scooter' });
  await scooter.click();
  await button(page, 'Login to Continue').click();
  await signInHere(page, 'seller');
  await expect(number(page)).toBeEnabled();
  await expect(scooter).toBeChecked();

  await tab(page, 'Buy').click();
  await tab(page, 'Sell').click();
  await expect(page.getByRole('radio', { name: 'Car' })).toBeChecked();
});

test('the camera reads a number plate, and the server the chassis number on a photo', async ({ baseURL }) => {
  // The picture before the camera is an option of the whole browser.
  const film = await filmOfPlate('TS 09 AB 1234');
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`],
  });
  const page = await browser.newPage({
    baseURL,
    viewport: { width: 390, height: 844 },
    permissions: ['camera', 'geolocation'],
    geolocation: { latitude: 17.54, longitude: 78.49 },
  });
  const elsewhere: string[] = [];
  page.on('request', (request) => {
    if (!/^(blob|data|http:\/\/localhost)/.test(request.url())) elsewhere.push(request.url());
  });

  await page.goto('/');
  await signIn(page, 'seller');
  await tab(page, 'Sell').click();
  await button(page, 'Scan Vehicle Number Using Phone').click();
  await expect(number(page)).toHaveValue('TS09AB1234', { timeout: 40_000 });

  await page.clock.install();
  await page.route('**/readers/tesseract*/**', (route) => route.abort());
  await button(page, 'Scan Vehicle Number Using Phone').click();
  await expect(page.getByRole('switch', { name: 'Torch' })).toBeVisible();
  await page.clock.fastForward(15_000);
  await button(page, 'Take Picture').click();
  await button(page, 'Take a picture').click();
  await button(page, 'Scan').click();
  await expect(number(page)).toHaveValue('1HGCM82633A004352');
  await button(page, 'Search').click();
  await expect(heading(page, '2019 Honda Cirrus VX')).toBeVisible();
  expect(elsewhere).toEqual([]);
  await browser.close();
});
