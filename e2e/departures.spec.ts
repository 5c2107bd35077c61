import { expect, test } from './network';

test('a stop shows its departures', async ({ page }) => {
  await page.goto('/stop/303011');
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page.getByText(/Stadsplein/).first()).toBeVisible();
  await expect(page.getByText(/2027-01/).first()).toBeVisible();
});
