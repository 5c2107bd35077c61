import type { Page } from '@playwright/test';
import type { Control } from './control';
import { answerLogin, button, leaveOutNews, tab } from './enter';
import { findFaults } from './findFaults';
import { expect, test } from './network';

interface Receipt {
  identifier: string;
  purposes: { Id: string; TransactionType?: string }[];
}
interface SentEvent {
  call: string;
  name: string;
  parameters: { timestamp: string };
}

const readReceipts = async (control: Control) =>
  (await control('journal', { of: '/request/v1/consentreceipts' })).map(({ body }) => body as Receipt);

const readEvents = async (control: Control) =>
  (await control('journal', { of: '/collect/firebase' }))
    .map(({ body }) => body as SentEvent)
    .filter(({ call }) => call === 'logEvent');

const start = async (page: Page) => {
  await page.goto('/');
  await button(page, 'Skip').click();
  await expect(page.getByRole('heading', { name: 'Consents' })).toBeVisible();
};

/** In milliseconds: longer than events are held back. */
const HELD = 1500;

/** Afterwards the journal is empty. */
const withdrawAnalysis = async (page: Page, control: Control) => {
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await button(page, 'Edit permissions').click();
  await button(page, 'Edit preferences').click();
  await page.getByRole('switch', { name: 'Usage analysis' }).click();
  await expect.poll(() => readReceipts(control)).toHaveLength(2);
  // Events that were sent before may still arrive.
  await page.waitForTimeout(500);
  await control('reset', { only: 'journal' });
};

const expectNoQuestion = async (page: Page) => {
  const refreshed = page.waitForResponse(/\/datasubjects\/preferences/);
  await page.goto('/');
  await refreshed;
  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Consents' })).toBeHidden();
};

test('a traveller allows the exact location alone, by keyboard, and is not asked again', async ({
  page,
  control,
}) => {
  await start(page);
  await page.evaluate(() => window.phone.answerNext('location', 'granted'));
  await button(page, 'Set preferences').press('Enter');
  const location = page.getByRole('switch', { name: 'Access to the exact location of your device' });
  await location.press('Space');
  await expect(location).toBeChecked();
  expect(await findFaults(page)).toEqual([]);
  await button(page, 'Save preference').press('Enter');
  await expect(tab(page, 'Home')).toBeVisible();

  const asked = await page.evaluate(() => window.phone.lately('asked for permission'));
  expect(asked.map(({ text }) => text)).toEqual(['location']);
  await expect.poll(() => readReceipts(control)).toHaveLength(1);
  const [receipt] = await readReceipts(control);
  expect(receipt?.purposes.map(({ TransactionType }) => TransactionType ?? 'GIVEN').sort()).toEqual([
    'GIVEN',
    'WITHDRAWN',
    'WITHDRAWN',
  ]);

  await expectNoQuestion(page);
});

test('signing in keeps the answers', async ({ page, control }) => {
  await start(page);
  await button(page, 'Accept all').click();
  await expect(tab(page, 'Home')).toBeVisible();
  await page.goto('/gallery');
  await answerLogin(button(page, 'Sign in').first(), /Noor/);
  await expect(page.getByText(/^Signed in as/)).toBeVisible();
  await expectNoQuestion(page);
  const [receipt, ...others] = (await readReceipts(control)).map(({ purposes }) => purposes);
  // A receipt whose answer was lost with the page is sent again.
  for (const other of others) expect(other).toEqual(receipt);
});

test('no way leads past the question, and after a refusal nothing is measured', async ({ page, control }) => {
  await start(page);
  await page.evaluate(() => window.phone.pressBack());
  await button(page, 'Cancel').click();
  await page.evaluate(() => history.back());
  await button(page, 'Refuse').click();
  for (const name of ['Search', 'Plan', 'More', 'Home']) await tab(page, name).click();

  await page.waitForTimeout(HELD);
  expect(await readReceipts(control)).toHaveLength(1);
  expect(await readEvents(control)).toEqual([]);
  expect(await control('journal', { of: '/apptracking' })).toEqual([]);
  expect(await control('journal', { of: '/push' })).toEqual([]);
  expect(await control('journal', { of: '/collect' })).toEqual([]);
  expect(await page.evaluate(() => Object.keys(localStorage))).not.toContain('store/push-channel');
  expect(await page.evaluate(() => window.phone.lately('asked for permission'))).toEqual([]);
});

test('the question waits beneath what a link has opened, and holds no dialog back there', async ({
  page,
}) => {
  await start(page);
  await page.goto('/stop/303011');
  const picker = page.getByRole('dialog', { name: 'How do you prefer' });
  await picker.getByRole('button', { name: 'Close' }).click();
  await expect(picker).toBeHidden();
  await button(page, 'Close').click();
  await expect(button(page, 'Accept all')).toBeVisible();
});

test('what happened before a yes is told in order with its own times, and nothing after a withdrawal', async ({
  page,
  control,
}) => {
  await start(page);
  const before = await page.evaluate(() => Date.now());
  await button(page, 'Accept all').click();
  const held = ['START_UP', 'SCREEN_ONBOARDING', 'ONBOARDING_INCOMPLETE', 'SCREEN_DEVICECONSENTS'];
  const readHeld = async () => (await readEvents(control)).filter(({ name }) => held.includes(name));
  await expect.poll(async () => (await readHeld()).map(({ name }) => name)).toEqual(held);
  for (const { parameters } of await readHeld()) {
    expect(Date.parse(parameters.timestamp)).toBeLessThanOrEqual(before);
  }

  await withdrawAnalysis(page, control);
  for (const name of ['Search', 'Home']) await tab(page, name).click();
  await page.waitForTimeout(HELD);
  expect(await readEvents(control)).toEqual([]);
});

test('a consent withdrawn in one page of the browser counts in the other', async ({
  page,
  context,
  control,
}) => {
  await start(page);
  await button(page, 'Accept all').click();
  await tab(page, 'Home').waitFor();
  const other = await context.newPage();
  await leaveOutNews(other);
  await other.goto('/');
  await tab(other, 'Home').waitFor();
  await expect.poll(async () => (await readEvents(control)).length).toBeGreaterThan(0);

  await withdrawAnalysis(page, control);
  for (const name of ['Search', 'Home']) await tab(other, name).click();
  await other.waitForTimeout(HELD);
  const screens = (await readEvents(control)).filter(({ name }) => name.startsWith('SCREEN'));
  expect(screens).toEqual([]);
});
