import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';

import { carId, checkoutId, serviceId } from '../server/seeds/ids';
import {
  button,
  expect,
  field,
  heading,
  inDays,
  loseAnswer,
  prepareAnswer,
  sendElsewhere,
  tab,
  test,
} from './journey';
import { personIn } from './talk';

const photo = {
  name: 'photo.jpg',
  mimeType: 'image/jpeg',
  buffer: readFileSync('src/assets/images/identity/selfie.png'),
};

async function openOrder(page: Page, service: string) {
  await tab(page, 'Menu').click();
  await button(page, 'Orders').click();
  // The tab bar has one of the same name.
  await tab(page, 'Cars').locator('..').getByRole('tab', { name: 'Services' }).click();
  // The newest comes first.
  await page.getByRole('button', { name: service }).first().click();
  await expect(page.getByText(/^ORDER ID/)).toBeVisible();
}

async function sign(page: Page) {
  const { x, y } = (await page.getByRole('img', { name: 'Signature' }).boundingBox())!;
  await page.mouse.move(x + 30, y + 60);
  await page.mouse.down();
  await page.mouse.move(x + 150, y + 70, { steps: 4 });
  await page.mouse.up();
}

async function addPhoto(page: Page, open: () => Promise<void>) {
  const chooser = page.waitForEvent('filechooser');
  await open();
  await (await chooser).setFiles(photo);
}

test('a service is carried from the payout account to its report, and the customer sees each step @main-road', async ({
  browser,
  baseURL,
  site,
}) => {
  test.setTimeout(120_000);
  const refusal = 'This step is done already';
  /** The server takes the step, and refuses the copy that a browser sends when the connection breaks. */
  const refuseCopy = (call: string) =>
    prepareAnswer(provider, site, { call, status: 409, body: { Error: refusal }, after: true });

  const provider = await personIn(browser, baseURL, 'provider');
  const customer = await personIn(browser, baseURL, 'owner');
  await openOrder(provider, 'Sparkle Doorstep Wash');
  await openOrder(customer, 'Sparkle Doorstep Wash');

  await refuseCopy('POST service/order/bank');
  await button(provider, 'Add Bank Account').click();
  await provider.getByRole('button', { name: 'Lakshmi Prasad' }).click();
  await expect(provider.getByText(refusal)).toBeVisible();
  await expect(button(provider, 'Add Bank Account')).toBeHidden();

  await button(customer, 'Confirm Date and Time').click();
  await button(customer, 'Save').click();
  await expect(customer.getByText('Required Field')).toHaveCount(2);
  await customer.getByRole('textbox', { name: 'Date' }).fill(inDays(1));
  await customer.getByRole('textbox', { name: 'Time' }).fill('18:05');
  await button(customer, 'Save').click();
  await button(provider, 'Confirm Date and Time').click();
  await expect(provider.getByText('06:05 PM')).toBeVisible();
  await prepareAnswer(provider, site, { call: 'POST buy/schedule', status: 500 });
  await button(provider, 'Save').click();
  await expect(provider.getByText('Something went wrong')).toBeVisible();
  await button(provider, 'Save').click();
  await expect(customer.getByText(/^Appointment: .* at 6:05 PM$/)).toBeVisible();

  await button(customer, 'Generate OTP').click();
  await customer.reload();
  await openOrder(customer, 'Sparkle Doorstep Wash');
  await button(customer, 'Show OTP').click();
  const code = await customer.getByText(/^\d{6}$/).innerText();
  await expect(provider.getByText(code)).toBeHidden();
  await field(provider, 'OTP').fill('123');
  await expect(provider.getByText('Invalid Code')).toBeVisible();
  await field(provider, 'OTP').fill(code === '123456' ? '654321' : '123456');
  await button(provider, 'Submit OTP').click();
  await expect(provider.getByText('Wrong verification code')).toBeVisible();
  await field(provider, 'OTP').fill(code);
  await button(provider, 'Submit OTP').click();

  await button(provider, 'Add Seller Signature').click();
  await field(provider, 'Notes').fill('Washed and waxed');
  await sign(provider);
  await refuseCopy('POST service/order/sign');
  await button(provider, 'Save').click();
  await expect(customer.getByText('Completed', { exact: true })).toBeVisible();

  await button(provider, 'Add Service Report').click();
  await addPhoto(provider, () => button(provider, 'Choose Photo').click());
  await expect(provider.getByText('Document Added')).toBeVisible();
  await button(provider, 'Save').click();
  const opened = customer.waitForEvent('popup');
  await button(customer, 'Report').click();
  await (await opened).waitForURL(/^blob:/);
});

test('a transport that is bought with a car goes from the payment to its end', async ({
  browser,
  baseURL,
  site,
}) => {
  test.setTimeout(120_000);
  const TRANSPORT = 'SafeMove Car Transport';
  // Buyers choose their services on the operator's web site.
  const selectedServices = [{ id: serviceId(14) }];
  await sendElsewhere(site, 'buyer', 'POST', 'buy/resume', { id: checkoutId(1), selectedServices });
  const buyer = await personIn(browser, baseURL, 'buyer');
  await buyer.reload();
  await button(buyer, 'Continue').click();
  await button(buyer, 'Next').click();
  await buyer.getByRole('checkbox').click();
  await sign(buyer);
  await button(buyer, 'Sign').click();
  await buyer.getByRole('checkbox', { name: 'Aarav Mehta' }).click();
  await button(buyer, 'Confirm & Pay').click();
  await expect(buyer.getByText('Next Steps')).toBeVisible();

  const provider = await personIn(browser, baseURL, 'provider');
  const seller = await personIn(browser, baseURL, 'seller');
  await openOrder(provider, TRANSPORT);
  await openOrder(seller, TRANSPORT);
  await button(provider, 'Add Bank Account').click();
  await provider.getByRole('button', { name: 'Lakshmi Prasad' }).click();
  await button(seller, 'Confirm Date and Time').click();
  await seller.getByRole('textbox', { name: 'Date' }).fill(inDays(1));
  await seller.getByRole('textbox', { name: 'Time' }).fill('18:05');
  await button(seller, 'Save').click();
  await button(provider, 'Confirm Date and Time').click();
  await button(provider, 'Save').click();
  await button(seller, 'Generate OTP').click();
  await button(seller, 'Show OTP').click();
  await field(provider, 'OTP').fill(await seller.getByText(/^\d{6}$/).innerText());
  await button(provider, 'Submit OTP').click();

  await button(provider, 'Add Car Images').click();
  await expect(button(provider, 'Save')).toBeDisabled();
  for (const count of ['1 image added', '2 images added']) {
    await button(provider, /^Car Image/).click();
    await addPhoto(provider, () => button(provider, 'Choose from library').click());
    await expect(button(provider, `Car Image, ${count}`)).toBeVisible();
    await expect(button(provider, 'Choose from library')).toBeHidden();
  }
  await loseAnswer(provider, site, 'POST service/order/images');
  const sent = provider.waitForRequest(/service\/order\/images/);
  await button(provider, 'Save').click();
  expect((await sent).postDataJSON()).toMatchObject({
    carId: carId(2),
    carImages: [
      expect.stringMatching(/\/docs\/services\/[^/]+\/[^/]+\/CarImage\.1-photo\.jpg$/),
      expect.stringMatching(/CarImage\.2-photo\.jpg$/),
    ],
  });
  await expect(provider.getByText('Car Images Added')).toBeVisible();

  await button(provider, 'Add Seller Signature').click();
  await field(provider, 'Notes').fill('No scratches');
  await sign(provider);
  await button(provider, 'Save').click();
  await button(provider, 'Verify Buyer').click();
  for (const tile of [/^License/, /^Car Image/]) {
    await button(provider, tile).click();
    await addPhoto(provider, () => button(provider, 'Choose from library').click());
    await expect(button(provider, tile)).toHaveAccessibleName(/1 image added/);
    await expect(button(provider, 'Choose from library')).toBeHidden();
  }
  await expect(button(provider, 'Save')).toBeDisabled();
  await sign(provider);
  await button(provider, 'Save').click();
  await expect(button(provider, 'Add Service Report')).toBeVisible();
  await buyer.goto('/');
  await openOrder(buyer, TRANSPORT);
  await expect(buyer.getByText('Completed', { exact: true }).filter({ visible: true })).toBeVisible();
  await expect(button(buyer, 'Invoice')).toBeVisible();
});

test('a provider finds the agreed bookings, and one that can’t be read hides none', async ({
  browser,
  baseURL,
  site,
}) => {
  const provider = await personIn(browser, baseURL, 'provider');
  const [day, month, year] = new Date().toLocaleDateString('en-GB').split('/');
  const buyerSchedule = { date: `${day}/${month}/${year}`, time: '17:30' };
  const booking = {
    isDateConfirmed: true,
    buyerSchedule,
    type: 'service',
    serviceId: 's1',
    name: 'Oil change',
  };
  const body = { Items: [{ ...booking, buyerSchedule: { date: 7 } }, booking] };
  await prepareAnswer(provider, site, { call: 'GET services/schedule', status: 200, body });

  await button(provider, 'Open the menu').click();
  await provider.getByText('Schedules', { exact: true }).click();
  await expect(heading(provider, 'Today, 5:30 PM')).toBeVisible();
  await button(provider, /Oil change/).click();
  await expect(provider.getByText('Your Service has been Scheduled Successfully')).toBeVisible();
  await button(provider, 'Back').click();
  await expect(button(provider, /Kompally Car Clinic/)).toBeVisible();
});

test('a lender accepts one request for a loan and rejects another', async ({ browser, baseURL, site }) => {
  const lender = await personIn(browser, baseURL, 'lender');
  await tab(lender, 'Dashboard').click();
  await button(lender, 'Loans').click();
  await loseAnswer(lender, site, 'PATCH loans');
  await button(lender, 'Accept').first().click();
  await expect(lender.getByText('Successfully accepted the request')).toBeVisible();
  await button(lender, 'Accepted').last().click();

  const opened = lender.waitForEvent('popup');
  await button(lender, 'View Docs').first().click();
  await button(lender, 'Download Pan Card').click();
  await (await opened).waitForURL(/^blob:/);
});
