import type { Page } from '@playwright/test';

import { button, expect, heading, pay, prepareAnswer, signIn, tab, test } from './journey';

const markers = (page: Page) =>
  page.getByRole('application', { name: 'Map of the services' }).getByRole('button');
const category = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const nearBy = (page: Page) => page.getByRole('group', { name: 'Near By Services' }).getByRole('link');

type Corner = { lat: number; lon: number };
type Box = { topLeft: Corner; bottomRight: Corner };
/** Where `playwright.config.ts` puts the device. */
const holdsUser = ({ topLeft, bottomRight }: Box) =>
  bottomRight.lat < 17.54 && 17.54 < topLeft.lat && topLeft.lon < 78.49 && 78.49 < bottomRight.lon;

const serviceId = (no: number) => `5e000000-0000-4000-8000-00000000000${no}`;
const openService = (page: Page, site: { server: string }, no: number) =>
  page.goto(`/?link=${encodeURIComponent(`${site.server}/services/${serviceId(no)}`)}`);

test('help for a flat battery: by category, on the map and by word, and one message to all around @main-road', async ({
  page,
  site,
}) => {
  const searches: { location: Box; serviceTypes?: string[] }[] = [];
  const messages: { serviceIds: object[] }[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('services/search/doc')) {
      const { location, serviceTypes } = request.postDataJSON();
      // An address that comes late has the same question asked again.
      if (JSON.stringify({ location, serviceTypes }) !== JSON.stringify(searches.at(-1)))
        searches.push({ location, serviceTypes });
    }
    if (request.url().endsWith('services/offer')) messages.push(request.postDataJSON());
  });

  await page.goto('/');
  await signIn(page, 'buyer');
  await tab(page, 'Services').click();
  await expect(category(page, 'Wash')).toBeChecked();
  await expect(markers(page).nth(5)).toBeVisible();
  // A device that finds itself late moves the map there.
  await expect.poll(() => searches.some(({ location }) => holdsUser(location))).toBe(true);

  // The keyboard reaches what the lowered sheet hides, and then sees it.
  await button(page, 'Help on WhatsApp').focus();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Send Message')).toBeFocused();
  await button(page, 'Show less').click();

  await category(page, 'Battery').click();
  await expect(markers(page)).toHaveCount(1);
  await expect(nearBy(page)).toHaveText(['Volt Battery Point']);

  await prepareAnswer(page, site, { call: 'POST services/search/doc', status: 500 });
  await category(page, 'Repair').click();
  await expect(markers(page)).toHaveCount(0);
  await button(page, 'Try again').click();
  await expect(markers(page).first()).toBeVisible();

  const before = searches.length;
  await page.mouse.move(250, 250);
  await page.mouse.down();
  await page.mouse.move(200, 280, { steps: 5 });
  // Held for a moment, the map doesn't glide on.
  await page.waitForTimeout(300);
  await page.mouse.up();
  await expect.poll(() => searches.length).toBe(before + 1);
  const place = searches.at(-1)!.location;
  await markers(page).first().click();
  await expect(button(page, 'View Details')).toBeVisible();
  await page.goBack();
  // The map stands where it was; the first category is chosen again, and looked for.
  await expect(category(page, 'Wash')).toBeChecked();
  await expect(markers(page).nth(5)).toBeVisible();
  expect(searches.slice(before + 1)).toEqual([{ location: place, serviceTypes: ['Wash'] }]);

  await page.getByPlaceholder('Search Services').fill('jump start');
  await expect(page.getByRole('link', { name: 'Volt Battery Point' })).toBeVisible();
  await page.getByRole('link', { name: 'Volt Battery Point' }).click();
  await expect(button(page, 'View Details')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('link', { name: 'Volt Battery Point' })).toBeVisible();
  // The sheet is still raised, in the tab bar's place too.
  await expect(tab(page, 'Home')).toBeHidden();
  await page.getByRole('button', { name: 'jump start' }).click();
  await expect(category(page, 'Wash')).toBeChecked();

  await button(page, 'Send Message').dblclick();
  await expect(page.getByText('Offers Sent Successfully!')).toBeVisible();
  await expect(tab(page, 'Dashboard')).toHaveAttribute('aria-selected', 'true');
  expect(messages.map(({ serviceIds }) => serviceIds.length)).toEqual([10]);

  // There are talks with all of them by now, which say nothing about this message.
  await prepareAnswer(page, site, { call: 'POST services/offer', status: 504 });
  await tab(page, 'Services').click();
  await button(page, 'Send Message').click();
  await expect(page.getByText('Your messages may have been sent')).toBeVisible();
  await expect(heading(page, 'Offers')).toBeVisible();
  await expect(page.getByText('Type: Wash').first()).toBeVisible();
});

test('services around the user are there before their address is', async ({ page }) => {
  const searches: { location?: object; city?: string; serviceTypes?: string[] }[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('services/search/doc')) searches.push(request.postDataJSON());
  });
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/geocode/**', async (route) => {
    await held;
    await route.continue();
  });

  await page.goto('/');
  await tab(page, 'Services').click();
  await category(page, 'Battery').click();
  await expect(nearBy(page)).toHaveText(['Volt Battery Point']);
  await expect(heading(page, 'Services In your city')).toBeHidden();
  expect(searches.filter(({ location, city }) => !location || city)).toEqual([]);

  release();
  await expect(heading(page, 'Services In your city')).toBeVisible();
  await expect(nearBy(page)).toHaveText(['Volt Battery Point']);
});

/** The device finds itself when `findDevice` is called. */
async function holdDevice(page: Page) {
  await page.addInitScript(() => {
    const { geolocation } = navigator;
    const find = geolocation.getCurrentPosition.bind(geolocation);
    geolocation.getCurrentPosition = (...request) =>
      void Object.assign(window, { findDevice: () => find(...request) });
  });
}
async function findDevice(page: Page) {
  await page.waitForFunction('window.findDevice');
  await page.evaluate('findDevice()');
  // The map would take half a second to get there.
  await page.waitForTimeout(1500);
}

test('whoever types a place isn’t taken to where the device is found meanwhile', async ({ page }) => {
  await holdDevice(page);
  await page.goto('/');
  await tab(page, 'Services').click();
  const place = page.getByRole('textbox', { name: 'Place' });
  await expect(place).toHaveValue(/^Hyderabad/);
  await place.fill('pun');
  await findDevice(page);
  await expect(place).toHaveValue('pun');
  await expect(button(page, /^Pune, Maharashtra/)).toBeVisible();
});

test('a map that loads slowly begins at the place that was chosen meanwhile, and stays there', async ({
  page,
}) => {
  await holdDevice(page);
  let load = () => {};
  const held = new Promise<void>((resolve) => (load = resolve));
  await page.route('**/MapView-*.js', async (route) => {
    await held;
    await route.continue();
  });
  await page.goto('/');
  await tab(page, 'Services').click();
  const place = page.getByRole('textbox', { name: 'Place' });
  await place.fill('pun');
  await button(page, /^Pune, Maharashtra/).click();
  await expect(button(page, /^Pune, Maharashtra/)).toBeHidden();
  load();
  await expect(place).toHaveValue(/^Pune, /);
  await findDevice(page);
  await expect(place).toHaveValue(/^Pune, /);
});

test('a provider claims a listing with the code sent to its number, and pays for the plan offered then', async ({
  page,
  site,
}) => {
  await page.goto('/');
  await signIn(page, 'provider');
  await openService(page, site, 6);
  await expect(heading(page, 'Sri Balaji Batteries')).toBeVisible();
  await page.getByRole('link', { name: 'Claim Here' }).click();
  await page.getByPlaceholder('OTP').fill('1234');
  await button(page, 'Confirm').click();
  await pay(page, 'Pay Here', 'Pay');
  await expect(page.getByText('Subscribed Succesfully')).toBeVisible();
  await expect(button(page, 'Pay Here')).toBeHidden();
  await expect(button(page, 'Edit Service')).toBeVisible();
  await expect(page.getByText('Claim Here')).toBeHidden();
});
