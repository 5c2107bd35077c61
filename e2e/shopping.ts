import type { Page } from '@playwright/test';
import type { Control } from './control';
import { button, signIn, tab } from './enter';

export const sheet = (page: Page) => page.getByRole('dialog', { name: 'Test payment' });
export const pay = (page: Page) => sheet(page).getByRole('button', { name: 'Pay' }).click();
export const beingProcessed = (page: Page) => page.getByText('Your purchase is being processed');

const someone = { givenName: 'Mila', familyName: 'Goossens', email: 'mila@ravelo.example' };

export type Kind = 'complete' | 'new' | 'tickets';

/** Creates an account whose ticket lists are updated with a delay, like real ones. */
export const openAccount = async (control: Control, kind: Kind, delay = 5000) => {
  await control('tickets', { delay });
  await control('configuration', { activeAndBoughtProductsPollingInterval: 1000 });
  // Prevents surveys.
  await control('fault', { on: '/survey', answer: 'fail', times: 'always' });
  return control('newAccount', { kind, ...someone });
};

/** Signs in as Mila and opens the tickets. */
export const openTickets = async (page: Page) => {
  await signIn(page, /Mila Goossens/);
  await tab(page, 'Products').click();
};

/** Signs in with a new account and opens the shop. */
export const openShop = async (page: Page, control: Control, kind: Kind = 'complete', delay?: number) => {
  const { id } = await openAccount(control, kind, delay);
  await openTickets(page);
  await button(page, 'Purchase tickets').first().click();
  const ticketsOf = async (productId: string) =>
    (await control('account', { id }))!.tickets!.filter(ticket => ticket.productId === productId);
  return { id, ticketsOf };
};

/** Expands a product in the shop, not a ticket of the same name. */
export const openProduct = (page: Page, name: string) =>
  page.getByText(name, { exact: true }).filter({ visible: true }).first().click();

export const buyHour = async (page: Page) => {
  await openProduct(page, '60 minutes');
  await button(page, /^Purchase 1 60 Minutes/).click();
};
