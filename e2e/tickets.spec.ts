import type { Page } from '@playwright/test';
import { MORNING } from './clock';
import type { Control } from './control';
import { button, dialog, signIn, tab } from './enter';
import { findFaults } from './findFaults';
import { loseAnswers } from './loseAnswers';
import { expect, test } from './network';
import { readCode } from './readCode';

/** Signs in with tickets in every state, and opens them. */
const openTickets = async (page: Page, control: Control, changes: object = {}) => {
  const someone = { givenName: 'Lena', familyName: 'Wijns', email: 'lena@ravelo.example' };
  const { id } = await control('newAccount', { kind: 'tickets', ...someone });
  await control('account', { id, changes });
  await control('tickets', { delay: 2000 });
  await control('configuration', { activeAndBoughtProductsPollingInterval: 1000 });
  await signIn(page, /Lena Wijns/);
  await tab(page, 'Products').click();
  await button(page, 'Activate').first().waitFor();
  const tickets = async () => (await control('account', { id }))!.tickets!;
  return { id, tickets };
};

/** A ticket with ten rides, three of which are left. */
const activateRide = async (page: Page) => {
  await button(page, 'Activate').first().click();
  await button(dialog(page), 'Activate').click();
};

test('an activated ticket is processed, runs, and shows the code that the company gave it', async ({
  page,
  control,
}) => {
  const { tickets } = await openTickets(page, control);
  await expect(page.getByText('3/10')).toBeVisible();
  await activateRide(page);
  await expect(page.getByText('Your ticket is being activated')).toBeVisible();
  await expect(page.getByText('Your ticket is being activated')).toBeHidden();
  await expect(page.getByText('2/10')).toBeVisible();
  const [ride] = (await tickets())[0]!.rides.slice(-1);

  await expect(page.getByText('59 min').first()).toBeVisible();
  await button(page, 'Show QR').first().click();
  await expect(page.getByText('Show this QR code to the ticket inspector')).toBeVisible();
  await expect.poll(() => readCode(page).catch(() => 'no code')).toBe(ride!.code);
});

test('a running ticket shows its code without a network, two taps after the start', async ({
  page,
  control,
}) => {
  await openTickets(page, control);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('store/graphql-cache'))).toContain('RVL1');
  await page.route('**/graphql', route => route.abort());
  await page.goto('/');
  await tab(page, 'Products').click();
  await button(page, 'Show QR').first().click();
  await expect.poll(() => readCode(page).catch(() => 'no code')).toContain('RVL1');
});

test('ten hasty presses, a slow answer and a lost one take one ride each', async ({ page, control }) => {
  const { tickets } = await openTickets(page, control);
  const ridesLeft = async () => (await tickets())[0]!.ridesLeft;

  await control('fault', { on: 'ActivateProduct', delay: 1500 });
  await button(page, 'Activate').first().click();
  const confirm = await button(dialog(page), 'Activate').elementHandle();
  await confirm!.evaluate(element => {
    for (let press = 0; press < 10; press += 1) (element as HTMLElement).click();
  });
  await expect(page.getByText('Your ticket is being activated')).toBeVisible();
  await expect(page.getByText('Your ticket is being activated')).toBeHidden();
  expect([await ridesLeft(), (await control('journal', { of: 'ActivateProduct' })).length]).toEqual([2, 1]);

  await loseAnswers(page, 'ActivateProduct');
  await activateRide(page);
  await expect(page.getByText('1/10')).toBeVisible();
  await expect(button(page, 'Activate').first()).toBeEnabled();
  await expect(page.getByText('Activation failed')).toBeHidden();
  expect([await ridesLeft(), (await control('journal', { of: 'ActivateProduct' })).length]).toEqual([1, 2]);
});

test('an activation without a network says that it failed, though the list has gone', async ({
  page,
  control,
}) => {
  const { tickets } = await openTickets(page, control);
  await page.route('**/graphql', route => route.abort());
  await activateRide(page);
  await expect(dialog(page)).toContainText('Activation failed');
  await button(page, 'OK').click();
  await expect(page.getByText('something went wrong during the retrieval')).toBeVisible();
  expect((await tickets())[0]!.ridesLeft).toBe(3);
});

test('who has not given a name and an agreement gives both, then activates', async ({ page, control }) => {
  await openTickets(page, control, { preferences: [] });
  await button(page, 'Activate').first().click();
  await page.getByLabel('First name').fill(' Helena ');
  await button(page, 'Next').click();
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'Next').click();
  await button(dialog(page), 'Activate').click();
  await expect(page.getByText('Your ticket is being activated')).toBeVisible();
});

test('a ticket is passed on with a code though the connection is lost, and withdrawn though the answer is', async ({
  page,
  control,
}) => {
  const { tickets } = await openTickets(page, control);
  const resend = button(page, 'Resend code');
  await expect(resend).toHaveCount(1);
  await page.getByRole('button', { name: 'More', exact: true }).nth(3).click();
  await button(page, 'Pass on ticket').click();
  await loseAnswers(page, 'GenerateVoucher');
  await loseAnswers(page, 'BoughtProducts');
  await button(dialog(page), 'Pass on').click();
  await expect.poll(async () => (await tickets())[2]!.transferCode).toBeDefined();
  await page.waitForEvent('requestfailed', request =>
    Boolean(request.postData()?.includes('BoughtProducts')),
  );
  await page.unroute('**/graphql');
  await expect(resend).toHaveCount(2);
  const { transferCode } = (await tickets())[2]!;
  // This browser has no share sheet, so the code is copied and shown.
  const copied = () => page.evaluate(() => window.phone.lately('copied').map(({ text }) => text));
  await expect(page.getByRole('alertdialog', { name: /^Copied/ })).toContainText(transferCode!);
  await button(page, 'OK').click();
  await resend.first().click();
  await expect(page.getByRole('alertdialog', { name: /^Copied/ })).toContainText(transferCode!);
  expect(await copied()).toHaveLength(2);
  await button(page, 'OK').click();

  // Without a connection nobody knows whether a friend has redeemed it.
  await page.context().setOffline(true);
  await button(page, 'Withdraw code').first().click();
  await button(dialog(page), 'Withdraw code').click();
  await expect(page.getByText('Something went wrong with withdrawing the code')).toBeVisible();
  await button(dialog(page), 'Close').first().click();
  await page.context().setOffline(false);

  await loseAnswers(page, 'revokeVoucher');
  await button(page, 'Withdraw code').first().click();
  await button(dialog(page), 'Withdraw code').click();
  await expect(resend).toHaveCount(1);
  await expect(dialog(page)).toBeHidden();
  expect((await tickets())[2]!.transferCode).toBeUndefined();
});

for (const choice of ['Withdraw code', 'Resend code']) {
  test(`"${choice}" says so when a friend has redeemed the code`, async ({ page, control }) => {
    const { id, tickets } = await openTickets(page, control);
    await button(page, choice).waitFor();
    const sentAt = Date.parse(MORNING);
    const sent = (await tickets()).map(one => (one.transferCode ? { ...one, sentAt } : one));
    await control('account', { id, changes: { tickets: sent } });
    await button(page, choice).click();
    if (choice === 'Withdraw code') await button(dialog(page), choice).click();
    await expect(page.getByText('Your code has already been redeemed')).toBeVisible();
    await button(page, 'OK').click();
    await expect(button(page, choice)).toBeHidden();
  });
}

test('a parked car is let out by its plate, and a used ticket is put away', async ({ page, control }) => {
  await openTickets(page, control);
  await control('fault', {
    on: 'ValidateLicensePlate',
    answer: 'fail',
    status: 404,
    code: 'LICENSE_PLATE_REGISTRATION_NOT_FOUND',
  });
  const validate = button(page, 'Validate parking ticket');
  await validate.click();
  await expect(dialog(page).getByRole('textbox')).toBeFocused();
  await page.keyboard.type('2-xyz-789');
  await button(dialog(page), 'Validate').click();
  await expect(page.getByText('Your vehicle registration number has not been found')).toBeVisible();
  await button(dialog(page), 'OK').click();
  await validate.click();
  await expect(dialog(page).getByRole('textbox')).toHaveValue('2-XYZ-789');
  await button(dialog(page), 'Validate').click();
  await expect(validate).toBeHidden();
  await expect(page.getByText('2-XYZ-789')).toBeVisible();

  const remove = button(page, 'Delete ticket');
  const count = await remove.count();
  await remove.first().click();
  await expect(remove).toHaveCount(count - 1);
});

test('tickets that cannot be loaded say so, and come with the next try', async ({ page, control }) => {
  await openTickets(page, control);
  await control('fault', { on: 'BoughtProducts', answer: 'fail', times: 'always' });
  await page.goto('/');
  await tab(page, 'Products').click();
  await expect(page.getByText('something went wrong during the retrieval')).toBeVisible();
  await control('reset', { only: 'faults' });
  await button(page, 'Try Again').click();
  await expect(page.getByText('3/10')).toBeVisible();
});

for (const colorScheme of ['light', 'dark'] as const) {
  test(`tickets in every state can be read by everybody in the ${colorScheme} theme`, async ({
    page,
    control,
  }) => {
    await page.emulateMedia({ colorScheme });
    await openTickets(page, control);
    expect(await findFaults(page)).toEqual([]);
    await button(page, 'Activate').first().click();
    await dialog(page).waitFor();
    expect(await findFaults(page)).toEqual([]);
  });
}
