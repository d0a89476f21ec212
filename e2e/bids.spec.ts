import { carId, eventId } from '../server/seeds/ids';
import { button, expect, inDays, loseAnswer, openMenu, pay, tab, test } from './journey';
import { personIn } from './talk';

test('the seller accepts the highest bid, and its bidder books a slot @main-road', async ({
  page,
  browser,
  baseURL,
  site,
}) => {
  const bids = `${baseURL}/?link=${encodeURIComponent(`${site.server}/bids`)}`;
  await openMenu(page, 'seller');
  await page.goto(bids);
  await button(page, /^(?!More).*2018 Volkswagen Ventra/).click();
  await loseAnswer(page, site, 'PATCH car/bid');
  await button(page, 'Accept Bid').click();
  await expect(button(page, 'Waiting On Buyer')).toBeDisabled();

  const winner = await (
    await browser.newContext({ baseURL, viewport: { width: 390, height: 844 } })
  ).newPage();
  await openMenu(winner, 'buyer');
  await winner.goto(bids);
  await button(winner, 'More options for 2018 Volkswagen Ventra').click();
  await expect(button(winner, 'View Car')).toBeVisible();
  await button(winner, 'View My Bids').click();
  await button(winner, 'Book Slot').click();
  await winner.getByRole('radio', { name: 'Tomorrow, 11:00 AM' }).click();
  const gateway = winner.waitForEvent('popup');
  await button(winner, 'Book Now').click();
  await (await gateway).getByRole('button', { name: 'Pay' }).click();
  await expect(winner.getByText('Booking Successfully')).toBeVisible();
});

test('a car that nobody has bid on is relisted, and takes bids again', async ({
  page,
  browser,
  baseURL,
  site,
}) => {
  await openMenu(page, 'seller');
  await page.goto(`/?link=${encodeURIComponent(`${site.server}/bids`)}`);
  await button(page, 'More options for 2019 Maruti Vistaro').click();
  await button(page, 'Relist Vehicle').click();
  await tab(page, 'Price').click();
  await button(page, 'Next').click();
  await expect(page.getByText(/^Select a valid (date|time)\.$/)).toBeVisible();
  await page.getByLabel('Expiration Date:').fill(inDays(3));
  await button(page, 'Next').click();
  await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');

  const bidder = await personIn(browser, baseURL, 'buyer');
  await bidder.goto(`/?link=${encodeURIComponent(`${site.server}/products/buy/${carId(17)}`)}`);
  await button(bidder, 'Place a Bid').click();
  await bidder.getByLabel('Bid Price').fill('600000');
  await button(bidder, 'Place').click();
  await expect(button(bidder, 'Highest bidder')).toBeVisible();
});

test('who has paid the entry of an auction event isn’t asked again', async ({ page, site }) => {
  await openMenu(page, 'buyer');
  const event = `/?link=${encodeURIComponent(`${site.server}/eventDetails?id=${eventId(1)}`)}`;
  await page.goto(event);
  await pay(page, 'Pay ₹2,500', 'Pay');
  await expect(page.getByText('Event Joined Successfully')).toBeVisible();
  await expect(button(page, 'Pay ₹2,500')).toBeHidden();

  await page.goto(event);
  await expect(page.getByText('Hyderabad Premium Evening').last()).toBeVisible();
  await expect(button(page, 'Pay ₹2,500')).toBeHidden();
});
