import type { Locator, Page } from '@playwright/test';
import type { Kind } from '../server/accounts';
import { readCard } from '../server/cards/readable';
import { registeredCards, unknownCard } from '../server/cards/register';
import type { Control } from './control';
import { button, dialog, signIn, tab } from './enter';
import { findFaults } from './findFaults';
import { expect, test } from './network';

const enter = async (page: Page, control: Control, kind: Kind, changes: object = {}) => {
  const someone = { givenName: 'Lena', familyName: 'Wijns', email: 'lena@ravelo.example' };
  const { id } = await control('newAccount', { kind, ...someone });
  await control('account', { id, changes });
  await signIn(page, /Lena Wijns/);
  const account = async () => (await control('account', { id }))!;
  return { cards: async () => (await account()).cards ?? [], account };
};

const openCards = async (page: Page) => {
  await tab(page, 'Products').click();
  await page.getByText('Subscriptions', { exact: true }).first().click();
};

const openForm = async (page: Page) => {
  await page.getByRole('button', { name: /^link your pivex card$/i }).click();
  await button(page, 'Continue').click();
};

/** Presses a button until it reacts, since it ignores presses in quick succession. */
const pressUntil = (pressed: Locator, outcome: Locator) =>
  expect(async () => {
    if (!(await outcome.isVisible())) await pressed.click({ timeout: 1000 }).catch(() => undefined);
    await expect(outcome).toBeVisible({ timeout: 2000 });
  }).toPass();

const homeScreen = { widgets: [{ id: 'boarding', type: 'DIGITAL_TRAVEL_WIDGET' }], lastUpdatedAt: 1 };

test('from home a card is linked by its long number, as five digits are not enough, and chosen to board with', async ({
  page,
  control,
}) => {
  const widgetsJson = JSON.stringify(homeScreen);
  const { cards, account } = await enter(page, control, 'without-favorites', { widgetsJson });
  await openForm(page);
  const lastDigits = page.getByRole('textbox', { name: 'last 5 digits of your pivex card' });
  const submit = button(page, /^(Continue|Link PIVEX card)$/).last();

  await lastDigits.fill('99999');
  await submit.click();
  await expect(dialog(page)).toContainText('We couldn’t find your PIVEX number');
  await button(page, 'OK').click();
  await dialog(page).waitFor({ state: 'hidden' });
  await lastDigits.fill('04124');
  const operator = button(page, 'Transport operator');
  await pressUntil(submit, operator);
  await operator.click();

  const { number } = registeredCards.sharedEndingToo!;
  await page.getByRole('radio', { name: 'QUVA' }).click();
  await button(page, 'Confirm').click();
  await dialog(page).waitFor({ state: 'hidden' });
  const otherDigits = page.getByRole('textbox', { name: 'other numbers from your pivex card' });
  await otherDigits.fill(number.slice(6, -1) + '9');
  await expect(page.getByText('This is not a valid PIVEX card number')).toBeVisible();
  await expect(submit).toBeDisabled();
  await otherDigits.fill(number.slice(6));
  await pressUntil(submit, page.getByText('Thanks Lena!'));
  await button(page, 'Let’s get started').click();
  expect((await cards()).map(card => card.number)).toEqual([number]);

  await tab(page, 'Home').click();
  await button(page, 'Activate digital boarding').click();
  await expect(page.getByRole('button', { name: /^PIVEX-card from Lena Wijns/ })).toBeVisible();
  await button(page, 'Next').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Next').last().click();
  await expect(page.getByText('You can now use this travel pass for digital boarding')).toBeVisible();
  await expect(page.getByText('Digital', { exact: true })).toBeVisible();
  expect((await account()).boardingCard).toBe(number);
});

test('cards are read: one that nobody knows, and one of the railway with its registry number', async ({
  page,
  control,
}) => {
  const { cards } = await enter(page, control, 'without-favorites', { consents: {} });
  await openCards(page);
  const put = (card: string) => page.evaluate(content => window.phone.putOnReader(content), card);
  const { number, registryNumber } = registeredCards.withRegistryNumber!;
  await page.evaluate(() => window.phone.setNfc('on'));
  await openForm(page);

  const scan = button(page, 'scan my pivex card');
  await scan.click();
  await put('');
  await expect(page.getByText('Linking failed')).toBeVisible();
  await put(readCard(unknownCard));
  await button(page, 'Try Again').click();
  await expect(page.getByText('You can only add your PIVEX card 48 hours after purchase')).toBeVisible();
  await button(page, 'OK').click();

  await put(readCard(number));
  await openForm(page);
  await scan.click();
  const field = page.getByRole('textbox', { name: 'Your national register number' });
  await field.waitFor();
  // While it closes, keys have no effect.
  await dialog(page).waitFor({ state: 'hidden' });
  await field.pressSequentially('94051700199');
  await expect(field).toHaveValue('94.05.17-001.99');
  await button(page, 'Confirm').click();
  await expect(page.getByText('The national register number is incorrect')).toBeVisible();
  await page.evaluate(() => window.phone.setOnline(false));
  await field.press('Enter');
  await expect(page.getByRole('alert')).toContainText('No internet access');
  await page.evaluate(() => window.phone.setOnline(true));
  await field.fill(registryNumber!);
  await field.press('Enter');
  await expect(page.getByText('Linking succeeded')).toBeVisible();

  await button(page, 'Decline').click();
  await expect(dialog(page)).toContainText('Thanks Lena!');
  expect((await cards()).map(card => card.number)).toEqual([number]);
});

test('whose phone reads no cards is told so, and not sent to scan one', async ({ page, control }) => {
  await enter(page, control, 'without-favorites');
  await openCards(page);
  await openForm(page);
  const { number } = registeredCards.withRegistryNumber!;
  await page.getByRole('textbox', { name: 'last 5 digits of your pivex card' }).fill(number.slice(-5));
  const submit = button(page, /^(Continue|Link PIVEX card)$/).last();
  await pressUntil(submit, dialog(page).getByText('this device can’t do that'));
  await expect(button(page, 'Scan card')).toHaveCount(0);
  await button(page, 'OK').click();
  await dialog(page).waitFor({ state: 'hidden' });

  await page.evaluate(() => window.phone.setNfc('on'));
  await pressUntil(submit, button(page, 'Scan card'));
});

test('a card whose passes are on their way shows them when they are there, and leaves at the second try', async ({
  page,
  control,
}) => {
  const { cards } = await enter(page, control, 'cards');
  await openCards(page);
  const wait = page.getByText('Your subscriptions are being retrieved');
  await expect(wait).toBeVisible();
  // The travel passes are in the third answer; the home screen has used the first.
  await page.evaluate(() => window.phone.pullToRefresh());
  await expect(wait).toBeHidden();

  await control('fault', { on: 'UnlinkSubscription', answer: 'fail' });
  await page.getByRole('button', { name: 'More', exact: true }).last().click();
  await button(page, 'Unlink PIVEX card').click();
  await dialog(page).getByRole('button', { name: 'Unlink PIVEX card' }).last().click();
  await expect(page.getByText('Something went wrong while unlinking')).toBeVisible();
  await button(page, 'Try Again').click();
  await expect.poll(async () => (await cards()).length).toBe(5);
});

test('the choice of a card to board with knows what was unlinked elsewhere', async ({ page, control }) => {
  const { account, cards } = await enter(page, control, 'cards');
  await openCards(page);
  await page.getByText('Card being created').waitFor();
  const choose = async () => {
    await page.getByRole('button', { name: 'More', exact: true }).nth(1).click();
    await button(page, 'Travel with another PIVEX card').click();
  };
  await choose();
  await expect(page.getByRole('radio')).toHaveCount(6);
  await page.goBack();
  const { id } = await account();
  await control('account', { id, changes: { cards: (await cards()).slice(1) } });
  await choose();
  await expect(page.getByRole('radio')).toHaveCount(5);
  await expect(page.getByRole('radio').first()).toBeChecked();
});

for (const colorScheme of ['light', 'dark'] as const) {
  test(`smart cards can be read by everybody in the ${colorScheme} theme`, async ({ page, control }) => {
    await page.emulateMedia({ colorScheme });
    await enter(page, control, 'cards');
    await openCards(page);
    await page.getByText('Card being created').waitFor();
    expect(await findFaults(page)).toEqual([]);
    await page.getByRole('button', { name: 'More', exact: true }).nth(1).click();
    await button(page, 'Travel with another PIVEX card').click();
    await page.getByRole('radio').first().waitFor();
    expect(await findFaults(page)).toEqual([]);
    await page.goBack();
    await button(page, 'Add a PIVEX card').click();
    await button(page, 'Continue').click();
    await page.getByRole('textbox').waitFor();
    expect(await findFaults(page)).toEqual([]);
  });
}
