/*
 * Takes a sales agent from the search for a dealer to a logged visit and on to that dealer's
 * numbers. It is one long path whose order matters: the visit must be saved before its pictures
 * and the visited dealers can be counted, and the dealer is looked after only at the end.
 */
import { button, expect, field, heading, lookAfterDealer, openMenu, test } from './journey';

test('a sales agent finds the next dealer, logs a visit with pictures, and reads that dealer’s numbers', async ({
  page,
}) => {
  await openMenu(page, 'agent');
  await button(page, 'Assignments').click();
  await field(page, 'Search').fill('suchitra');
  await button(page, 'Search').click();
  // With a single dealer left, the presses on Directions and on the visit can mean no other.
  await expect(button(page, 'Log a visit')).toHaveCount(1);
  // The way is drawn once the map has loaded and the browser has found the device.
  const way = page.locator('.leaflet-overlay-pane path');
  await expect(async () => {
    // The press is repeated until a path appears, and the short limit below keeps each try to
    // about a second.
    await button(page, 'Directions').click();
    await expect(way).toBeAttached({ timeout: 1000 });
  }).toPass();

  await button(page, 'Log a visit').click();
  await expect(page.getByText('No history')).toBeVisible();
  await page.getByRole('radio', { name: 'Yes' }).click();
  await field(page, 'Note').fill('Open until eight');
  await button(page, 'Upload photos').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from library').click();
  await (await chooser).setFiles(['src/assets/images/header.jpg', 'src/assets/images/car_icon.png']);
  await expect(page.getByText('2/2 Images Uploaded')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(page.getByText('Visit saved')).toBeVisible();
  await page.getByRole('link', { name: 'View' }).click();
  // The two files chosen above must come back as two numbered pictures.
  await expect(page.getByRole('img', { name: /^Image \d$/ })).toHaveCount(2);
  await button(page, 'Close').click();
  await button(page, 'Dealers').click();
  // The list is still narrowed to the one dealer, so the search is cleared before the visited ones
  // are counted.
  await button(page, 'Clear search').click();
  await expect(button(page, 'Directions, visited')).toHaveCount(2);
  await button(page, 'Account').click();

  await lookAfterDealer(page);
  await button(page, 'Dashboard').click();
  // The number and the words may stand with or without a space between them. The list behind the
  // button must then name the same 6.
  await button(page, /^6\s*Total Leads$/).click();
  await expect(page.getByText('Number Of Leads: 6')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Live Vehicles: 17').click();
  await expect(page.getByText('17 vehicles')).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading(page, 'Dashboard')).toBeVisible();
});
