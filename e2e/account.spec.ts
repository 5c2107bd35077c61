import type { Page } from '@playwright/test';
import { answerLogin, enter, tab } from './enter';
import { expect, test } from './network';

/** The page for developers has buttons to sign in and out. */
const ACCOUNT = '/gallery';
const signedIn = (page: Page) => page.getByText(/^Signed in as/);
const signedOut = (page: Page) => page.getByText('Signed out', { exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();

const signIn = async (page: Page) => {
  await page.goto('/');
  await answerLogin(button(page, 'Sign in'), /Noor/);
  await expect(button(page, 'Accept all')).toBeVisible();
};

test('who signed in stays signed in, until they sign out', async ({ page, control }) => {
  await signIn(page);
  await page.goto(ACCOUNT);
  await expect(signedIn(page)).toBeVisible();

  // A slow connection keeps nobody signed in.
  await control('fault', { on: '/oauth/revoke', delay: 60_000 });
  await button(page, 'Sign out').click();
  await expect(signedOut(page)).toBeVisible();
  await expect.poll(() => control('journal', { of: '/oauth/revoke' })).toHaveLength(1);
  const [event] = await control('journal', { of: 'CustomEvent' });
  expect(event?.body).toMatchObject({ input: { eventName: 'LOGOUT', data: '{"reason":"USER_TRIGGERED"}' } });
  await page.reload();
  await expect(signedOut(page)).toBeVisible();
});

test('a sign-out reaches the other pages of the browser', async ({ page, context }) => {
  await signIn(page);
  await button(page, 'Accept all').click();
  await tab(page, 'Home').waitFor();
  const other = await context.newPage();
  await other.goto('/stop/303011');
  const favorite = other.getByRole('button', { name: 'Remove from favorites' });
  await expect(favorite).toBeVisible();
  await page.goto(ACCOUNT);
  await button(page, 'Sign out').click();
  await expect(signedOut(page)).toBeVisible();
  await expect(favorite).toHaveCount(0);
  await expect(other.getByRole('button', { name: 'Add to favorites' })).toBeVisible();
  expect(await other.evaluate(() => localStorage.getItem('store/graphql-cache') ?? '')).not.toContain(
    'noor@',
  );
});

test('a cancelled login leaves nothing behind', async ({ page }) => {
  await enter(page, ACCOUNT);
  await answerLogin(button(page, 'Sign in'), /Cancel/);
  await expect(button(page, 'Sign in')).toBeEnabled();
  await page.reload();
  await expect(signedOut(page)).toBeVisible();
});

test('a refused renewal signs out, and tells why', async ({ page, control }) => {
  // The app renews tokens with such a short lifetime before using them.
  await control('tokens', { lifetime: 3600 });
  await signIn(page);
  // The open page could sign out itself, and be closed before it has told why.
  await page.goto('about:blank');

  await control('fault', { on: '/auth0/refresh', answer: 'fail', status: 403, times: 'always' });
  // Without a stored copy, the app has to request the profile and renew the token for it.
  await page.addInitScript(() => localStorage.removeItem('store/graphql-cache'));
  await page.goto('/');
  await expect
    .poll(async () => (await control('journal', { of: 'CustomEvent' })).map(({ body }) => body))
    .toContainEqual({ input: { eventName: 'LOGOUT', data: '{"reason":"REFRESH_ERROR_403"}' } });
  await page.goto(ACCOUNT);
  await expect(signedOut(page)).toBeVisible();
});
