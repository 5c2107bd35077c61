import { expect, test } from './network';
import { enter } from './enter';

test('a stop shows its departures', async ({ page }) => {
  await enter(page, '/stop/303011');
  await expect(page.getByText(/Stadsplein/).first()).toBeVisible();
  await expect(page.getByText(/2027-01/).first()).toBeVisible();
});
