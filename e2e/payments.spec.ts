import { expect, loseAnswer, openMenu, test } from './journey';

test('a dealer tops up the wallet by card, once the card is accepted, and once only', async ({
  page,
  site,
}) => {
  await openMenu(page, 'smalldealer');
  await page.getByRole('button', { name: 'Payment Methods' }).click();

  const openForm = page.getByRole('button', { name: 'Add Wallet Balance' });
  const send = page.getByRole('button', { name: 'Add Balance' });
  await openForm.click();
  await expect(page.getByText('Current Wallet Balance: ₹1500')).toBeVisible();
  await page.getByLabel('Name on Card:').fill('Imran Sheikh');
  await page.getByLabel('Card Number:').pressSequentially('4111111111110002');
  await page.getByLabel('Card Expiration:').fill('12/30');
  await page.getByLabel('Card CVC/CVV:').fill('123');
  await page.getByLabel('Amount').fill('500');
  await send.click();
  await expect(page.getByText('Your card was declined.')).toBeVisible();

  await page.getByLabel('Card Number:').fill('4111 1111 1111 1111');
  await loseAnswer(page, site, 'POST buy/balance');
  await send.dblclick();
  await expect(page.getByText('Balance Added Successfully')).toBeVisible();
  await expect(send).toBeHidden();

  await openForm.click();
  await expect(page.getByText('Current Wallet Balance: ₹2000')).toBeVisible();
  await expect(page.getByLabel('Card Number:')).toHaveValue('');
});

test('a tab that has charged a card says so, though another one has found the money first', async ({
  page,
  context,
}) => {
  await openMenu(page, 'smalldealer');
  await page.getByRole('button', { name: 'Payment Methods' }).click();
  await page.getByRole('button', { name: 'Add Wallet Balance' }).click();
  await page.getByLabel('Name on Card:').fill('Imran Sheikh');
  await page.getByLabel('Card Number:').fill('4111 1111 1111 1111');
  await page.getByLabel('Card Expiration:').fill('12/30');
  await page.getByLabel('Card CVC/CVV:').fill('123');
  await page.getByLabel('Amount').fill('500');
  await page.route('**/buy/balance', async (route) => {
    const response = await route.fetch();
    const other = await context.newPage();
    await other.goto('/');
    await expect(other.getByText('Balance Added Successfully')).toBeVisible();
    await route.fulfill({ response });
  });
  const send = page.getByRole('button', { name: 'Add Balance' });
  await send.click();
  await expect(page.getByText('Balance Added Successfully')).toBeVisible();
  await expect(send).toBeHidden();
});

test('a verified user adds a bank account', async ({ page, site }) => {
  await openMenu(page, 'buyer');
  await page.getByRole('button', { name: 'Payment Methods' }).click();

  await page.getByRole('button', { name: 'Add Bank' }).click();
  await page.getByLabel('Bank Code:').fill('UTIB');
  await page.getByLabel('Full Name:').fill('Aarav Savings');
  await page.getByLabel('Pan Number:').fill('ABCDE1234F');
  await page.getByLabel('Phone Number:').fill('9876543210');
  await loseAnswer(page, site, 'POST payments/account');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await expect(page.getByText('Virtual Account Created Successfully')).toBeVisible();
  await expect(page.getByText('Aarav Savings')).toBeVisible();
});
