/*
 * Covers the services around buying a car: loan offers, registration checks, insurance, rewards
 * and support. The tests go beyond the smooth path on purpose, with double presses, lost answers,
 * failed or pending payments and a browser that is offline. A prepared loss is set up just before
 * the press that it is meant for. The press is then repeated, and the test checks that the work
 * was done and, where it can be counted, that it was done once.
 */
import type { Page } from '@playwright/test';

import {
  button,
  expect,
  field,
  fillSignIn,
  heading,
  loseAnswer,
  pay,
  prepareAnswer,
  signIn,
  tab,
  test,
} from './journey';

/**
 * The picture is held in memory, so an upload needs no file on disk.
 */
const picture = {
  name: 'card.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

/**
 * Fills the three steps of the loan form and stops before the final button, so that the caller can
 * prepare the answer first. It needs the form open at its first step.
 */
async function fillApplication(page: Page, income: string) {
  await field(page, 'Your Full Name').fill('Ravi Kumar');
  // Day 32 makes the form refuse the step. Only the day is corrected afterwards, which shows that
  // the other values were accepted, the PAN in small letters among them.
  await field(page, 'Day').fill('32');
  await field(page, 'Month').fill('2');
  await field(page, 'Year').fill('1990');
  await field(page, 'PAN (Permanent Account Number)').fill('abcde1234f');
  await field(page, 'Pincode').fill('501001');
  await button(page, 'Next').click();
  await expect(page.getByText('Please fill all the fields correctly')).toBeVisible();
  await field(page, 'Day').fill('3');
  // A double press must advance by one step; a second advance would skip the address that is
  // filled in next.
  await button(page, 'Next').dblclick();

  await page.getByRole('radio', { name: 'Rented' }).click();
  await field(page, 'Full Address').fill('12 Lake Road');
  await field(page, 'City').fill('Hyderabad');
  // Going back and forth has to keep the values of both steps.
  await page.goBack();
  await expect(field(page, 'Your Full Name')).toHaveValue('Ravi Kumar');
  await button(page, 'Next').click();
  await expect(field(page, 'City')).toHaveValue('Hyderabad');
  await button(page, 'Next').click();

  await page.getByRole('radio', { name: 'Self-Employed' }).click();
  await field(page, 'Your monthly income').fill(income);
  await field(page, 'Any existing EMI?').fill('10000');
}

test('a declined user tries again, and takes the limit along to the cars @main-road', async ({
  page,
  site,
}) => {
  await page.goto('/');
  await signIn(page, 'guest9000000002');
  await tab(page, 'Buy').click();
  // The same text may also stand in a part of the document that is not shown. Hidden matches are
  // dropped before the first is taken, or the click could wait for one that stays hidden.
  await page.getByText('Tata Vindhya').filter({ visible: true }).first().click();
  await page.getByRole('link', { name: 'Check Eligibility' }).click();
  await button(page, 'Check Eligibility').click();
  // An income of 9000 against running instalments of 10000 is declined. The second try below, with
  // 60000 against the same 10000, brings a limit of ₹10.00 Lakh.
  await fillApplication(page, '9000');
  await button(page, 'Get My EMI Offer').click();
  await expect(page.getByText('You are not eligible for pre-approved loan')).toBeVisible();
  // Back on the car's page, which offers no loan now.
  await expect(button(page, 'Buy Now')).toBeVisible();
  await expect(page.getByRole('link', { name: /Eligibility|Apply Loan/ })).toBeHidden();

  await page.goto(`/?link=${encodeURIComponent(`${site.server}/loans`)}`);
  // An exact match, because "₹0" could also be found inside a longer text.
  await expect(page.getByText('₹0', { exact: true })).toBeVisible();
  await button(page, 'Try Again').click();
  await fillApplication(page, '60000');
  // The first press ends in an error. The second comes from the same filled form and must still
  // get the offer, without anything being typed again.
  await loseAnswer(page, site, 'POST loans/generate');
  await button(page, 'Get My EMI Offer').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await button(page, 'Get My EMI Offer').click();
  await expect(page.getByText('₹10.00 Lakh')).toBeVisible();

  await button(page, 'Approved Cars').click();
  await expect(page.getByText('Pre-approved').first()).toBeVisible();
  await page.getByText('Tata Vindhya').filter({ visible: true }).first().click();
  await page.getByRole('link', { name: 'Apply Loan' }).click();
  await expect(page.getByText('You are eligible upto for ₹10.00 Lakh')).toBeVisible();
});

test('the first registration is free, the next one is paid, also while the app is away', async ({
  page,
  site,
  context,
}) => {
  await page.goto('/');
  await signIn(page, 'guest9000000002');
  await tab(page, 'Home').click();
  await button(page, 'RTO Check').click();
  const number = field(page, 'Enter Vehicle Number');
  // A locator is looked up anew at each use, so this means the last Back at the moment of the
  // press, whichever screen is on top then.
  const back = button(page, 'Back').last();
  await number.fill('mh12ab1234');
  // The number is typed in small letters and pressed twice, yet one result opens and a single Back
  // returns to an empty field.
  await button(page, 'Get Vehicle Details').dblclick();
  await expect(page.getByText('Registered RTO: MH12, Maharashtra')).toBeVisible();
  await back.click();
  await expect(number).toHaveValue('');

  await number.fill('TS08EF1111');
  await pay(page, 'Get Vehicle Details', 'Fail');
  await expect(page.getByText('Failed To Book')).toBeVisible();

  await number.fill('TS08EF1111');
  // The payment stays open, and the address returned here is kept because its id is needed to
  // complete the payment later.
  const opened = await pay(page, 'Get Vehicle Details', 'Leave pending');
  await expect(page.getByText('Processing')).toBeVisible();
  await number.fill('TS08EF1111');
  // A second attempt for the same number is cancelled; the pending payment before it must not be
  // lost by that.
  await button(page, 'Get Vehicle Details').click();
  await button(page, 'Cancel').click();
  await expect(number).toHaveValue('');

  // The payment is completed while the browser is offline. The request below is sent by the test
  // process, which the offline setting does not touch. Once back online, the app has to find out
  // by itself and open the result.
  await context.setOffline(true);
  const id = new URL(opened).searchParams.get('id');
  await fetch(`${site.server}/_standin/pay`, { method: 'POST', body: JSON.stringify({ id }) });
  await context.setOffline(false);
  await expect(page.getByText('Registered RTO: TS08, Telangana')).toBeVisible();
  // It opens once only.
  await back.click();
  // Five more seconds of page time pass at once, enough to show whether the result would open
  // again over the field.
  await page.clock.install();
  await page.clock.runFor(5000);
  await expect(number).toBeVisible();
});

test('insurance is applied for with documents, once, and turns up in the list @main-road', async ({
  page,
  site,
}) => {
  await page.goto(`/?link=${encodeURIComponent(`${site.server}/insurance`)}`);
  // The page is reached as a visitor, who is asked to sign in and then goes on with the insurance.
  await button(page, 'Login To Continue').click();
  await fillSignIn(page, 'guest9000000002');
  await button(page, 'Get Insurance').click();
  for (const name of ['Upload Pan', 'Upload Aadhaar Card', 'Upload RC']) {
    await button(page, name).click();
    // The wait for the file chooser starts before the press that opens it. The sheet has to be
    // gone before the next document, as its button has the same name for all three.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Choose from library').click();
    await (await chooser).setFiles(picture);
    await expect(button(page, 'Choose from library')).toBeHidden();
  }
  await field(page, 'Number Plate').fill('MH12AB1234');
  await loseAnswer(page, site, 'POST insurance');
  // With the list answering 503 as well, the app cannot look up there whether the application
  // arrived, so the first press ends in an error.
  await prepareAnswer(page, site, { call: 'GET insurance', status: 503 });
  await button(page, 'Next').click();
  await expect(page.getByText('Some Error Occured')).toBeVisible();
  await button(page, 'Next').dblclick();
  await expect(page.getByText('Insurance Applied Successfully!')).toBeVisible();

  await button(page, 'Insurances').click();
  // Next was pressed three times in all, counting the double press, and a single application may
  // come of it.
  await expect(page.getByText('Car Number: MH12AB1234')).toHaveCount(1);
  await expect(page.getByText('In Progress')).toBeVisible();
});

test('a reward is claimed, and the support is reached', async ({ page, site, context }) => {
  await page.goto('/');
  await signIn(page, 'buyer');
  await tab(page, 'Home').click();
  // The event is sent straight to the element, without the checks for visibility and stillness
  // that a normal click waits for.
  await button(page, 'IPL').first().dispatchEvent('click');
  await expect(page.getByText('Promo Code: AARAV24')).toBeVisible();
  await expect(page.getByRole('img', { name: '5 of 10 cars' })).toBeVisible();
  await expect(page.getByText('Balance: ₹2,000')).toBeVisible();
  await button(page, 'Claim').click();
  await field(page, 'UPI').fill('aarav@bank');
  // The answer to the claim is lost and the button is pressed twice, yet the reward has to end as
  // won, for the same ₹2,000, with no further claim possible.
  await loseAnswer(page, site, 'PATCH user');
  await button(page, 'Add').dblclick();
  await expect(page.getByText('Won: ₹2,000')).toBeVisible();
  await expect(button(page, 'Claimed')).toBeDisabled();

  await button(page, 'Back').click();
  await tab(page, 'Menu').click();
  await button(page, 'Help').click();
  // The chat opens in a new page, which is caught and closed so that the test goes on in the app.
  const chat = context.waitForEvent('page');
  await button(page, 'Ask us on Whatsapp').click();
  await (await chat).close();
  await button(page, 'Request a callback').click();
  // Both & and # have a meaning of their own in an address, and this request is a GET, so the text
  // tries out characters that would need escaping there.
  await page.getByLabel('Tell us what you need help with (optional)').fill('Fish & chips #1');
  await loseAnswer(page, site, 'GET whatsapp/callback');
  await button(page, 'Request a Callback').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The same request is sent again after the error, with nothing typed anew.
  await button(page, 'Request a Callback').click();
  await expect(page.getByText('Thank you We will get back to you soon')).toBeVisible();
  await expect(heading(page, 'Hello, How can we help?')).toBeVisible();
});
