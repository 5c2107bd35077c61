import type { Page } from '@playwright/test';
import type { Control } from './control';
import { answerLogin, enter, tab } from './enter';
import { expect, test } from './network';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const sheet = (page: Page) => page.getByRole('dialog', { name: 'Test payment' });

const openAccount = async (control: Control, kind: 'complete' | 'new') => {
  await control('tickets', { delay: 6000 });
  await control('configuration', { activeAndBoughtProductsPollingInterval: 1000 });
  return control('newAccount', {
    kind,
    givenName: 'Mila',
    familyName: 'Goossens',
    email: 'mila@ravelo.example',
  });
};

test('a newcomer buys a ticket from "Buy now" to the ticket itself', async ({ page, control }) => {
  const { id } = await openAccount(control, 'new');
  await enter(page);
  await tab(page, 'Products').click();
  await button(page, 'Purchase tickets').first().click();
  await page.getByText('Day ticket').click();
  await button(page, 'More').click();
  await page.getByRole('button', { name: /^Purchase 2 Day Tickets for/ }).click();
  await answerLogin(button(page, 'I already have an account'), /Mila Goossens/);
  await button(page, 'Next').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Next').click();
  await expect(sheet(page)).toContainText('€ 17,00');
  await sheet(page).getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Your purchase is being processed')).toBeVisible();
  await expect(button(page, 'Activate')).toHaveCount(2);
  const { preferences, tickets } = (await control('account', { id }))!;
  expect(preferences.map(({ key }) => key)).toEqual(['hasVerifiedName', 'hasAcceptedLegalAgreement']);
  expect(tickets!.map(({ productId }) => productId)).toEqual(['M1D', 'M1D']);
});
