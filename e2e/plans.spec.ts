import { carId } from '../server/seeds/ids';
import { button, expect, openListing, openMenu, pay, tab, test } from './journey';

test('a dealer buys a plan and sees how the payment goes', async ({ page }) => {
  await openMenu(page, 'smalldealer');
  await page.getByRole('button', { name: 'Upgrade' }).click();
  await page.getByRole('radio', { name: 'Dealer Saver' }).click();
  await expect(page.getByText('₹4,999 /12 months')).toBeVisible();

  await pay(page, 'Continue', 'Pay');
  await expect(page.getByText('Processing')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Subscribe' })).toBeHidden();
  await expect(page.getByText('Subscribed Succesfully')).toBeVisible();
  await expect(page.getByText('Dealer Saver')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Subscribed' })).toBeDisabled();
});

test('a failed payment unlocks nothing', async ({ page }) => {
  await openMenu(page, 'provider');
  await page.getByRole('button', { name: 'Upgrade' }).click();
  await pay(page, 'Pay Here', 'Fail');
  await expect(page.getByText('Failed To Subscribe')).toBeVisible();
  await expect(page.getByText('You are on a free package')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Upgrade' })).toBeEnabled();
});

test('a plan that was paid while the app heard nothing is there afterwards, and not sold again', async ({
  page,
}) => {
  let away = false;
  let drop = () => {};
  await page.routeWebSocket(/ws\/order/, (socket) => {
    if (away) return void socket.close();
    const server = socket.connectToServer();
    drop = () => {
      void server.close();
      void socket.close();
    };
  });
  await openMenu(page, 'smalldealer');
  await page.getByRole('button', { name: 'Upgrade' }).click();
  await page.getByRole('radio', { name: 'Dealer Saver' }).click();
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Continue' }).click();
  const payment = await opened;

  away = true;
  drop();
  await payment.getByRole('button', { name: 'Pay' }).click();
  // A little later the server gives the plan, and tells those who listen.
  await page.waitForTimeout(2000);
  away = false;
  await expect(page.getByText('Subscribed Succesfully')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByRole('heading', { name: 'Subscribe' })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Subscribed' })).toBeDisabled();
});

test('a payment page that was left unpaid opens again, also after a reload, and is paid once', async ({
  page,
}) => {
  const choose = async () => {
    await button(page, 'Upgrade').click();
    await page.getByRole('radio', { name: 'Dealer Saver' }).click();
  };
  await openMenu(page, 'smalldealer');
  await choose();
  const opened = page.waitForEvent('popup');
  await button(page, 'Continue').click();
  const left = await opened;
  await expect(button(left, 'Pay')).toBeVisible();
  const address = left.url();
  await left.close();

  await page.reload();
  await tab(page, 'Menu').click();
  await choose();
  expect(await pay(page, 'Continue', 'Pay')).toBe(address);
  await expect(page.getByText('Subscribed Succesfully')).toBeVisible();
});

test('the wizard sells the plan that is on view, and says so once it is paid', async ({ page, site }) => {
  await openMenu(page, 'seller');
  await openListing(page, site, carId(3));
  await tab(page, 'More').click();
  await expect(page.getByRole('radio', { name: 'Certified (₹1999)', checked: true })).toBeVisible();
  const opened = page.waitForEvent('popup');
  await button(page, 'Upgrade').click();
  await expect((await opened).getByRole('heading', { name: '₹1,999' })).toBeVisible();
  await button(await opened, 'Pay').click();
  await expect(button(page, 'Continue')).toBeVisible();
});
