import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { enter, signIn, tab } from './enter';
import { expect, test } from './network';
import { readCode } from './readCode';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

const openTickets = async (page: Page) => {
  await signIn(page, /Yasmine/);
  await tab(page, 'Products').click();
};

const openHistory = async (page: Page) => {
  await page.getByRole('button', { name: 'More', exact: true }).first().click();
  await page.getByText('View history').click();
  await button(page, 'I know enough').click();
};

test("an inspector's device reads the server's code from the screen", async ({ page, control }) => {
  await openTickets(page);
  await button(page, 'Show QR').click();
  const code = page.getByRole('button', { name: 'Show this QR code' });
  await expect(code.getByText('Active')).toBeVisible();

  const { accounts } = await control('state');
  const { id } = accounts.find(({ kind }) => kind === 'tickets')!;
  const codes = (await control('account', { id }))?.tickets?.flatMap(({ rides }) =>
    rides.map(ride => ride.code),
  );
  const read = await readCode(code);
  expect(codes).toContain(read);
  expect(page.url()).not.toContain(read);
  await expect.poll(() => page.evaluate(() => window.phone.lately('brightness').at(-1)?.text)).toBe('1');

  await code.click();
  const large = page.getByRole('img', { name: /^QR code of your/ });
  expect(await readCode(large)).toBe(read);
  await page.keyboard.press('Escape');
  await expect(large).toHaveCount(0);
});

test.describe('with a mouse', () => {
  test.use({ hasTouch: false });

  test("a code's white card is told from the page by a shadow, not darkened", async ({ page }) => {
    await openTickets(page);
    await button(page, 'Show QR').click();
    const code = page.getByRole('button', { name: 'Show this QR code' });
    await code.hover();
    await expect(code.locator('[data-card]')).toHaveCSS('filter', /^drop-shadow/);
    await expect(code).toHaveCSS('filter', 'none');
  });
});

test('a month of the past becomes a document, which is gone after the sign-out', async ({ page }) => {
  await openTickets(page);
  await openHistory(page);
  await page.getByText('select all').first().click();
  const download = button(page, /^Download \(\d+\)/);
  await expect(tab(page, 'Products')).toBeHidden();
  await download.click();
  await expect(page.getByTitle('PDF')).toBeVisible();
  const saved = page.waitForEvent('download');
  await button(page, 'Share').click();
  expect((await readFile(await (await saved).path())).subarray(0, 5).toString()).toBe('%PDF-');
  await button(page, 'Close').click();

  const documents = () =>
    page.evaluate(async () => {
      const files = await (await caches.open('files')).keys();
      return files.filter(({ url }) => url.endsWith('.pdf')).length;
    });
  expect(await documents()).toBe(1);
  await page.goto('/gallery');
  await button(page, 'Sign out').click();
  await expect(page.getByText('Signed out', { exact: true })).toBeVisible();
  await page.goto('/');
  await expect.poll(documents).toBe(0);
});

test('the past is narrowed to some days and products', async ({ page }) => {
  await openTickets(page);
  await openHistory(page);
  const past = page.getByRole('checkbox');
  await expect(past.first()).toBeVisible();
  const before = await past.count();

  await page.getByRole('button', { name: 'More', exact: true }).last().click();
  await page.getByRole('switch', { name: 'Day ticket' }).click();
  await page
    .getByRole('button', { name: /^Tap to enter date/ })
    .first()
    .click();
  await button(page, 'Confirm').click();
  await button(page, 'Apply').click();
  await expect(button(page, /^Delete: From/)).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Day ticket' })).toHaveCount(0);
  expect(await past.count()).toBeLessThan(before);

  await button(page, /^Delete: From/).click();
  await expect(button(page, /^Delete: From/)).toHaveCount(0);
});

test('the balance checker writes a number as the card does, and remembers the card', async ({ page }) => {
  await enter(page);
  await tab(page, 'Products').click();
  await button(page, 'Balance checker').click();
  const field = page.getByRole('textbox', { name: 'Card number' });
  await field.pressSequentially('D0021ABC1ABC1AB');
  await expect(field).toHaveValue('D002 1ABC 1ABC 1AB');
  await expect(button(page, 'Check balance')).toBeDisabled();
  await field.press('C');
  await button(page, 'Check balance').click();
  await expect(page.getByText('journeys on your ticket.')).toBeVisible();

  await button(page, 'Previous').click();
  await button(page, 'Balance checker').click();
  await button(page, 'D002 1ABC 1ABC 1ABC').click();
  await expect(page.getByText('journeys on your ticket.')).toBeVisible();
  await field.fill('D0024ABC4ABC4ABC');
  await field.press('Enter');
  await expect(page.getByText(/has been blocked/)).toBeVisible();
  await expect(page.getByText('journeys on your ticket.')).toHaveCount(0);
});
