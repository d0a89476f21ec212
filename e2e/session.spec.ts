/*
 * Follows a signed-in page through the events that can end or change its sign-in from outside:
 * another tab, a server reset, an account request that hangs and a dropped socket. A test signs in
 * first, then causes the event through a second page, a route handler or a control request to the
 * server, and checks what the page shows. After a reset, a press makes the page meet a server that
 * has forgotten it. Several tests then sign in again and look at what has come back: the screen,
 * the typed text, or neither for a different user.
 */
import type { Locator } from '@playwright/test';

import { carId } from '../server/seeds/ids';
import { expect, fillSignIn, openMenu, sendElsewhere, signIn, test } from './journey';

/** A press that asks the server something. A request of the app's own may have ended the sign-in before it. */
const pressUnlessGone = (target: Locator) => target.click({ timeout: 3000 }).catch(() => undefined);

test('two tabs agree on who is signed in', async ({ page, context }) => {
  await openMenu(page, 'buyer');
  await page.getByRole('button', { name: 'Profile' }).click();
  await expect(page.getByRole('textbox', { name: 'First Name' })).toHaveValue('Aarav');

  // A page of the same context shares cookies and local storage with the first one, so it starts
  // signed in as the buyer.
  const second = await context.newPage();
  await second.goto('/');
  await second.getByRole('tab', { name: 'Menu' }).click();
  await second.getByRole('button', { name: 'Sign Out' }).click();
  // Nothing is pressed or reloaded in the first tab, so the sign-out has to reach it from the
  // second. The profile opened before must go as well.
  await expect(page.getByRole('tab', { name: 'Sign In' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Delete' })).toBeHidden();

  await signIn(second, 'seller');
  await page.getByRole('tab', { name: 'Menu' }).click();
  await expect(page.getByText('Priya Nair')).toBeVisible();
});

test('what was typed outlasts the news from another tab that the sign-in has ended', async ({
  page,
  context,
  site,
}) => {
  // Encoding keeps the inner address one single value of the link parameter.
  const profile = `/?link=${encodeURIComponent(`${site.server}/account/profile`)}`;
  await openMenu(page, 'buyer');
  const second = await context.newPage();
  for (const tab of [page, second]) {
    await tab.goto(profile);
    // The text differs from the stored first name that the test above reads, so finding it later
    // proves that it was kept and not loaded again.
    await tab.getByRole('textbox', { name: 'First Name' }).fill('Typed');
  }
  await fetch(`${site.server}/_standin/reset`, { method: 'POST' });
  // Save is pressed in the second tab alone; the first one has to learn of the ended sign-in from
  // there.
  await pressUnlessGone(second.getByRole('button', { name: 'Save' }));
  await expect(second.getByRole('button', { name: 'Get OTP' })).toBeVisible();
  // One sign-in, made in the first tab, has to free both tabs and leave the text in both.
  await fillSignIn(page, 'buyer');
  for (const tab of [page, second]) {
    // The anchors hold the pattern to these two labels, so that a longer one such as "More Sign In
    // Options" does not match.
    await expect(tab.getByRole('button', { name: /^(Get OTP|Sign In)$/ })).toBeHidden();
    await expect(tab.getByRole('textbox', { name: 'First Name' })).toHaveValue('Typed');
  }
});

test('a silent server locks nobody out, and the account comes with another try', async ({ page }) => {
  await openMenu(page, 'buyer');
  // The handler neither answers, continues nor aborts, so the account request hangs until the
  // route is removed.
  await page.route('**/api/user', () => {});
  // The clock is replaced before the reload, so that the timers of the restarted app run on it and
  // can be moved forward by hand.
  await page.clock.install();
  await page.reload();
  await page.getByRole('tab', { name: 'Sign In' }).click();
  await expect(page.getByRole('button', { name: 'Get OTP' })).toBeEnabled();

  await page.clock.runFor(31_000);
  await expect(page.getByText("Your account couldn't be loaded.")).toBeVisible();
  // The route has to go before the retry, or the second request would hang like the first.
  await page.unroute('**/api/user');
  await page.getByRole('link', { name: 'Try again' }).click();
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible();
});

test('what has changed while the order socket was away is read again', async ({ page, site }) => {
  // The flag is read at the moment a socket is opened: turning it affects later attempts, not a
  // connection that already stands.
  let away = false;
  await page.routeWebSocket('**/ws/order*', (socket) => {
    if (away) void socket.close();
    else socket.connectToServer();
  });
  await openMenu(page, 'smalldealer');
  // The order matters. Refusing comes before the drop, or the app could be connected again before
  // the change is made. The dealer's name then changes while no event can arrive, so the new name
  // can show only if the app reads it again after reconnecting.
  away = true;
  await fetch(`${site.server}/_standin/drop`, { method: 'POST' });
  await sendElsewhere(site, 'smalldealer', 'PATCH', 'user', { dealerName: 'Two Wheels More' });
  away = false;
  await expect(page.getByText('Two Wheels More')).toBeVisible({ timeout: 20_000 });
});

test('a sign-in that the server no longer knows ends, says so and leads to a new one', async ({
  page,
  site,
}) => {
  await openMenu(page, 'buyer');
  await fetch(`${site.server}/_standin/reset`, { method: 'POST' });
  await pressUnlessGone(page.getByRole('button', { name: 'Payment Methods' }));
  await expect(page.getByText('Your sign-in has ended. Please sign in again.')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Phone Number' })).toBeVisible();
});

test('whoever signs in again is back on the page; what lay over it is closed', async ({ page, site }) => {
  await openMenu(page, 'buyer');
  const reset = () => fetch(`${site.server}/_standin/reset`, { method: 'POST' });
  await page.goto(`/?link=${encodeURIComponent(`${site.server}/products/buy/${carId(11)}`)}`);
  // The label says that this car is already on the buyer's wishlist, so seeing it again after the
  // sign-in shows that the user's own data is back, not just the car.
  const heart = page.getByRole('button', { name: 'Remove from wishlist' });
  await expect(heart).toBeVisible();
  await reset();
  await pressUnlessGone(heart);
  await fillSignIn(page, 'buyer');
  await expect(heart).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await reset();
  // The label goes on after this word with the number of unread ones, hence the open end of the
  // pattern.
  await pressUnlessGone(page.getByRole('button', { name: /^Notifications/ }));
  await expect(page.getByRole('textbox', { name: 'Phone Number' })).toBeVisible();
  await expect(page.getByRole('dialog', { name: 'Notifications' })).toBeHidden();
});

test('what was typed waits for the same user to sign in again, and for nobody else', async ({
  page,
  site,
}) => {
  await openMenu(page, 'buyer');
  const reset = () => fetch(`${site.server}/_standin/reset`, { method: 'POST' });
  await page.goto(`/?link=${encodeURIComponent(`${site.server}/account/profile`)}`);
  const name = page.getByRole('textbox', { name: 'First Name' });
  const save = page.getByRole('button', { name: 'Save' });
  await name.fill('Typed');
  await reset();
  await save.click();
  // A detour from the sign-in form to the help page and back must not cost the typed text either.
  await page.getByRole('link', { name: 'Click Here' }).click();
  await expect(page.getByRole('heading', { name: 'Help', exact: true })).toBeVisible();
  await page.goBack();
  await fillSignIn(page, 'buyer');
  await expect(page.getByPlaceholder('Password')).toBeHidden();
  await expect(name).toHaveValue('Typed');

  // The same loss again, but now another user signs in: the app shows the Home tab and no profile
  // form.
  await reset();
  await save.click();
  await fillSignIn(page, 'seller');
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
  await expect(name).toBeHidden();
});

test('a link that starts the app waits for the user, not for somebody who has gone elsewhere', async ({
  page,
  site,
}) => {
  await openMenu(page, 'dealer');
  // Holding the account back for 2.5 seconds leaves time in which the link is known but the user
  // is not.
  await page.route('**/api/user', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 2500));
    await route.continue();
  });
  const link = `/?link=${encodeURIComponent(`${site.server}/account/profile`)}`;
  await page.goto(link);
  await expect(page.getByRole('textbox', { name: 'First Name' })).toHaveValue('Vikram');

  await page.goto(link);
  // This press falls into the delay. The Dashboard tab then shows that the dealer's account has
  // arrived, and only after that does it mean something that Sell is still selected.
  await page.getByRole('tab', { name: 'Sell' }).click();
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Sell' })).toHaveAttribute('aria-selected', 'true');
});
