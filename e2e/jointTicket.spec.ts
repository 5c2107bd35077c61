import type { Locator, Page } from '@playwright/test';
import { AztecCodeReader, type Reader } from '@zxing/library';
import { countEveryPress, MORNING, takeTheClock } from './clock';
import type { Control } from './control';
import { answerLogin, button, dialog, leaveOutNews, signIn, tab } from './enter';
import { findFaults } from './findFaults';
import { loseAnswers } from './loseAnswers';
import { expect, test } from './network';
import { readCode } from './readCode';

const someone = { givenName: 'Mila', familyName: 'Goossens', email: 'mila@ravelo.example' };

const openTickets = async (page: Page, control: Control, kind: 'complete' | 'joint' = 'complete') => {
  await control('fault', { on: '/survey', answer: 'fail', times: 'always' });
  const { id } = await control('newAccount', { kind, ...someone });
  await signIn(page, /Mila Goossens/);
  await tab(page, 'Products').click();
  return async () => (await control('account', { id }))!.jointWallet!;
};

const openShop = async (page: Page) => {
  await button(page, 'Purchase tickets').first().click();
  await page.getByText('Tolvia and Tolvia XL').click();
  await page.getByText('Tolvia', { exact: true }).filter({ visible: true }).first().click();
};
const buy = async (page: Page) => {
  await button(page, 'Buy now').filter({ visible: true }).click();
  await page.getByRole('dialog', { name: 'Test payment' }).getByRole('button', { name: 'Pay' }).click();
};

/** Chooses the operator with which the journey starts or continues. */
const choose = async (page: Page, company: string, confirm: string) => {
  await page.getByRole('radio', { name: company }).click();
  await button(page, confirm).click();
};
const change = async (page: Page, company: string) => {
  await button(page, 'I’m transferring').click();
  await choose(page, company, 'Confirm');
  await expect(dialog(page)).toBeHidden();
  await expect(page.getByText(company, { exact: true })).toBeVisible();
};
const enlarge = (page: Page) => button(page, 'Show this QR code to the ticket inspector').click();
const closeCode = (page: Page) => dialog(page).getByRole('button', { name: 'Close' }).click();
const codeShown = (page: Page, reader?: Reader) => readCode(page, reader).catch(() => 'no code');

test('two tickets: bought, activated, taken from one company to the next, until the hour is over', async ({
  page,
  control,
}) => {
  await takeTheClock(page);
  const wallet = await openTickets(page, control);
  await openShop(page);
  await button(page, 'More').filter({ visible: true }).click();
  await buy(page);
  await expect(button(page, 'Activate')).toHaveCount(2);
  const [ticket] = (await wallet()).contracts;

  await button(page, 'Activate').first().click();
  await expect(button(page, 'Confirm and activate')).toBeDisabled();
  await choose(page, 'Ravelo', 'Confirm and activate');
  await button(page, 'Show QR code').click();
  await enlarge(page);
  await expect.poll(() => codeShown(page)).toContain('TOLVIA/3/');
  await closeCode(page);
  await button(page, 'Close').first().click();

  await change(page, 'ZERL');
  await button(page, 'Show barcode').click();
  await expect(page.getByText('2nd class')).toBeVisible();
  await enlarge(page);
  await expect.poll(() => codeShown(page)).toContain('TOLVIA/1/');
  await closeCode(page);
  await button(page, 'Close').first().click();

  await change(page, 'QUVE');
  await button(page, 'Show barcode').click();
  await enlarge(page);
  const aztec = () => codeShown(page, new AztecCodeReader());
  await expect.poll(aztec).toContain('TOLVIA/2/');
  const before = await aztec();
  await control('clock', { now: new Date(Date.parse(MORNING) + 60_000).toISOString() });
  await page.clock.runFor(6000);
  await expect.poll(aztec).not.toBe(before);
  await expect.poll(aztec).toContain('TOLVIA/2/');
  await closeCode(page);
  await button(page, 'Close').first().click();

  await page.clock.fastForward('01:00:00');
  await expect(button(page, 'Transferring is no longer possible')).toBeDisabled();
  const { contracts } = await wallet();
  expect(contracts.map(({ ridesLeft }) => ridesLeft).sort()).toEqual([0, 1]);
  expect(ticket!.ridesLeft).toBe(1);
});

/** Moves the focus with the Tab key until it reaches the button, and presses that. */
const pressByKeys = async (page: Page, target: Locator) => {
  await target.waitFor();
  const isReached = () => target.evaluate(element => element === document.activeElement);
  for (let step = 0; step < 50 && !(await isReached()); step += 1) await page.keyboard.press('Tab');
  await expect(target).toBeFocused();
  await page.keyboard.press('Enter');
};

test('a ticket is bought, unfolded and activated by keys alone', async ({ page, control }) => {
  const wallet = await openTickets(page, control);
  await pressByKeys(page, button(page, 'Purchase tickets').first());
  await pressByKeys(page, button(page, 'Tolvia and Tolvia XL'));
  await pressByKeys(page, button(page, /^Tolvia, €/));
  await pressByKeys(page, button(page, 'Buy now'));
  await pressByKeys(
    page,
    page.getByRole('dialog', { name: 'Test payment' }).getByRole('button', { name: 'Pay' }),
  );
  const ticket = button(page, 'Tolvia');
  await pressByKeys(page, ticket);
  await expect(ticket).toHaveAttribute('aria-expanded', 'true');
  await pressByKeys(page, button(page, 'Activate'));
  const company = page.getByRole('radio', { name: 'Ravelo' });
  await pressByKeys(page, company);
  await pressByKeys(page, button(page, 'Confirm and activate'));
  await expect(button(page, 'Show QR code')).toBeVisible();
  expect((await wallet()).contracts[0]?.ridesLeft).toBe(0);
});

test('a partner that is down after the payment loses nothing, nor does a reset of the app', async ({
  page,
  control,
}) => {
  await takeTheClock(page);
  const wallet = await openTickets(page, control);
  await openShop(page);
  await control('fault', { on: '/joint-tickets/loadTariff', answer: 'fail', times: 'always' });
  await buy(page);
  await expect(page.getByText('Your purchase is being processed')).toBeVisible();
  await page.clock.fastForward('00:10:00');
  await expect(page.getByText('Your purchase is being processed')).toBeVisible();

  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await button(page, 'Reset app').click();
  await dialog(page).getByRole('button', { name: 'Reset app' }).click();
  await button(page, 'Skip').waitFor();
  await signIn(page, /Mila Goossens/);
  await tab(page, 'Products').click();
  await expect(page.getByText('Your purchase is being processed')).toBeVisible();

  await page.clock.fastForward('00:51:00');
  const [order] = (await wallet()).orders;
  await expect(dialog(page)).toContainText(order!.transactionId);
  await button(page, 'OK').click();
  await expect(page.getByText('Your purchase is being processed')).toBeHidden();

  await control('reset', { only: 'faults' });
  await tab(page, 'Home').click();
  await tab(page, 'Products').click();
  await expect(button(page, 'Activate')).toHaveCount(1);
});

test('a payment whose answer is lost still brings its ticket, once and without a fright', async ({
  page,
  control,
}) => {
  const wallet = await openTickets(page, control);
  await openShop(page);
  await loseAnswers(page, '/payments');
  await buy(page);
  await expect(button(page, 'Activate')).toHaveCount(1);
  await expect(dialog(page)).toBeHidden();
  expect((await wallet()).contracts).toHaveLength(1);
});

test('who stands in the shop when an unclear purchase arrives hears so before buying again', async ({
  page,
  control,
}) => {
  await openTickets(page, control);
  await control('fault', { on: '/joint-tickets/loadTariff', answer: 'fail', times: 'always' });
  await openShop(page);
  await loseAnswers(page, '/payments');
  await buy(page);
  await expect(page.getByText('Your purchase is being processed')).toBeVisible();
  await openShop(page);
  const arrival = page.waitForResponse(answer => answer.url().includes('/loadTariff') && answer.ok());
  await control('reset', { only: 'faults' });
  await (await arrival).finished();
  await button(page, 'Buy now').filter({ visible: true }).click();
  await expect(page.getByText('we did nothing this time')).toBeVisible();
  await button(page, 'OK').click();
  await tab(page, 'Products').click();
  await expect(button(page, 'Activate')).toHaveCount(1);
});

test('an activation whose answer is lost is looked up, and tickets that cannot be fetched are not denied', async ({
  page,
  control,
}) => {
  const wallet = await openTickets(page, control, 'joint');
  await expect(button(page, 'I’m transferring')).toHaveCount(2);
  await loseAnswers(page, '/createValidation');
  await button(page, 'Activate').last().click();
  await choose(page, 'QUVE', 'Confirm and activate');
  await expect(page.getByText('QUVE', { exact: true })).toBeVisible();
  await expect(dialog(page)).toBeHidden();
  expect((await wallet()).contracts.at(-1)!.ridesLeft).toBe(0);

  await expect(button(page, 'Activate')).toHaveCount(1);
  await control('fault', { on: '/joint-tickets/getInUseTariffList', answer: 'fail', times: 'always' });
  await tab(page, 'Home').click();
  await tab(page, 'Products').click();
  await expect(page.getByText('Activated Tolvia tickets can’t be fetched right now.')).toBeVisible();
  await expect(page.getByText('You currently do not have any tickets activated.')).toBeHidden();
  await expect(button(page, 'Activate')).toHaveCount(1);
  await control('fault', { on: '/joint-tickets/getLoadedTariffList', answer: 'fail', times: 'always' });
  await page.goto('/');
  await tab(page, 'Products').click();
  await expect(page.getByText(/went wrong during the retrieval of your tickets/)).toBeVisible();
  await expect(page.getByText("You don't have any tickets.")).toBeHidden();
  await control('reset', { only: 'faults' });
  await expect(button(page, 'I’m transferring')).toHaveCount(3);
  await expect(button(page, 'Activate')).toHaveCount(1);
});

test('an order is waited for once it is being paid, and by its buyer alone', async ({ page, control }) => {
  await openTickets(page, control);
  await openShop(page);
  await button(page, 'Buy now').filter({ visible: true }).click();
  await page.getByRole('dialog', { name: 'Test payment' }).waitFor();
  await page.goto('/');
  await tab(page, 'Products').click();
  await expect(page.getByText("You don't have any tickets.")).toBeVisible();
  await expect(page.getByText('Your purchase is being processed')).toBeHidden();

  await openShop(page);
  await control('fault', { on: '/joint-tickets/loadTariff', answer: 'fail', times: 'always' });
  await buy(page);
  await expect(page.getByText('Your purchase is being processed')).toBeVisible();
  await expect(page.getByText("You don't have any tickets.")).toBeHidden();
  await page.goto('/gallery');
  await button(page, 'Sign out').click();
  await page.getByText('Signed out', { exact: true }).waitFor();
  await control('newAccount', {
    ...someone,
    kind: 'complete',
    givenName: 'Bas',
    email: 'bas@ravelo.example',
  });
  await page.goto('/');
  await tab(page, 'Products').click();
  await answerLogin(button(page, 'Log in'), /Bas Goossens/);
  await expect(page.getByText(/You were previously logged in on this device/)).toBeVisible();
  await expect(page.getByText('Your purchase is being processed')).toBeHidden();
  await expect(page.getByText("You don't have any tickets.")).toBeHidden();
});

test('on a new phone the tickets of a silent partner are not denied, and come when it answers again', async ({
  page,
  control,
}) => {
  await takeTheClock(page);
  await control('fault', { on: '/joint-tickets', answer: 'fail', times: 'always' });
  await openTickets(page, control, 'joint');
  await expect(page.getByText(/went wrong during the retrieval of your tickets/)).toBeVisible();
  // Two requests for each attempt to start the partner's software, of which there are seven without this tab.
  await expect(async () => {
    await page.clock.runFor(10_000);
    const asked = await control('journal', { of: '/joint-tickets/getServiceList' });
    expect(asked.length).toBeGreaterThan(2 * 7);
  }).toPass();
  await expect(page.getByText("You don't have any tickets.")).toBeHidden();
  await control('reset', { only: 'faults' });
  await page.clock.runFor(20_000);
  await expect(button(page, 'I’m transferring')).toHaveCount(2);
});

test('nothing of it loads before tickets are opened; later its number is on the tab, but not without its software', async ({
  page,
  control,
}) => {
  const loaded: string[] = [];
  page.on('request', request => {
    if (/tolvia|joint-tickets/i.test(request.url())) loaded.push(request.url());
  });
  await control('newAccount', { kind: 'joint', ...someone });
  await signIn(page, /Mila Goossens/);
  await tab(page, 'Search').click();
  await page.waitForLoadState('networkidle');
  expect(loaded).toEqual([]);
  await tab(page, 'Products').click();
  await expect(button(page, 'Show QR code')).toBeVisible();
  expect(loaded).not.toEqual([]);
  await page.goto('/');
  await expect(tab(page, 'Products')).toContainText('2');

  await page.evaluate(() => window.phone.change({ hasTolvia: false }));
  await page.reload();
  await tab(page, 'Products').click();
  await button(page, 'Purchase tickets').first().click();
  await expect(page.getByText('Day pass via SMS')).toBeVisible();
  await expect(page.getByText('Tolvia and Tolvia XL')).toBeHidden();
});

test('a new phone shows a running ticket on the home screen, though its tickets were never opened', async ({
  page,
  control,
}) => {
  await control('newAccount', { kind: 'joint', ...someone });
  await signIn(page, /Mila Goossens/);
  await button(page, 'Edit Home Screen').click();
  await button(page, 'Add widget Tickets').click();
  await page.goBack();
  await expect(button(page, 'Show QR code')).toBeVisible();
  await expect(page.getByText("You don't have any tickets")).toBeHidden();
});

test('a wallet takes eight tickets, says so when it is full, and shows one on the home screen', async ({
  page,
  control,
}) => {
  const wallet = await openTickets(page, control);
  await openShop(page);
  const more = button(page, 'More').filter({ visible: true });
  for (let count = 1; count < 8; count += 1) await more.click();
  await expect(more).toBeHidden();
  await buy(page);
  await expect(button(page, 'Activate')).toHaveCount(8);
  expect((await wallet()).contracts).toHaveLength(8);
  await openShop(page);
  await expect(page.getByText('You can hold 8 Tolvia tickets at most.', { exact: false })).toBeVisible();
  await expect(page.getByText('Buy now').filter({ visible: true })).toBeVisible();

  await tab(page, 'Home').click();
  await button(page, 'Edit Home Screen').click();
  await button(page, 'Add widget Tickets').click();
  await page.goBack();
  await expect(page.getByText('Show all (8)')).toBeVisible();
  await expect(button(page, 'Activate').filter({ visible: true })).toHaveCount(1);
});

test('in a vehicle the code is scanned; a wrong zone and a refused camera say why, and cost nothing', async ({
  page,
  control,
}) => {
  const wallet = await openTickets(page, control, 'joint');
  const activate = async () => {
    await button(page, 'Activate').last().click();
    await choose(page, 'WOV', 'Confirm and activate');
  };
  await activate();
  await button(page, 'A bus far outside it').click();
  await expect(dialog(page)).toContainText('This ticket is only valid in the Tolvia zone.');
  await button(page, 'OK').click();

  await page.evaluate(() => window.phone.change({ hasCamera: false }));
  await activate();
  await expect(page.getByText('Oops, something went wrong. Please try again.')).toBeVisible();
  await expect(dialog(page)).toContainText('we were unable to activate your ticket');
  await button(page, 'OK').click();
  const ridesLeft = async () => (await wallet()).contracts.at(-1)!.ridesLeft;
  expect(await ridesLeft()).toBe(1);

  await page.evaluate(() => window.phone.change({ hasCamera: true }));
  await activate();
  await button(page, 'A tram in the city').click();
  await expect(page.getByText('WOV', { exact: true })).toBeVisible();
  expect(await ridesLeft()).toBe(0);
});

test('another account on the same phone can show what is there, but neither use it nor add to it', async ({
  page,
  control,
}) => {
  await openTickets(page, control, 'joint');
  await expect(button(page, 'I’m transferring')).toHaveCount(2);
  await page.goto('/gallery');
  await button(page, 'Sign out').click();
  await page.getByText('Signed out', { exact: true }).waitFor();
  await page.goto('/');
  await tab(page, 'Products').click();
  await answerLogin(button(page, 'Log in'), /Noor Claes/);
  await expect(page.getByText('Unable to activate this ticket')).toHaveCount(5);
  await expect(button(page, 'Activate')).toHaveCount(0);
  await expect(button(page, 'I’m transferring')).toHaveCount(0);
  await button(page, 'Show QR code').click();
  await enlarge(page);
  await expect.poll(() => codeShown(page)).toContain('TOLVIA/3/');
  await closeCode(page);
  await expect(page.getByText('Contract ID')).toBeVisible();
  await expect(page.getByText('Noor Claes')).toBeHidden();
  await button(page, 'Close').first().click();

  await button(page, 'Purchase tickets').first().click();
  await page.getByText('Tolvia and Tolvia XL').click();
  await expect(page.getByText(/with the current account on this device/)).toBeVisible();
});

const deleteAccount = async (page: Page) => {
  await tab(page, 'More').click();
  await button(page, 'Profile').click();
  await button(page, 'More options').last().click();
  await button(page, 'Delete my account').click();
  await page.getByPlaceholder('Enter the word here').fill('DELETE');
  await button(page, 'Delete account').click();
  await button(page, 'Login').waitFor();
};

for (const where of ['this', 'another'])
  test(`after the deletion of an account on ${where} phone the next one has its own tickets`, async ({
    page,
    control,
    browser,
    baseURL,
  }) => {
    await openTickets(page, control);
    await expect(page.getByText("You don't have any tickets.")).toBeVisible();
    if (where === 'this') await deleteAccount(page);
    else {
      const other = await (await browser.newContext({ baseURL })).newPage();
      await countEveryPress(other.context());
      await leaveOutNews(other);
      await signIn(other, /Mila Goossens/);
      await deleteAccount(other);
      await other.context().close();
      // The next request is refused.
      await tab(page, 'Home').click();
    }
    await control('newAccount', { ...someone, kind: 'joint', givenName: 'Bas', email: 'bas@ravelo.example' });
    await tab(page, 'Products').click();
    await answerLogin(button(page, 'Log in').last(), /Bas Goossens/);
    await expect(button(page, 'I’m transferring')).toHaveCount(2);
  });

for (const colorScheme of ['light', 'dark'] as const) {
  test(`joint tickets can be read by everybody in the ${colorScheme} theme`, async ({ page, control }) => {
    await page.emulateMedia({ colorScheme });
    await openTickets(page, control, 'joint');
    await button(page, 'Show QR code').waitFor();
    expect(await findFaults(page)).toEqual([]);
    await button(page, 'I’m transferring').first().click();
    await page.getByRole('radio', { name: 'WOV' }).click();
    expect(await findFaults(page)).toEqual([]);
    await button(page, 'Close').last().click();
    await button(page, 'Show QR code').click();
    await page.getByText('Contract ID').waitFor();
    expect(await findFaults(page)).toEqual([]);
  });
}
