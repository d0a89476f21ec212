import { carId } from '../server/seeds/ids';
import { button, expect, fillSignIn, openMenu, test } from './journey';

test.beforeEach(async ({ page }) => {
  // Drawing them would keep the server from answering.
  await page.route('**/media/**', (route) => route.abort());
});

test('a visitor signs in on the page of a car, asks its seller, and begins to buy it @main-road', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Buy' }).click();
  await page.getByTestId('cars').getByRole('button', { name: '2018 Maruti Sparo' }).click();
  const title = page.getByRole('heading', { name: '2018 Maruti Sparo VXi' });
  await expect(title).toBeVisible();

  await button(page, 'Login To Continue').click();
  await fillSignIn(page, 'guest9000000002');

  await button(page, 'Message Seller').click();
  await page.getByPlaceholder('Ask a question').fill('Are both keys there?');
  await button(page, 'Send').click();
  await expect(page.getByText('Are both keys there?')).toBeVisible();
  await button(page, 'All Offers').click();
  await expect(button(page, 'Request Sent')).toBeVisible();

  await button(page, 'Buy Now').click();
  await expect(page.getByText('Access local service providers in your area.')).toBeVisible();
});

test('a bid shows at once on the page of everybody else', async ({ page, browser, baseURL, site }) => {
  const link = `/?link=${encodeURIComponent(`${site.server}/products/buy/${carId(11)}`)}`;
  const viewport = { width: 390, height: 844 };
  const other = await (await browser.newContext({ baseURL, viewport })).newPage();
  await openMenu(other, 'guest9000000002');
  await other.goto(link);
  await expect(other.getByText('₹10.22 Lakh')).toBeVisible();

  await openMenu(page, 'buyer');
  await page.goto(link);
  await button(page, 'Place a Bid').click();
  await page.getByLabel('Bid Price').fill('1100000');
  await button(page, 'Place').click();
  await expect(button(page, 'Highest bidder')).toBeVisible();

  await expect(other.getByText('₹11.00 Lakh')).toBeVisible();
  await button(other, 'Place a Bid').click();
  await other.getByLabel('First Name').fill('Ravi');
  await other.getByLabel('Last Name').fill('Kumar');
  await other.getByLabel('Bid Price').fill('1150000');
  await button(other, 'Place').click();
  await expect(button(page, 'Placed Bid')).toBeVisible();
});

test('a device whose clock is an hour ahead bids until the end', async ({ page, site }) => {
  await page.clock.install({ time: Date.now() + 3_600_000 });
  await openMenu(page, 'guest9000000002');
  // It takes bids for another forty minutes.
  await page.goto(`/?link=${encodeURIComponent(`${site.server}/products/buy/${carId(12)}`)}`);
  await expect(button(page, 'Place a Bid')).toBeVisible();
});
