import { expect, test } from './network';

test('the page with the phone changes the phone around the app and the clock of the town', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1200, height: 900 });
  await page.goto('/phone');
  const app = page.frameLocator('#app');
  const phone = () =>
    app.locator('html').evaluate(({ ownerDocument }) => ownerDocument.defaultView!.phone.state);

  await page.getByLabel('Place').selectOption('In the middle of the town');
  await page.getByRole('button', { name: 'North' }).click();
  await page.getByRole('combobox', { name: 'Notifications Now' }).selectOption('Allowed');
  await page.getByLabel('Connected to the internet').uncheck();
  expect(await phone()).toMatchObject({
    position: { latitude: expect.closeTo(50.8512, 4), longitude: 4.3517 },
    permissions: { notifications: 'granted' },
    isOnline: false,
  });

  await page.getByRole('button', { name: 'Restart the app' }).click();
  await expect(page.getByLabel('Connected to the internet')).not.toBeChecked();

  await page.getByLabel('Speed Stopped').selectOption('Stopped');
  await page.getByLabel('Set the clock to').fill('2027-07-05T08:30');
  await expect(page.getByText('Monday, 5 July 2027 at 08:30:00')).toBeVisible();
  expect(await app.locator('html').evaluate(() => new Date().toISOString())).toBe('2027-07-05T06:30:00.000Z');
});
