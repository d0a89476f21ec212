import {
  button,
  expect,
  field,
  lookAfterDealer,
  loseAnswer,
  pay,
  prepareAnswer,
  signIn,
  tab,
  test,
} from './journey';

const leadOf = (name: string) => ({ name: new RegExp(`Added on .*${name}`) });

test('a dealer works through the leads: filter, status, note, recording and export @main-road', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'dealer');
  await tab(page, 'Dashboard').click();
  await page.getByRole('button', { name: /^Leads/ }).click();
  await expect(page.getByText('Number Of Leads: 6')).toBeVisible();

  await button(page, 'Filters').click();
  await page.getByRole('combobox', { name: 'Status' }).click();
  await page.getByRole('radio', { name: 'Maybe' }).click();
  await page.getByLabel('From Date', { exact: true }).fill('2020-01-01');
  await button(page, 'Save').click();
  await expect(page.getByText('Required Field')).toBeVisible();
  await page.getByLabel('To Date', { exact: true }).fill(new Date().toISOString().slice(0, 10));
  await button(page, 'Save').click();
  await expect(page.getByText('Number Of Leads: 2')).toBeVisible();
  const exported = page.waitForEvent('popup');
  await button(page, 'Export').click();
  await expect.poll(async () => (await exported).url()).toMatch(/^blob:/);

  await page.getByRole('button', leadOf('Sparo')).click();
  await expect(page.getByRole('link', { name: 'Call 9100000021' })).toBeVisible();
  await button(page, 'Possible, Change').click();
  await page.getByRole('radio', { name: 'Good' }).click();
  await expect(page.getByText('Status Updated')).toBeVisible();
  await button(page, 'Add Note').click();
  await field(page, 'Type Here...').fill('Wants it by Friday');
  await button(page, 'Save').click();
  await expect(page.getByText('Wants it by Friday')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('button', leadOf('Good .*Sparo'))).toBeVisible();

  await button(page, 'Back').click();
  await page.getByRole('button', { name: /Calls/ }).click();
  await page.getByRole('button', leadOf('')).click();
  await button(page, 'Play recording').click();
  await button(page, 'Pause recording').click();
  await expect(button(page, 'Play recording')).toBeVisible();
});

test('a dealer whose plan lacks call leads pays for one, and the lead opens', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'smalldealer');
  await tab(page, 'Dashboard').click();
  await page.getByRole('button', { name: /Calls/ }).click();
  const lead = page.getByRole('button', leadOf(''));
  await lead.click();
  await button(page, 'Close').last().click();
  await lead.click();
  await page.getByRole('radio', { name: 'Dealer Saver' }).click();
  await pay(page, 'Continue', 'Pay');
  await expect(page.getByText('Imtiaz Khan')).toBeVisible({ timeout: 20_000 });
});

test('a sales agent adds a lead for a dealer, has both rung up, and notes it on the car', async ({
  page,
  site,
}) => {
  await page.goto('/');
  await signIn(page, 'agent');
  await lookAfterDealer(page);
  await page.getByRole('button', { name: /^Leads/ }).click();

  await button(page, 'Add Lead').click();
  await field(page, 'Search Your Car...').fill('Sparo');
  await button(page, 'Search').click();
  await page.getByRole('combobox', { name: 'Select Car' }).click();
  await page.getByText(/2016 Maruti Sparo/).click();
  await field(page, 'Enter User Phone Number').fill('9123456789');
  await field(page, 'Add Note').fill('Rang this morning');
  const add = page.getByRole('dialog').getByRole('button', { name: 'Add Lead' });
  await loseAnswer(page, site, 'POST car/direct-deal');
  await prepareAnswer(page, site, { call: 'GET car/direct-deal', status: 503 });
  await add.click();
  await expect(page.getByText('Could not add lead')).toBeVisible();
  await add.click();
  await expect(page.getByText('Number Of Leads: 7')).toBeVisible();

  await page.getByRole('button', leadOf('Sparo')).first().click();
  await expect(page.getByText('Rang this morning')).toBeVisible();
  await expect(page.getByText('XXXXXXXXXX')).toBeVisible();
  await button(page, 'Call User').click();
  await button(page, 'Call Buyer').click();
  await expect(page.getByText('Call Initated Successfully')).toBeVisible();
  await button(page, 'Back').click();

  await button(page, 'Back').click();
  await page.getByRole('button', { name: /Inventory/ }).click();
  await tab(page, 'Live').click();
  await button(page, 'Offers').first().click();
  await page.getByRole('button', { name: /Aarav Mehta/ }).click();
  await button(page, 'Notes').click();
  await button(page, 'Play Audio')
    .or(page.getByRole('link', { name: 'Play Audio' }))
    .click();
  await field(page, 'Enter Note...').fill('Ring again tomorrow');
  await button(page, 'Add Note').click();
  await expect(page.getByText('Ring again tomorrow')).toBeVisible();
});
