import type { Page } from '@playwright/test';
import type { Kind } from '../server/accounts';
import type { Control } from './control';
import { answerLogin, enter, tab } from './enter';
import { findFaults } from './findFaults';
import { loseAnswers } from './loseAnswers';
import { expect, test } from './network';
import { openAccount, openProduct, openShop, openTickets, pay, sheet } from './shopping';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const toggle = (page: Page, name: string) => page.getByRole('switch', { name });
const goBack = (page: Page) => button(page, 'Back').click();

const openMore = async (page: Page) => {
  await enter(page);
  await tab(page, 'More').click();
};

/** Creates an account, signs in and opens the profile. */
const openProfile = async (page: Page, control: Control, kind: Kind = 'complete') => {
  const someone = { givenName: 'Febe', familyName: 'Baert', email: 'febe@ravelo.example' };
  const { id } = await control('newAccount', { kind, ...someone });
  await openMore(page);
  await button(page, 'Profile').click();
  await answerLogin(button(page, 'Login'), /Febe Baert/);
  await expect(page.getByText('febe@ravelo.example')).toBeVisible();
  return () => control('account', { id });
};

for (const timezoneId of ['America/New_York', 'Asia/Tokyo']) {
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId });

    test('a traveller corrects the name and the day of birth', async ({ page, control }) => {
      const account = await openProfile(page, control);
      await button(page, 'Edit my profile').click();
      await expect(page.getByText('17/05/1994')).toBeVisible();
      await expect(button(page, 'Save')).toBeDisabled();
      await page.getByLabel('First name').fill('Feebe ');
      await button(page, /17\/05\/1994/).click();
      await page.getByRole('slider', { name: 'Day' }).press('ArrowDown');
      await button(page, 'Confirm').click();
      await button(page, 'Save').click();
      await expect(page.getByText('Feebe', { exact: true })).toBeVisible();
      const { person } = (await account())!;
      expect(person).toMatchObject({ givenName: 'Feebe', familyName: 'Baert' });
      expect(person.birthday).toContain('1994-05-18');
      await button(page, 'Edit my profile').click();
      await expect(page.getByText('18/05/1994')).toBeVisible();
    });
  });
}

const askToDelete = async (page: Page, word: string) => {
  await button(page, 'More options').click();
  await button(page, 'Delete my account').click();
  await page.getByPlaceholder('Enter the word here').fill(word);
};

test('an account ends only by the right word, after a failure at the second attempt', async ({
  page,
  control,
}) => {
  const account = await openProfile(page, control);
  await askToDelete(page, 'delete');
  await expect(page.getByText(/Enter the word exactly/)).toBeVisible();
  await expect(button(page, 'Delete account')).toBeDisabled();
  expect(await findFaults(page)).toEqual([]);

  await control('fault', { on: 'DeleteProfile', answer: 'fail', times: 1 });
  await page.getByPlaceholder('Enter the word here').fill('DELETE');
  await button(page, 'Delete account').click();
  await expect(page.getByText('There was a problem with deleting your account')).toBeVisible();
  expect(await account()).not.toBeNull();
  await loseAnswers(page, 'DeleteProfile');
  await button(page, 'Try Again').click();
  await expect(page.getByText('You are not logged in')).toBeVisible();
  expect(await account()).toBeNull();
});

test('an account with tickets stays, and its holder signs out instead', async ({ page, control }) => {
  const account = await openProfile(page, control, 'tickets');
  await askToDelete(page, 'DELETE');
  await button(page, 'Delete account').click();
  await expect(page.getByText('You still have tickets!')).toBeVisible();
  await button(page, 'OK').click();
  expect(await account()).not.toBeNull();

  await button(page, 'More options').click();
  await button(page, 'Logout').click();
  await expect(page.getByText('You are not logged in')).toBeVisible();
  await goBack(page);
  await expect(button(page, 'Settings')).toBeVisible();
});

test('an account stays while the bank is still asked to pay a ticket', async ({ page, control }) => {
  const { id } = await openShop(page, control);
  await openProduct(page, '60 minutes');
  await button(page, /^Purchase 1 60 Minutes/).click();
  await sheet(page).getByLabel('Test card').selectOption({ label: '4444: asks the bank' });
  await pay(page);
  await page.locator('iframe[title="Your bank"]').waitFor();
  await page.goto('/');
  await tab(page, 'More').click();
  await button(page, 'Profile').click();
  await askToDelete(page, 'DELETE');
  await button(page, 'Delete account').click();
  await expect(page.getByRole('dialog', { name: 'Your purchase is being processed' })).toBeVisible();
  expect(await control('account', { id })).not.toBeNull();
});

test('what a traveller sets shows at the stop at once, and outlives the page', async ({ page }) => {
  await openMore(page);
  await button(page, 'Settings').click();
  await button(page, 'Personalise app').click();
  await toggle(page, 'Show vehicle numbers').click();
  await button(page, /^Dark mode/).click();
  await button(page, /^On\./).click();
  await goBack(page);
  await button(page, /^Personalise departures/).click();
  await button(page, 'Select timestamp view').click();
  await button(page, 'Save preference').click();
  await button(page, /^Walking speed/).click();
  await button(page, /^Fast/).click();
  await goBack(page);
  await expect(button(page, /^Walking speed.*Fast/)).toBeVisible();

  await page.goto('/stop/303011');
  await expect(page.getByText(/^\d{4,5}$/).first()).toBeAttached();
  await expect(page.getByText(/^in \d+ min$/).first()).toBeAttached();
  const colour = () => page.evaluate(() => getComputedStyle(document.body).colorScheme);
  await expect.poll(colour).toContain('dark');
});

test('another language restarts the app, which then speaks it everywhere', async ({ page }) => {
  await openMore(page);
  await button(page, 'Settings').click();
  await button(page, /^Language/).click();
  await button(page, /^French/).click();
  const alert = page.getByRole('dialog');
  await expect(alert.getByRole('button')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await alert.getByRole('button').click();
  await tab(page, 'Plus').click();
  await button(page, 'Paramètres').click();
  await button(page, /^Langue/).click();
  await button(page, /^Français/).click();
  await expect(button(page, /^Langue/)).toBeVisible();
});

test('who chooses another language without a connection keeps their tickets', async ({ page, control }) => {
  await openAccount(control, 'tickets');
  await openTickets(page);
  await expect(button(page, 'Show QR')).toBeVisible();
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await button(page, /^Language/).click();
  const kept = () => page.evaluate(() => localStorage.getItem('store/graphql-cache'));
  await expect.poll(kept).toContain('activeProducts');
  await page.route(/\/graphql$/, route => route.abort());
  await button(page, /^French/).click();
  await page.getByRole('dialog').getByRole('button').click();
  await tab(page, 'Produits').click();
  await expect(button(page, 'Afficher le QR')).toBeVisible();
});

test('questions are answered in every language, also when one text is missing or the service fails', async ({
  page,
  control,
}) => {
  await control('fault', {
    on: '/spaces/local/environments/master/entries',
    answer: 'fail',
    times: 'always',
  });
  await openMore(page);
  await button(page, /^Do you have a question/).click();
  await expect(page.getByText('Oops!')).toBeVisible();
  await control('reset', { only: 'faults' });
  await button(page, 'Try Again').click();
  await button(page, 'How do I buy a ticket in the app?').click();
  await expect(page.getByText(/Activate it just before you get on/)).toBeVisible();
  expect(await findFaults(page)).toEqual([]);

  for (const address of ['/faq/id/nothing', '/faq/id/..%2f..%2fentries']) {
    await page.goto(address);
    await expect(page.getByText('Oops!')).toBeVisible();
  }
  await page.goto('/faq/id/faq-pet');
  await expect(page.getByText(/Dogs on a lead/)).toBeVisible();
});

test('who gives feedback without a connection is told why no form opens', async ({ page, context }) => {
  await openMore(page);
  await button(page, /^Do you have a question/).click();
  const feedback = button(page, 'Give feedback about the app');
  await feedback.waitFor();
  await context.setOffline(true);
  await feedback.click();
  await expect(
    page
      .getByText(/^No internet access/)
      .filter({ visible: true })
      .first(),
  ).toBeVisible();

  await context.setOffline(false);
  const form = page.waitForEvent('popup');
  await feedback.click();
  expect((await form).url()).toContain('/survey/forms/feedback');
});

test('a reset leaves a phone as new, signed out', async ({ page, control }) => {
  await openProfile(page, control);
  await goBack(page);
  await button(page, 'Settings').click();
  await button(page, 'Reset app').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Reset app' }).click();
  await expect(page.getByRole('button', { name: 'Skip' })).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('febe@');
});

test('reminders wait for the permission of the phone, and boarding beeps only when wanted', async ({
  page,
}) => {
  await enter(page);
  await page.evaluate(() => window.phone.setExactAlarms(false));
  await page.reload();
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await button(page, 'Notifications').click();
  await expect(button(page, /^Departure alert.*No notification/)).toBeVisible();
  await toggle(page, '‘Ticket fully used’ notification').click();
  const opened = await page.evaluate(() => window.phone.lately('opened settings'));
  expect(opened.map(({ text }) => text)).toEqual(['alarms']);
  await expect(toggle(page, '‘Ticket fully used’ notification')).not.toBeChecked();
});

test('a feature that is switched while the app runs changes the tabs under it', async ({ page }) => {
  await openMore(page);
  await button(page, 'Settings').click();
  const widgets = page.getByText('Home screen with widgets', { exact: true });
  await widgets.locator('xpath=following-sibling::*[1]').click();
  await tab(page, 'Favourites').click();
  await tab(page, 'More').click();
  await widgets.locator('xpath=following-sibling::*[1]').click();
  await tab(page, 'Home').click();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
});
