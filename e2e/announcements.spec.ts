import type { Page } from '@playwright/test';
import { addressOfDetour, addressOfLine, addressOfStop } from '../server/world/addresses';
import { examplesIn } from '../server/world/examples';
import { stopTheClock } from './clock';
import { leaveOutHouses, openStop } from './enter';
import { expect, test } from './network';

const MORNING = '2027-01-05T08:50:00+01:00';

test.beforeEach(({ page }) => leaveOutHouses(page));

const popup = (page: Page, name: string) => page.getByRole('dialog', { name });
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

test('a stop tells once what changes, card by card, and shows where it moves', async ({ page, control }) => {
  const { stops } = examplesIn(await stopTheClock(page, control, MORNING));
  await openStop(page, stops.changed!.id);
  await expect(popup(page, 'Stop is changing')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Previous' })).toBeDisabled();
  await press(page, 'Next');
  await expect(popup(page, 'Other lines')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press(page, 'Previous');
  await popup(page, 'Stop is changing').getByRole('button', { name: 'More information' }).first().click();

  await press(page, 'Show on map');
  await expect(page.getByTestId(`map-stop-${stops.changed!.id}_old`)).toBeInViewport();
  await expect(page.getByTestId(`map-stop-${stops.changed!.id}_new`)).toBeInViewport();

  await page.goto(addressOfStop(stops.changed!));
  await expect(page.getByRole('button', { name: '1 Important announcement' })).toBeVisible();
  await page.clock.runFor(2000);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await press(page, '1 Important announcement');
  await press(page, /^Other lines/);
  await expect(page.getByText('No longer calls here')).toBeVisible();
});

test('who wants no more of these messages gets none, but finds them behind the banner', async ({
  page,
  control,
}) => {
  const { stops, lines } = examplesIn(await stopTheClock(page, control, MORNING));
  await openStop(page, stops.removed!.id);
  await press(page, 'Do not display announcements of this type');
  await expect(page.getByText('You can switch popups on again in the settings.').first()).toBeVisible();

  await page.goto(addressOfLine(lines.removedAndReplaced!));
  await expect(page.getByRole('button', { name: '1 Important announcement' })).toBeVisible();
  await page.clock.runFor(2000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, '1 Important announcement');
  await press(page, /^Line discontinued/);
  await press(page, /^Line 46/);
  await expect(page.getByText('Koekoek', { exact: true }).first()).toBeVisible();
});

test('a stop that a detour skips leads to others nearby', async ({ page, control }) => {
  const { stops } = examplesIn(await stopTheClock(page, control, MORNING));
  await openStop(page, stops.notServed!.id);
  await press(page, /Important announcement/);
  await expect(page.getByText(/^\d\d\/\d\d\/2027/).first()).toBeVisible();
  await press(page, 'View alternative stops');
  await control('fault', { on: 'StopAlternatives', answer: 'fail' });
  await press(page, /^Line 12/);
  await press(page, 'Try Again');
  await press(page, /Conservatorium/);
  // Once on its card, and once on its own screen.
  await expect(page.getByText(/^303495 - /)).toHaveCount(2);
});

test('a detour opens by its address, with the line that it names open', async ({ page, control }) => {
  const { stops, detours } = examplesIn(await stopTheClock(page, control, MORNING));
  await openStop(page, stops.plain!.id);
  const open = page.getByRole('button', { expanded: true });

  await page.goto(addressOfDetour(detours.active!, 'line'));
  await expect(page.getByText('Impact on other lines:')).toBeVisible();
  await expect(open).toHaveAccessibleName(/^Line 12 /);
  await expect(page.getByRole('button', { name: 'Kerkhof', exact: true })).toBeVisible();

  await page.goto(addressOfDetour(detours.active!, 'stop'));
  await expect(page.getByRole('button', { expanded: false })).toHaveCount(detours.active!.lineIds.length);
  await expect(open).toHaveCount(0);

  await page.goto('/detour/town/1/detour-1/detour-1');
  await expect(page.getByText('An unknown error occured. Please try again.')).toBeVisible();
});
