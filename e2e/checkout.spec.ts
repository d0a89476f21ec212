/*
 * Buys a car while answers go missing and the page is reloaded, and checks that the checkout is
 * taken up again and the purchase sent once. The list of sent calls is filled from the start and
 * counted along the way. The signature is drawn twice, because the first one gets no answer and
 * leaves the payment disabled.
 */
import type { Page } from '@playwright/test';

import { button, expect, loseAnswer, signIn, test } from './journey';

async function sign(page: Page) {
  await page.getByRole('checkbox').click();
  const pad = page.getByLabel('Signature');
  // The box is measured from the edge of the visible page, where the mouse moves too, so the pad
  // must be in view first.
  await pad.scrollIntoViewIfNeeded();
  const { x, y } = (await pad.boundingBox())!;
  await page.mouse.move(x + 30, y + 70);
  await page.mouse.down();
  await page.mouse.move(x + 120, y + 30, { steps: 5 });
  await page.mouse.up();
  const stay = button(page, 'Return to Checkout');
  // A step of the history that is still under way takes a press of Back with it.
  await expect(async () => {
    await page.goBack();
    await expect(stay).toBeVisible({ timeout: 3000 });
  }).toPass();
  await stay.click();
  await button(page, 'Sign').dblclick();
}

test('a saved checkout goes on after each new start, which also tells of a purchase without an answer @main-road', async ({
  page,
  site,
}) => {
  const sent: string[] = [];
  page.on('request', (request) => {
    // Only the part behind /api/ is kept: an address that ends in /api/buy/car is noted as
    // buy/car.
    if (request.method() === 'POST') sent.push(request.url().replace(/.*\/api\//, ''));
  });
  const goOn = async () => {
    // A step of the history that is still under way, as after a closed overlay, would cancel it.
    await expect(() => page.reload()).toPass();
    await button(page, 'Continue').click();
  };

  await page.goto('/');
  await signIn(page, 'buyer');
  await goOn();
  await expect(page.getByText('Oil Change')).toBeVisible();
  await button(page, 'Exit').click();
  await button(page, 'Return to Checkout').click();
  await button(page, 'Next').dblclick();
  await loseAnswer(page, site, 'POST agreement/doc/user');
  await sign(page);
  await expect(button(page, 'Confirm & Pay')).toBeDisabled();
  expect(sent.filter((call) => call === 'buy/resume')).toHaveLength(2);

  await goOn();
  await sign(page);
  await page.getByRole('checkbox', { name: 'Aarav Mehta' }).click();
  const bought = new Promise((done) => {
    // The request reaches the server, but its answer is never passed on to the page. The promise
    // settles once the server has answered, so the reload below cannot come too early.
    void page.route('**/buy/car', (route) => void route.fetch().then(done));
  });
  await button(page, 'Confirm & Pay').dblclick();
  await bought;
  // The app is closed before it gets the answer.
  await expect(() => page.reload()).toPass();
  await expect(page.getByText('Car Purchased!')).toBeVisible();
  await expect(page.getByText('Next Steps')).toBeVisible();
  // Neither the double press nor the reload may send the purchase a second time.
  expect(sent.filter((call) => call === 'buy/car')).toHaveLength(1);

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible();
  await expect(button(page, 'Continue')).toBeHidden();
});
