import type { Page } from '@playwright/test';

import { ALL_CARS, expect, heading, signIn, tab, test } from './journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const cars = (page: Page) => page.getByText(ALL_CARS);
const home = (page: Page) => expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');

async function choose(page: Page, item: string) {
  await button(page, 'Open the menu').click();
  await button(page, item).click();
}

test.beforeEach(async ({ page }) => {
  // Pictures are not what these journeys are about.
  await page.route('**/media/**', (route) => route.abort());
});

test('a tab chosen from outside shows its screen, also the second time', async ({ page }) => {
  await page.goto('/');
  await tab(page, 'Buy').click();
  await expect(cars(page)).toBeVisible();
  await tab(page, 'Home').click();
  await button(page, 'Search').click();
  await expect(cars(page)).toBeVisible();
  await choose(page, 'Home');
  await choose(page, 'Buy');
  await expect(cars(page)).toBeVisible();

  await tab(page, 'Sign In').click();
  await button(page, 'More Sign In Options').click();
  await tab(page, 'Home').click();
  await choose(page, 'Sign In');
  await expect(page.getByLabel('Phone Number')).toBeVisible();
});

test('what failed to load is asked for again, the app itself too', async ({ page }) => {
  await page.route('**/index-*', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.unroute('**/index-*');
  await page.getByRole('link', { name: 'Try again' }).click();
  await tab(page, 'Sign In').click();
  await page.route('**/LoginEmail-*', (route) => route.abort());
  await button(page, 'More Sign In Options').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.unroute('**/LoginEmail-*');
  await button(page, 'Try again').click();
  await expect(page.getByPlaceholder('Password')).toBeVisible();
});

test("the browser's Back is one step within the app, wherever the user came from", async ({ page, site }) => {
  await page.goto('/');
  for (const item of ['RTO Check', 'Sell', 'Buy']) {
    await choose(page, item);
    await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeHidden();
    await page.goBack();
    await home(page);
  }

  await signIn(page, 'buyer');
  await tab(page, 'Home').click();
  await button(page, /^Notifications/).click();
  await page.goBack();
  await expect(page.getByRole('dialog', { name: 'Notifications' })).toBeHidden();
  await button(page, /^Notifications/).click();
  await button(page, /^Test drive tomorrow/)
    .first()
    .click();
  await expect(heading(page, 'Test Drive Details').first()).toBeVisible();
  await page.goBack();
  await expect(button(page, /^Inventory/)).toBeVisible();
  await page.goBack();
  await home(page);

  await choose(page, 'History');
  await expect(heading(page, 'History')).toBeVisible();
  await page.goBack();
  await home(page);

  await page.goto(`${site.server}/my-cars`);
  await expect(heading(page, 'Selling')).toBeVisible();
  // Nobody presses Back in the very moment in which the page appears.
  await expect.poll(() => page.evaluate(() => window.history.state?.step)).toBe(2);
  await page.goBack();
  await expect(button(page, /^Inventory/)).toBeVisible();
  await page.goBack();
  await home(page);
});

/** What each tile of the hub opens, by its heading there. */
const hubs = {
  dealer: {
    Dashboard: 'Deccan Motors',
    Inventory: 'Selling',
    Auctions: 'Auctions',
    Sold: 'Selling',
    Certified: 'Certified',
    Bids: 'Bids',
    Offers: 'Offers',
    'Test Drive Request': 'Test Drives',
    Leads: 'Leads',
    'Follow Up': 'Follow Up',
    Calls: 'Leads',
    'Whatsapp Leads': 'Leads',
    Scanned: 'Leads',
    'RTO Check': 'RTO Check',
    Payments: 'Payment Methods',
  },
  lender: {
    Loans: 'Loans',
    Insurances: 'Insurances',
    History: 'History',
    Schedule: 'Schedules',
    'Test Drives': 'Test Drives',
  },
  certifier: { Certifier: 'Certifier', Auctions: 'Certified Auctions' },
};

for (const [account, tiles] of Object.entries(hubs)) {
  test(`every tile in the hub of a ${account} leads to its page, and back`, async ({ page }) => {
    await page.goto('/');
    await signIn(page, account);
    await tab(page, 'Dashboard').click();
    for (const [tile, title] of Object.entries(tiles)) {
      // Some have a number beside their name.
      await button(page, new RegExp(`^${tile}( \\d+)?$`)).click();
      await expect(heading(page, title).first()).toBeVisible();
      await expect(page.getByText('This page is not part of the app yet.')).toBeHidden();
      await page.goBack();
      await expect(tab(page, 'Dashboard')).toBeVisible();
    }
  });
}

test('the keyboard reaches what is on view, and nothing else', async ({ page }) => {
  await page.goto('/');
  await tab(page, 'Sign In').focus();
  await page.keyboard.press('Space');
  await expect(page.getByLabel('Phone Number')).toBeVisible();
  await button(page, 'Open the menu').focus();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  await expect(button(page, /close the menu$/)).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Open the menu')).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(page.getByLabel('Phone Number')).toBeFocused();

  await tab(page, 'Buy').click();
  await button(page, 'Sort').focus();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('radio', { name: 'Best Match' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Sort')).toBeFocused();
});

test('the focus follows to a new screen and into its sheets, and Back returns it', async ({ page }) => {
  await page.goto('/');
  await tab(page, 'Buy').click();
  await expect(page).toHaveTitle('Buy | vantrel');
  const car = button(page, '2018 Maruti Sparo').first();
  await car.focus();
  await page.keyboard.press('Enter');
  await expect(heading(page, '2018 Maruti Sparo VXi')).toBeFocused();
  await expect(page).toHaveTitle('2018 Maruti Sparo VXi | vantrel');

  const loan = button(page, /loan calculator$/);
  await loan.focus();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('slider', { name: 'Loan Amount' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(loan).toBeFocused();

  await page.goBack();
  await expect(car).toBeFocused();
});
