import type { Page } from '@playwright/test';
import { MORNING, takeTheClock } from './clock';
import type { Control } from './control';
import { button, dialog, tab } from './enter';
import { loseAnswers } from './loseAnswers';
import { expect, test } from './network';
import {
  beingProcessed,
  buyHour,
  openAccount,
  openProduct,
  openShop,
  openTickets,
  pay,
  sheet,
} from './shopping';

const HOUR = 3_600_000;

/** A delay of the lists that is longer than any test, until `catchUp` is called. */
const slowLists = HOUR / 2;
const catchUp = (control: Control) =>
  control('clock', { now: new Date(Date.parse(MORNING) + slowLists + HOUR / 4).toISOString() });

/** The question before an unclear purchase is repeated. */
const unclear = /whether your purchase at \S+ went through/;

const expectNoFailure = async (page: Page) => {
  await expect(dialog(page)).toBeHidden();
  await expect(page.getByText(/not successful|failed|Unknown error/)).toBeHidden();
};

test('a payment whose bank takes its time is charged once, though its answer is lost and the page closed', async ({
  page,
  control,
}) => {
  const { ticketsOf } = await openShop(page, control, 'complete', slowLists);
  await loseAnswers(page, '/payments');
  await openProduct(page, '60 minutes');
  await button(page, /^Purchase 1 60 Minutes/).click();
  await sheet(page).getByLabel('Test card').selectOption({ label: '1111: takes a while' });
  await pay(page);
  await expect(beingProcessed(page)).toBeVisible();
  await button(page, 'Purchase tickets').first().click();
  await buyHour(page);
  await expect(page.getByText(unclear)).toBeVisible();
  await button(page, 'Cancel').click();
  await expectNoFailure(page);

  await page.goto('/');
  await tab(page, 'Products').click();
  await expect(beingProcessed(page)).toBeVisible();
  await expect(page.getByText("You don't have any tickets")).toBeHidden();
  await catchUp(control);
  await expect(button(page, 'Activate')).toBeVisible();
  await expect(beingProcessed(page)).toBeHidden();
  expect(await ticketsOf('M60')).toHaveLength(1);
});

test('an unclear purchase is neither forgotten when its repetition is given up, nor denied when its ticket is late', async ({
  page,
  control,
}) => {
  await takeTheClock(page);
  const { ticketsOf } = await openShop(page, control, 'complete', slowLists);
  await loseAnswers(page, '/payments');
  await buyHour(page);
  await pay(page);
  await button(page, 'Purchase tickets').first().click();
  await buyHour(page);
  await button(page, 'Buy again').click();
  await sheet(page).getByRole('button', { name: 'Close' }).click();
  await tab(page, 'Products').click();
  await expect(beingProcessed(page)).toBeVisible();

  await tab(page, 'Home').click();
  await button(page, 'Edit Home Screen').click();
  await button(page, 'Add widget Tickets').click();
  await page.goBack();
  await expect(beingProcessed(page).filter({ visible: true })).toBeVisible();
  await page.clock.runFor(90_000);
  await expect(page.getByText(unclear)).toBeVisible();
  await button(page, 'OK').click();
  const denied = page.getByText("You don't have any tickets").filter({ visible: true });
  const needMore = page.getByText('Need more tickets?').filter({ visible: true });
  await expect(needMore).toBeVisible();
  await expect(denied).toBeHidden();
  await tab(page, 'Products').click();
  await expect(needMore).toBeVisible();
  await expect(denied).toBeHidden();

  await button(page, 'Purchase tickets').first().click();
  await buyHour(page);
  await expect(page.getByText(unclear)).toBeVisible();
  await button(page, 'Cancel').click();
  expect(await ticketsOf('M60')).toHaveLength(1);
});

test('a sheet that is closed after the bank has agreed still brings its ticket, in silence', async ({
  page,
  control,
}) => {
  await openShop(page, control);
  await buyHour(page);
  await sheet(page).getByLabel('Test card').selectOption({ label: '4444: asks the bank' });
  await pay(page);
  const address = await page.locator('iframe[title="Your bank"]').getAttribute('src');
  await page.request.post(address!, { form: { answer: 'yes' } });
  await sheet(page).getByRole('button', { name: 'Close' }).click();
  await tab(page, 'Products').click();
  await expect(button(page, 'Activate')).toBeVisible();
  await expectNoFailure(page);
});

test('a payment that is confirmed long after its sheet was closed is neither denied nor repeated unasked', async ({
  page,
  control,
}) => {
  await takeTheClock(page);
  const { ticketsOf } = await openShop(page, control);
  await buyHour(page);
  await sheet(page).getByLabel('Test card').selectOption({ label: '4444: asks the bank' });
  await pay(page);
  const address = await page.locator('iframe[title="Your bank"]').getAttribute('src');
  await sheet(page).getByRole('button', { name: 'Close' }).click();
  await tab(page, 'Products').click();
  await page.clock.runFor(20 * 60_000);
  await expect(page.getByText('Need more tickets?')).toBeVisible();
  await expect(page.getByText("You don't have any tickets")).toBeHidden();
  await button(page, 'Purchase tickets').first().click();
  await buyHour(page);
  await expect(page.getByText(unclear)).toBeVisible();
  await button(page, 'Cancel').click();
  await tab(page, 'Products').click();
  await page.evaluate(() => window.phone.setInBackground(true));
  await page.request.post(address!, { form: { answer: 'yes' } });
  await page.evaluate(() => window.phone.setInBackground(false));
  await expect(button(page, 'Activate')).toBeVisible();
  await expectNoFailure(page);
  expect(await ticketsOf('M60')).toHaveLength(1);
});

test('a code whose answer is lost is neither called redeemed nor refused before its ticket is there', async ({
  page,
  control,
}) => {
  await openShop(page, control, 'complete', slowLists);
  await loseAnswers(page, 'consumeVoucherByCode');
  await button(page, 'Do you have a code?').click();
  await page.getByLabel('Enter your code here').fill('WELCOME27');
  await button(page, 'Redeem').click();
  await dialog(page).getByRole('button', { name: 'Redeem' }).click();
  await expect(beingProcessed(page)).toBeVisible();
  await expectNoFailure(page);
  await expect(page.getByText('successfully redeemed')).toBeHidden();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('WELCOME27');
  await catchUp(control);
  await expect(button(page, 'Activate')).toBeVisible();
});

test('a ride begun on the home screen is taken once, and its ticket comes there by itself', async ({
  page,
  control,
}) => {
  const { id } = await openAccount(control, 'tickets', slowLists);
  await openTickets(page);
  await button(page, 'Activate').first().waitFor();
  const [tenRides] = (await control('account', { id }))!.tickets!;
  await control('account', { id, changes: { tickets: [{ ...tenRides!, rides: [] }] } });
  await tab(page, 'Home').click();
  await button(page, 'Edit Home Screen').click();
  await button(page, 'Add widget Tickets').click();
  await page.goBack();

  // The page is closed before the answer.
  await loseAnswers(page, 'ActivateProduct', { isSilent: true });
  await button(page, 'Activate').click();
  await dialog(page).getByRole('button', { name: 'Activate' }).click();
  const beingActivated = page.getByText('Your ticket is being activated').filter({ visible: true });
  await expect(beingActivated).toBeVisible();
  await expect.poll(async () => (await control('account', { id }))!.tickets![0]!.ridesLeft).toBe(2);
  await page.goto('/');
  await expect(beingActivated).toBeVisible();
  await expect(button(page, 'Activate')).toBeHidden();
  await catchUp(control);
  await expect(button(page, 'Show QR')).toBeVisible();
  await expect(beingActivated).toBeHidden();
  expect(await control('journal', { of: 'ActivateProduct' })).toHaveLength(1);
});
