import type { Page } from '@playwright/test';

import { expect, test } from './journey';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 17.54, longitude: 78.49 } });

const markers = (page: Page) => page.locator('.leaflet-marker-icon[role=button]');

/** The car whose card stands in the middle of the strip. */
const centred = (page: Page) =>
  page
    .getByTestId('strip')
    .getByRole('button', { name: /^20\d\d / })
    .evaluateAll((cards) => {
      const middle = window.innerWidth / 2 + 40;
      const isThere = (card: Element) => {
        const { left, right } = card.parentElement!.parentElement!.getBoundingClientRect();
        return left < middle && right > middle;
      };
      return cards.find(isThere)?.textContent;
    });

/** The car whose marker lies over the others, and how far it stands from the middle of the map. */
const onTop = (page: Page) =>
  markers(page).evaluateAll((all) => {
    const marker = all.find((one) => Number((one as HTMLElement).style.zIndex) > 5000)!;
    const { left, width, bottom } = marker.getBoundingClientRect();
    const away = Math.hypot(left + width / 2 - window.innerWidth / 2, bottom - window.innerHeight / 2);
    return { name: marker.getAttribute('aria-label'), isInMiddle: away < 5 };
  });

async function drag(page: Page, from: [number, number], by: [number, number]) {
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(from[0] + by[0], from[1] + by[1], { steps: 8 });
  await page.mouse.up();
}

test('card, marker and map follow one another, each movement searches once, and leaving restores the list', async ({
  page,
}) => {
  const searches: { location?: object; size: number }[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('cars/search/doc')) searches.push(request.postDataJSON());
  });
  /** Waits for them, and then long enough for one that would start another. */
  const searched = async (...sizes: number[]) => {
    await expect.poll(() => searches.length).toBeGreaterThanOrEqual(sizes.length);
    await page.waitForTimeout(1500);
    expect(searches.splice(0).map(({ size, location }) => (location ? size : -size))).toEqual(sizes);
  };

  await page.goto('/');
  await page.getByRole('tab', { name: 'Buy' }).click();
  await expect(page.getByText('Second Hand Vehicles')).toBeVisible();
  const heading = await page.getByText('Second Hand Vehicles').textContent();
  await searched(-6);
  await page.getByRole('button', { name: 'Map', exact: true }).click();
  await expect(markers(page).nth(20)).toBeVisible();
  await searched(100);

  const { height, width } = page.viewportSize()!;
  await drag(page, [width / 2, height - 100], [-width / 2, 0]);
  await searched(100);
  const second = await centred(page);
  expect(await onTop(page)).toEqual({ name: second, isInMiddle: true });

  // A marker far along the strip.
  const seen = await markers(page).evaluateAll((all) =>
    all
      .map((marker, index) => {
        const { left, top, width } = marker.getBoundingClientRect();
        const [x, y] = [left + width / 2, top + 15];
        return { x, y, index, isFree: marker.contains(document.elementFromPoint(x, y)) };
      })
      .filter(({ isFree, index }) => isFree && index > 12),
  );
  const { x, y, index } = seen.at(-1)!;
  const name = await markers(page).nth(index).getAttribute('aria-label');
  await page.mouse.click(x, y);
  await searched(100);
  expect(await centred(page)).toBe(name);
  expect(await onTop(page)).toEqual({ name, isInMiddle: true });

  // The map moves away from the car; its card stays.
  await drag(page, [width / 2, height / 2], [-60, 40]);
  await searched(100);
  expect(await centred(page)).toBe(name);
  expect((await onTop(page)).isInMiddle).toBe(false);

  await page.getByPlaceholder('Hyderabad').fill('pune');
  await page.getByRole('button', { name: /^Pune, Maharashtra/ }).click();
  await expect(markers(page)).toHaveCount(1);
  await searched(100);
  const search = page.getByRole('textbox', { name: /^Search/ });
  await search.fill('hyundai');
  await expect(markers(page)).toHaveCount(0);
  await search.fill('');
  await expect(markers(page)).toHaveCount(1);
  await searched(100, 100);

  await page.getByRole('button', { name: 'List' }).click();
  await expect(page.getByText('Second Hand Vehicles')).toHaveText(heading!);
  await searched(-6);
});

test('whoever types a place isn’t interrupted by the address of the one on view, only by moving the map', async ({
  page,
}) => {
  let answer = () => {};
  const place = page.getByRole('textbox', { name: 'Place' });
  const suggestion = page.getByRole('button', { name: /^Pune, Maharashtra/ });
  await page.goto('/');
  for (const [tab, button] of [['Services'], ['Buy', 'Map']]) {
    await page.route(/geocode/, (route) => void (answer = () => void route.continue()));
    const asked = page.waitForRequest(/geocode/);
    await page.getByRole('tab', { name: tab }).click();
    if (button) await page.getByRole('button', { name: button, exact: true }).click();
    await asked;
    await place.fill('pun');
    const answered = page.waitForResponse(/geocode/);
    answer();
    await answered;
    await expect(suggestion).toBeVisible();
    await expect(place).toHaveValue('pun');

    await page.unroute(/geocode/);
    await drag(page, [150, 300], [-60, 40]);
    await expect(place).toHaveValue(/^Hyderabad/);
    await expect(suggestion).toBeHidden();
  }
});
