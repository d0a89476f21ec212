/*
 * Walks through the ways into an account: signing up with a phone number, signing in with a
 * password that is remembered, and resetting a forgotten one. Each test begins on the Sign In tab
 * as a visitor. The tab or the field that appears afterwards shows whether the step has worked.
 */
import { button, expect, field, tab, test } from './journey';

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await tab(page, 'Sign In').click();
});

test('a new dealer signs up by phone and lands on the dashboard @main-road', async ({ page }) => {
  // No account has this number yet, so asking for the code leads to the sign-up form instead of a
  // plain sign-in.
  await field(page, 'Phone Number').fill('9000000012');
  await button(page, 'Get OTP').click();
  await expect(page.getByRole('heading', { name: 'Sign Up' })).toBeVisible();
  await page.getByRole('radio', { name: 'Dealer' }).click();
  await field(page, 'OTP').fill('1234');
  // Confirmed once without the dealer's name, to see that a dealer cannot leave it out. The code
  // typed before stays valid for the second try.
  await button(page, 'Confirm').click();
  await expect(page.getByText('Required Field')).toBeVisible();
  await field(page, 'Dealer Name*').fill('Deccan Wheels');
  await button(page, 'Confirm').click();

  await expect(tab(page, 'Dashboard')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Menu').click();
  await expect(page.getByText('Deccan Wheels')).toBeVisible();
});

test('a remembered sign-in survives a restart and the signing out', async ({ page }) => {
  await button(page, 'More Sign In Options').click();
  await field(page, 'Email Address/User ID').fill('buyer@example.com');
  await field(page, 'Password').fill('Vantrel@123');
  await page.getByRole('checkbox', { name: 'Remember me' }).click();
  await button(page, 'Sign In').click();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'Menu')).toBeVisible();

  // A reload starts the app anew; reaching Menu without another sign-in shows that the session was
  // kept.
  await page.reload();
  await tab(page, 'Menu').click();
  await button(page, 'Sign Out').click();
  await button(page, 'More Sign In Options').click();
  await expect(field(page, 'Email Address/User ID')).toHaveValue('buyer@example.com');
  await expect(field(page, 'Password')).toHaveValue('Vantrel@123');
  // The stored email and password are filled in again after the sign-out, but the box itself
  // starts unticked.
  await expect(page.getByRole('checkbox', { name: 'Remember me' })).not.toBeChecked();
});

test('a forgotten password is reset, and signs in with the user ID', async ({ page }) => {
  await button(page, 'More Sign In Options').click();
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  await field(page, 'Email Address').fill('dealer@example.com');
  await button(page, 'Send').click();
  await field(page, 'Code').fill('123456');
  await field(page, 'Password').fill('Changed@123');
  await field(page, 'Confirm Password').fill('Changed@123');
  await button(page, 'Reset Password').click();
  await expect(field(page, 'Phone Number')).toBeVisible();

  await button(page, 'More Sign In Options').click();
  // The reset was asked for by email. Signing in with the user ID shows that both lead to the same
  // account and its new password.
  await field(page, 'Email Address/User ID').fill('VTLD1004');
  await field(page, 'Password').fill('Changed@123');
  await button(page, 'Sign In').click();
  await expect(tab(page, 'Dashboard')).toHaveAttribute('aria-selected', 'true');
});
