import type { Browser, Page } from '@playwright/test';

import { button, expect, inDays, signIn } from './journey';

/** A browser of their own, signed in. */
export async function personIn(browser: Browser, baseURL: string | undefined, name: string) {
  const context = await browser.newContext({ baseURL });
  const page = await context.newPage();
  // Drawing them would keep the server from answering.
  await page.route('**/media/**/*.png', (route) => route.abort());
  await page.goto('/');
  await signIn(page, name);
  return page;
}

export const writing = (page: Page) => page.getByPlaceholder('Type message here...');
/** The conversation begins at its foot: its newest card comes first. */
export const onNewest = (page: Page, name: string) => button(page, name).first();

export async function say(page: Page, text: string) {
  await writing(page).fill(text);
  await button(page, 'Send').click();
}

export async function proposeDate(page: Page, time: string) {
  await page.getByLabel('Date:').fill(inDays(2));
  await page.getByLabel('Time:').fill(time);
  await button(page, 'Send Request').click();
  await expect(button(page, 'Send Request')).toBeHidden();
}

export async function allSee(pages: Page[], text: string | RegExp) {
  for (const page of pages) await expect(page.getByText(text)).toBeVisible();
}
