import { answerLogin, button, enter, tab } from './enter';
import { findFaults } from './findFaults';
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

test('a newcomer buys a ticket from "Buy now" to the ticket itself', async ({ page, control }) => {
  const { id } = await openAccount(control, 'new');
  await enter(page);
  // New accounts are asked for their consents when no other dialog is open.
  await page.addLocatorHandler(button(page, 'Accept all'), accept => accept.click(), { noWaitAfter: true });
  await page.addLocatorHandler(button(page, 'Decline'), decline => decline.click());
  await tab(page, 'Products').click();
  await button(page, 'Purchase tickets').first().click();
  await page.getByText('Day ticket').click();
  await button(page, 'More').click();
  await button(page, /^Purchase 2 Day Tickets/).click();
  await answerLogin(button(page, 'I already have an account'), /Mila Goossens/);
  await button(page, 'Next').click();
  await page.getByRole('checkbox').click();
  const { preferences: held } = (await control('account', { id }))!;
  const another = { ...held[0]!, key: 'setOnAnotherPhone' };
  await control('account', { id, changes: { preferences: [...held, another] } });
  await button(page, 'Next').click();
  await expect(sheet(page)).toContainText('€ 17,00');
  await control('fault', { on: '/adyen', delay: 2000 });
  await pay(page);
  // During the payment the sheet can't be closed, however often Escape is pressed.
  for (const key of ['Escape', 'Escape', 'Escape']) await page.keyboard.press(key);
  await expect(sheet(page)).toBeVisible();
  await expect(beingProcessed(page)).toBeVisible();
  await expect(button(page, 'Activate')).toHaveCount(2);
  const { preferences, tickets } = (await control('account', { id }))!;
  expect(preferences.map(({ key }) => key)).toEqual([
    'hasVerifiedName',
    'setOnAnotherPhone',
    'hasAcceptedLegalAgreement',
  ]);
  expect(tickets!.map(({ productId }) => productId)).toEqual(['M1D', 'M1D']);
});

test('who goes back while a name is being saved buys nothing, and stays where they went', async ({
  page,
  control,
}) => {
  await openShop(page, control, 'new');
  await control('fault', { on: 'UpdateProfile', delay: 1500 });
  await page.getByText('Trial ticket').click();
  await button(page, /^Purchase 1 Trial Ticket/).click();
  const saved = page.waitForResponse(
    answer => answer.request().postDataJSON()?.operationName === 'UpdateProfile',
  );
  await button(page, 'Next').click();
  await page.goBack();
  await saved;
  await button(page, /^Purchase 1 Trial Ticket/).click();
  await expect(page.getByRole('checkbox')).toBeVisible();
  expect(await control('journal', { of: 'CreateOrder' })).toEqual([]);
});

test('ten hasty presses are one order, and a lost answer still brings its ticket', async ({
  page,
  control,
}) => {
  const { ticketsOf } = await openShop(page, control);
  await openProduct(page, '60 minutes');
  const buyNow = await button(page, /^Purchase 1 60 Minutes/).elementHandle();
  await buyNow!.evaluate(element => {
    for (let press = 0; press < 10; press += 1) (element as HTMLElement).click();
  });
  await loseAnswers(page, '/payments');
  await pay(page);
  await expect(button(page, 'Activate')).toBeVisible();
  await expect(page.getByText('Your purchase was not successful')).toBeHidden();
  expect(await ticketsOf('M60')).toHaveLength(1);
  expect(await control('journal', { of: 'CreateOrder' })).toHaveLength(1);
});

test('a refusal comes in the words of the bank, a closed sheet without any, and neither brings a ticket', async ({
  page,
  control,
}) => {
  const { ticketsOf } = await openShop(page, control);
  await buyHour(page);
  await sheet(page).getByRole('button', { name: 'Close' }).click();
  await expect(async () => {
    await button(page, /^Purchase 1 60 Minutes/).click();
    await expect(sheet(page)).toBeVisible({ timeout: 1000 });
  }).toPass();
  await sheet(page).getByLabel('Test card').selectOption({ label: '0024: refused (24)' });
  await pay(page);
  await expect(page.getByRole('dialog')).toContainText('The specified CVC (card security code) is invalid.');
  await button(page, 'I understand').click();

  await control('fault', { on: '/adyen', answer: 'fail' });
  await button(page, /^Purchase 1 60 Minutes/).click();
  await expect(page.getByRole('dialog')).toContainText('during the retrieval of your payment methods');
  expect(await ticketsOf('M60')).toEqual([]);
});

test('the bank asks once more, on its page or in its app, while the traveller comes and goes', async ({
  page,
  control,
}) => {
  const { ticketsOf } = await openShop(page, control);
  const bank = page.frameLocator('iframe[title="Your bank"]');
  await buyHour(page);
  await sheet(page).getByLabel('Test card').selectOption({ label: '4444: asks the bank' });
  await pay(page);
  await page.evaluate(() => window.phone.setInBackground(true));
  await page.evaluate(() => window.phone.setInBackground(false));
  await bank.getByRole('button', { name: 'Confirm' }).click();
  await expect(button(page, 'Activate')).toHaveCount(1);

  await button(page, 'Purchase tickets').first().click();
  await buyHour(page);
  await sheet(page).getByLabel('Payconiq by Bancontact').check();
  await pay(page);
  await sheet(page).getByRole('button', { name: 'Open the banking app' }).click();
  await bank.getByRole('button', { name: 'Confirm' }).click();
  await expect(button(page, 'Activate')).toHaveCount(2);
  expect(await ticketsOf('M60')).toHaveLength(2);

  await page.evaluate(() => window.phone.change({ hasBankingApp: false }));
  await button(page, 'Purchase tickets').first().click();
  await buyHour(page);
  await sheet(page).getByLabel('Payconiq by Bancontact').check();
  await pay(page);
  await expect(page.getByRole('dialog')).toContainText('No banking app was found on this device.');
});

test('a payment method is linked though the answer is lost, pays three taps later, and is deleted', async ({
  page,
  control,
}) => {
  const { id } = await openAccount(control, 'complete');
  await openTickets(page);
  await button(page, 'Link a payment method').click();
  await button(page, 'Link your payment method').click();
  await button(page, 'Link payment method').click();
  await loseAnswers(page, '/payments');
  await sheet(page).getByRole('button', { name: 'Link' }).click();
  await expect(page.getByText('Thanks Mila')).toBeVisible();
  await page.unroute('**/payments');
  await button(page, 'Let’s get started').click();
  await expect(button(page, 'Link a payment method')).toBeHidden();

  await button(page, 'Purchase tickets').first().click();
  await buyHour(page);
  await expect(sheet(page).getByLabel('Visa')).toBeChecked();
  await pay(page);
  await expect(button(page, 'Activate')).toBeVisible();

  await button(page, 'More').first().click();
  await page.getByText('Manage payment methods').click();
  await button(page, /^Visa/).click();
  await button(page, 'Delete').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('You haven’t linked any payment methods yet')).toBeVisible();
  expect((await control('account', { id }))!.storedMethods).toEqual([]);
});

test('a code from a link shows what it gives, and brings it', async ({ page, control }) => {
  const { ticketsOf } = await openShop(page, control);
  await page.goto('/products/buy/voucher-welcome27');
  await expect(page.getByRole('dialog')).toContainText('Redeem code?');
  await button(page, 'Redeem').last().click();
  await expect(page.getByText('code successfully redeemed!', { exact: true })).toBeVisible();
  await expect(button(page, 'Activate')).toBeVisible();
  expect(await ticketsOf('M1D')).toHaveLength(1);
});

test('who tries wrong codes reads why, and has to wait after the fifth', async ({ page, control }) => {
  await openShop(page, control);
  await button(page, 'Do you have a code?').click();
  const field = page.getByLabel('Enter your code here');
  const redeem = button(page, 'Redeem');
  await field.fill('too late-26');
  await expect(field).toHaveValue('TOO LATE26');
  await redeem.click();
  await expect(page.getByText('This code has already expired')).toBeVisible();
  for (const guess of ['GUESS1', 'GUESS2', 'GUESS3', 'GUESS4', 'GUESS5']) {
    await field.fill(guess);
    await redeem.click();
    await expect(page.getByText('This code is not valid')).toBeVisible();
  }
  await field.fill('GUESS6');
  await redeem.click();
  await expect(page.getByText('maximum number of attempts (5). Try again in 59 minutes')).toBeVisible();
});

test('a municipality sells where it lies, and a text message is written ready to be sent', async ({
  page,
  control,
}) => {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 50.5259, longitude: 4.4775 });
  await openShop(page, control);
  await page.getByText('Day pass via SMS').click();
  await button(page, 'Send').click();
  const opened = () => page.evaluate(() => window.phone.lately('opened').at(-1)?.text);
  await expect.poll(opened).toMatch(/^sms:\d+\?body=RVD$/);

  await page.getByText('Travel cheaper or for free').click();
  await expect(page.getByText('Village ticket')).toBeVisible();
  await expect(page.getByText('Shopping ticket')).toBeHidden();
  await page.getByLabel('Search for tickets in your area').fill('boat');
  await expect(page.getByText("We couldn't find any tickets")).toBeVisible();
});

for (const colorScheme of ['light', 'dark'] as const) {
  test(`the shop can be read by everybody in the ${colorScheme} theme`, async ({ page, control }) => {
    await page.emulateMedia({ colorScheme });
    await openShop(page, control, 'tickets');
    await openProduct(page, '60 minutes');
    await button(page, 'Do you have a code?').click();
    expect(await findFaults(page)).toEqual([]);
    await button(page, /^Purchase 1 60 Minutes/).click();
    await sheet(page).waitFor();
    expect(await findFaults(page)).toEqual([]);
  });
}
