/*
 * Books test drives in two forms, at the car and at the buyer's home, and looks at each from a
 * second person's side. The buyer goes from the car's page through the place and then the time to
 * the details of the booking; the drive at home needs a payment in between. The other person then
 * has a page of their own: a rival dealer who meets the taken hour, or the seller who finds the
 * way from a notification.
 */
import type { Browser, Page } from '@playwright/test';

import { carId } from '../server/seeds/ids';
import { button, expect, field, heading, pay, signIn, test } from './journey';

const openCar = (page: Page, site: { server: string }, number: number) =>
  page.goto(`/?link=${encodeURIComponent(`${site.server}/products/buy/${carId(number)}`)}`);

/**
 * A date in the coming year is in the future whenever the tests run: in 2030 it gives 4 March
 * 2031.
 */
const nextYear = new Date().getFullYear() + 1;

async function chooseTime(page: Page, clock: string) {
  await page.getByLabel('Date', { exact: true }).fill(`${nextYear}-03-04`);
  await page.getByLabel('Time', { exact: true }).fill(clock);
}

/**
 * A page made directly from the browser gets a context of its own, so this person is signed in
 * beside the buyer without replacing them.
 */
async function openAs(browser: Browser, baseURL: string | undefined, name: string) {
  const page = await browser.newPage({ baseURL });
  await page.goto('/');
  await signIn(page, name);
  return page;
}

/** Where a marker stands on the screen. */
const placeOf = (page: Page, name: string) =>
  button(page, name).evaluate((marker) => {
    // The coordinates are copied into a plain object because those of a DOMRect are not its own
    // properties and would be lost on the way out of the browser.
    const { x, y } = marker.getBoundingClientRect();
    return { x, y };
  });

test('a buyer books a drive at the car and follows the way there; nobody else gets the same hour', async ({
  page,
  browser,
  baseURL,
  site,
  context,
}) => {
  await page.goto('/');
  await signIn(page, 'buyer');
  await openCar(page, site, 3);
  await button(page, 'Want Test Drive?').click();
  await page.getByRole('radio', { name: 'Car Location' }).click();
  await page.getByRole('link', { name: 'Get Direction' }).click();
  // An L in the path data is a line segment, so a route has really been drawn and not just an
  // empty path.
  await expect(page.locator('.leaflet-overlay-pane path')).toHaveAttribute('d', /L/);
  await expect(button(page, 'You')).toBeVisible();
  // The marker's place is measured after loading has calmed down, so that a map still settling is
  // not taken for movement.
  await page.waitForLoadState('networkidle');
  const start = await placeOf(page, 'You');
  await context.setGeolocation({ latitude: 17.541, longitude: 78.49 });
  // Northwards is up, and the map stays where it is.
  await expect.poll(async () => (await placeOf(page, 'You')).y).toBeLessThan(start.y - 50);
  await button(page, 'Back').click();

  // The first press goes on from the place to the time, the second is refused because no time is
  // chosen.
  await button(page, 'Confirm').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Please Select Date & Time')).toBeVisible();
  await chooseTime(page, '10:30');
  // A double press must end in one booking: the checks of date and time below would fail if their
  // text were shown twice.
  await button(page, 'Confirm').dblclick();
  await expect(heading(page, 'Test Drive Details').first()).toBeVisible();
  // The day stands before the month here: 03-04 in the field is shown as 4/3.
  await expect(page.getByText(`Date: 4/3/${nextYear}`)).toBeVisible();
  await expect(page.getByText('Time: 10:30 AM')).toBeVisible();
  await expect(button(page, 'Get Directions')).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading(page, 'Test Drive')).toBeHidden();
  await openCar(page, site, 3);
  await button(page, 'See Test Drive').click();
  await expect(page.getByText('Time: 10:30 AM')).toBeVisible();

  const rival = await openAs(browser, baseURL, 'dealer');
  await openCar(rival, site, 3);
  await button(rival, 'Want Test Drive?').click();
  await rival.getByRole('radio', { name: 'Car Location' }).click();
  await button(rival, 'Confirm').click();
  // The drive at 10:30 holds the car until 11:30, so 11:00 falls inside it and is turned down.
  await chooseTime(rival, '11:00');
  await button(rival, 'Confirm').click();
  const taken = `Test Drive is already scheduled for this car from now to 4/3/${nextYear} 11:30 AM`;
  await expect(rival.getByText(taken)).toBeVisible();
});

test('a drive at the buyer’s home is booked once it is paid for, and the seller finds the way @main-road', async ({
  page,
  browser,
  baseURL,
  site,
}) => {
  await page.goto('/');
  await signIn(page, 'buyer');
  await openCar(page, site, 3);
  await button(page, 'Want Test Drive?').click();
  await field(page, 'Flat / House Mo / Floor / Building').fill('12');
  await field(page, 'Area / Sector / Locality').fill('Lake View');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Select Date & Time')).toBeVisible();
  // Going back from the time to the address must keep what was typed, so the form can be confirmed
  // again as it is.
  await page.goBack();
  await expect(field(page, 'Area / Sector / Locality')).toHaveValue('Lake View');
  await button(page, 'Confirm').click();
  await chooseTime(page, '16:00');
  // After the failed payment the chosen time still stands, and the same button starts a second
  // one.
  await pay(page, 'Confirm', 'Fail');
  await expect(page.getByText('Failed To Book Test Drive')).toBeVisible();
  await pay(page, 'Confirm', 'Pay');
  await expect(heading(page, 'Test Drive Details').first()).toBeVisible();
  await expect(page.getByText('Address: Lake View, 12')).toBeVisible();
  await expect(page.getByText('₹500')).toHaveCount(2);
  // The buyer waits at home and needs no directions. The seller, who has to drive there, gets them
  // below.
  await expect(button(page, 'Get Directions')).toBeHidden();
  await button(page, 'Back').click();
  await expect(page.getByText('Test Drive Already Scheduled !')).toBeVisible();

  const seller = await openAs(browser, baseURL, 'seller');
  await button(seller, /^Notifications/).click();
  await seller.getByText('Test drive booked').first().click();
  await button(seller, 'Get Directions').click();
  await expect(seller.locator('.leaflet-overlay-pane path')).toHaveAttribute('d', /L/);
});
