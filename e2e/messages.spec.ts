import type { Page } from '@playwright/test';
import { enter, tab } from './enter';
import { expect, test } from './network';

const openInbox = async (page: Page) => {
  await tab(page, 'More').click();
  await page.getByRole('button', { name: /^Inbox\s*3$/ }).click();
};

const chooseOption = async (page: Page, name: string) => {
  const options = page.getByRole('dialog');
  await page.getByRole('button', { name: 'More options' }).click();
  await options.getByRole('button', { name }).click();
  await expect(options).toHaveCount(0);
};

test('messages are read one by one or all at once, and deleted', async ({ page }) => {
  await enter(page);
  await openInbox(page);
  const unread = page.getByRole('button', { name: /^Unread/ });
  await expect(unread).toHaveCount(3);

  await unread.filter({ hasText: 'Go home later this weekend' }).click();
  await expect(page.frameLocator('iframe').getByText('trams 1, 4 and 9')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(unread).toHaveCount(2);
  await expect(page.getByRole('button', { name: /^Go home later this weekend/ })).toBeVisible();

  await chooseOption(page, 'Mark all as read');
  await expect(unread).toHaveCount(0);
  await chooseOption(page, 'Delete all messages');
  await expect(page.getByText('Your inbox is empty')).toBeVisible();
});

test('a link in a message opens outside of it, and nothing in it runs', async ({ page }) => {
  await page.route('**/push/messages/*', route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<html><head></head><body><script>parent.document.title = 'taken'</script>
        <img src="data:," onerror="parent.document.title = 'taken'">
        <a href="javascript:parent.document.title = 'taken'">Run</a>
        <a href="ravelo://inbox/welcome">Once more</a>
        <a href="ravelo://stop/303011">To the stop</a></body></html>`,
    }),
  );
  await enter(page, '/inbox/welcome');
  const letter = page.frameLocator('iframe');
  await letter.getByText('Run').click();
  // In the message itself, not in the list below.
  await letter.getByText('Once more').click();
  await letter.getByText('To the stop').click();
  await expect(page).toHaveURL(/\/stop\/303011/);
  await expect(page).not.toHaveTitle('taken');
});

test('without a connection a message says so, and comes with the connection', async ({ page }) => {
  await enter(page);
  await openInbox(page);
  const message = page.getByRole('button', { name: /Welcome to Ravelo/ });
  await expect(message).toBeVisible();
  await page.evaluate(() => window.phone.setOnline(false));
  await message.click();
  await expect(page.getByText(/^No internet access/).filter({ visible: true })).toBeVisible();
  await page.evaluate(() => window.phone.setOnline(true));
  await expect(page.frameLocator('iframe').getByText('Good to have you on board!')).toBeVisible();
});

test('an emergency message shows on its tabs until it is closed, then the next one follows', async ({
  page,
  control,
}) => {
  const inLanguages = (text: string) => ({ nl: text, fr: text, en: text });
  await control('emergency', {
    title: inLanguages('No trams today'),
    description: inLanguages('Take the **bus** instead.'),
    tabs: ['Meer', 'Zoeken'],
  });
  await enter(page);
  const newest = page.getByRole('button', { name: 'Important message: No trams today' });
  await expect(newest).toBeHidden();
  await tab(page, 'More').click();
  await newest.click();
  await expect(page.getByText('Take the bus instead.')).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'Hide message' }).click();
  await expect(newest).toBeHidden();
  await expect(page.getByRole('button', { name: /^Important message: Paying by card/ })).toBeVisible();
  await page.reload();
  await tab(page, 'More').click();
  await expect(page.getByRole('button', { name: /^Important message: Paying by card/ })).toBeVisible();
});
