/*
 * Follows cars from their inspection to an auction, twice as a certifier and once as a dealer.
 * Each test enters through openAs, which signs in and opens one tile of the Dashboard; find,
 * chooseEvent and addPhoto then do the steps that come up more than once. The first test leaves
 * its inspection midway and opens it again, so what it reads on the second visit must have been
 * kept.
 */
import type { Page } from '@playwright/test';

import { button, expect, heading, loseAnswer, signIn, tab, test } from './journey';

const PHOTO = 'src/assets/images/Sell/sell_2.jpeg';

async function openAs(page: Page, name: string, tile: RegExp) {
  await page.goto('/');
  await signIn(page, name);
  await tab(page, 'Dashboard').click();
  await button(page, tile).click();
}

async function find(page: Page, number: string) {
  await page.getByPlaceholder('Enter VIN').fill(number);
  await button(page, 'Search').click();
}

/**
 * The amounts are in rupees. A lakh is 100000, so the starting price of 500000 shows up later as
 * ₹5.00 Lakh.
 */
async function chooseEvent(page: Page) {
  await page.getByRole('textbox', { name: 'Starting Bid Price:' }).fill('500000');
  await page.getByRole('textbox', { name: 'Ending Bid Price:' }).fill('700000');
  await page.getByRole('button', { name: /Weekend Car Carnival/ }).click();
  await button(page, 'Save').click();
}

async function addPhoto(page: Page, question: string) {
  await button(page, `Add Image: ${question}`).click();
  // The wait begins before the press that opens the chooser, since an event that fires earlier
  // would be missed. It is awaited only afterwards, or the test would stand still here.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from library').click();
  await (await chooser).setFiles(PHOTO);
  // Once the picture is in place the question offers to remove it, so the next step does not run
  // ahead of the upload.
  await expect(button(page, `Remove photo: ${question}`)).toBeVisible();
}

test('a certifier inspects a car over two visits, and it turns certified', async ({ page, site }) => {
  await openAs(page, 'certifier', /^Certifier/);
  await find(page, 'TS08EG9238');
  await button(page, 'Start').click();

  await button(page, 'Add').click();
  // The problem typed in here becomes the name under which its photo is added.
  await page.getByPlaceholder('Type Here...').fill('Scratched mirror');
  await addPhoto(page, 'Scratched mirror');
  await button(page, 'Back').click();
  await button(page, 'Back to listing').click();
  await button(page, 'Next').click();
  await expect(tab(page, 'Repairs/Paints')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Next').click();

  // Nothing on this step has been answered yet, so Next must stay here and say so.
  await button(page, 'Next').click();
  await expect(page.getByText('Please select all options')).toBeVisible();
  await page.getByRole('slider').first().press('ArrowRight');
  for (const answer of ['Full', 'Fine', 'Yes']) await page.getByRole('checkbox', { name: answer }).click();
  // The call to all() takes the marks that are there at that moment and does not wait. The answers
  // ticked just before make sure that the step is drawn.
  for (const mark of await page.getByRole('radio', { name: 'Good' }).all()) await mark.click();
  await addPhoto(page, 'In what state are the belts?');
  await button(page, 'Next').click();
  await expect(tab(page, 'Exterior')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Exit').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Exit' }).click();

  // The second visit starts from the search again, and both the typed text and the ticked answers
  // have to come back.
  await find(page, 'TS08EG9238');
  await button(page, 'Start').click();
  await expect(page.getByPlaceholder('Type Here...')).toHaveValue('Scratched mirror');
  await tab(page, 'Engine').click();
  await expect(page.getByRole('checkbox', { name: 'Fine' })).toBeChecked();
  await expect(button(page, 'Remove photo: In what state are the belts?')).toBeVisible();

  await tab(page, 'Documents').click();
  await page.getByRole('checkbox', { name: 'Yes' }).click();
  await addPhoto(page, 'Does the chassis number match the papers?');
  // This has to be set up before Submit. Although the answer is lost, the certifier must land on
  // an empty list and find the car under Completed.
  await loseAnswer(page, site, 'POST car/certifications/car-certifications');
  await button(page, 'Submit').click();
  await expect(heading(page, 'Certifier')).toBeVisible();
  await expect(page.getByText('No Cars')).toBeVisible();
  await tab(page, 'Completed').click();
  await expect(page.getByText('2020 Kia Solis')).toBeVisible();
});

test('a certifier puts a certified car into an event', async ({ page }) => {
  await openAs(page, 'certifier', /^Auctions/);
  await find(page, 'TS08EA1460');
  await button(page, 'Add Events').click();
  // Saving before an event is chosen brings a message and leaves the form open for chooseEvent.
  await button(page, 'Save').click();
  await expect(page.getByText('Select A Event')).toBeVisible();
  await chooseEvent(page);
  await expect(page.getByText('Added To Event!')).toBeVisible();
  await expect(page.getByText('₹5.00 Lakh')).toBeVisible();
});

test('a dealer reads the report on a certified car and puts the car into an event', async ({ page }) => {
  await openAs(page, 'dealer', /^Certified/);
  await tab(page, 'Completed').click();
  await button(page, 'Details').first().click();
  await expect(page.getByText('Light scratch on the rear bumper')).toBeVisible();
  await button(page, 'Close').click();
  // Two cars have bids to show before this one joins an event, and three afterwards.
  await expect(button(page, 'Bids')).toHaveCount(2);

  await button(page, 'Auctions').first().click();
  await chooseEvent(page);
  await expect(page.getByText('₹5.00 Lakh')).toBeVisible();
  await expect(button(page, 'Bids')).toHaveCount(3);
});
