import type { Page } from '@playwright/test';

import config from '../playwright.config';
import {
  button,
  expect,
  heading,
  loseAnswer,
  openMenu,
  pay,
  photo,
  prepareAnswer,
  tab,
  test,
  upload,
  video,
} from './journey';

const { launchOptions } = config.use!;
test.use({
  permissions: ['geolocation', 'camera'],
  launchOptions: {
    ...launchOptions,
    args: [...launchOptions!.args!, '--use-fake-device-for-media-stream'],
  },
});

const NAME = 'Speedy Tyres';
const form = (page: Page) => page.frameLocator('iframe');
const save = (page: Page) => form(page).getByRole('button', { name: 'Save' }).click();
const count = (page: Page, number: number) => page.getByText(`${number} uploaded`, { exact: true });

/** After a reload, as a provider finds an unfinished service again. */
async function reopen(page: Page) {
  // A screen that has just closed may still be on its way out of the page's history, which ends a reload.
  await expect(() => page.reload()).toPass();
  await tab(page, 'Dashboard').click();
  await button(page, NAME).click();
}

test('a provider adds a service, whatever gets lost on the way, and buyers nearby find it', async ({
  page,
  site,
  browser,
  baseURL,
}) => {
  test.setTimeout(120_000);
  await openMenu(page, 'provider');
  await tab(page, 'Dashboard').click();
  await button(page, 'Add').click();
  await page.getByRole('radio', { name: 'Tyres' }).click();
  await button(page, 'Next').click();
  await form(page).getByLabel('Name', { exact: true }).fill(NAME);
  const created = page.waitForResponse(/service-forms\/add/);
  await form(page).getByRole('button', { name: 'Save' }).dblclick();
  const { id: serviceId } = (await (await created).json()) as { id: string };
  await expect(heading(page, NAME)).toBeVisible();
  await expect(button(page, 'Upload photos')).toBeVisible();

  await reopen(page);
  await form(page).getByLabel('Price in rupees').fill('700');
  await save(page);
  await prepareAnswer(page, site, { call: 'PATCH vendor', status: 403 });
  await upload(page, 'photos', ['front.png', 'hall.png'].map(photo));
  await expect(page.getByText('2 not uploaded')).toBeVisible();
  await page.goBack();
  await button(page, 'Back to listing').click();
  await loseAnswer(page, site, 'PATCH vendor');
  await button(page, 'Try again').click();
  await expect(count(page, 2)).toBeVisible();

  await upload(page, 'videos', [video]);
  await expect(count(page, 1)).toBeVisible();
  await button(page, 'Upload videos').click();
  await button(page, 'Take Video').click();
  await button(page, 'Start recording').click();
  await expect(page.getByRole('timer')).toHaveText('00:01');
  await button(page, 'Stop recording').click();
  await loseAnswer(page, site, 'PATCH vendor');
  await button(page, 'Use this video').click();
  await expect(count(page, 2)).toHaveCount(2);

  await reopen(page);
  await tab(page, 'Media').click();
  await expect(count(page, 2)).toHaveCount(2);
  await button(page, 'Next').click();
  await expect(page.getByRole('textbox', { name: 'Place' })).toHaveValue(/Hyderabad/);
  await loseAnswer(page, site, 'PATCH vendor');
  await button(page, 'Next').click();
  await expect(heading(page, 'Review in Progress')).toBeVisible();
  await button(page, 'Finish').click();
  await pay(page, 'Pay Here', 'Pay');
  await expect(heading(page, 'My Services')).toBeVisible();

  await page.request.post(`${site.server}/_standin/approve`, { data: { serviceId } });
  const buyer = await browser.newPage({ baseURL });
  await buyer.goto('/');
  await tab(buyer, 'Services').click();
  await buyer.getByRole('radio', { name: 'Tyres' }).click();
  await buyer.getByLabel('Near By Services').getByText(NAME).click();
  await expect(heading(buyer, NAME)).toBeVisible();
  // At the head of the page and on the map.
  await expect(buyer.getByText(/^Hyderabad, \w+, \d{6}$/)).toBeVisible();
  await tab(buyer, 'Business Details').click();
  await expect(buyer.getByText(/^Hyderabad, Telangana \d{6}, India$/)).toBeVisible();
});
