import type { Page } from '@playwright/test';
import { createWorld } from '../server/world';
import { addressOfLine } from '../server/world/addresses';
import { examplesIn } from '../server/world/examples';
import { takeTheClock } from './clock';
import { enter } from './enter';
import { expect, test } from './network';

const MORNING = '2027-01-04T08:05:00+01:00';
const world = createWorld();
world.clock.set(Date.parse(MORNING));
const { lines } = examplesIn(world);

const firstStopOf = (lineId?: string) => world.stop(world.line(lineId!)!.stopIds[0]!)!.name.nl;
const stop = (page: Page, name: string) => page.getByRole('button', { name: `Stop ${name}`, exact: true });
const switchDirection = (page: Page) => page.getByRole('button', { name: /opposite direction/ }).click();

test.beforeEach(async ({ page, control }) => {
  await control('clock', { now: MORNING });
  await takeTheClock(page, MORNING);
});

test('stop names stay while all departures move, and the keyboard reaches each of them', async ({ page }) => {
  await enter(page, addressOfLine(lines.bus!));
  const name = stop(page, firstStopOf(lines.bus!.id));
  const departures = page.getByRole('group').filter({ hasText: '08:' });
  const firstOf = (row: number) => departures.nth(row).getByRole('button').first();
  const places = () =>
    Promise.all([name, firstOf(0), firstOf(3)].map(async part => (await part.boundingBox())!.x));

  await expect(name).toBeVisible();
  const before = await places();
  await firstOf(1).hover();
  await page.mouse.wheel(150, 0);
  await expect.poll(async () => (await places())[1]).toBeCloseTo(before[1]! - 150, 0);
  expect(await places()).toEqual([before[0], before[1]! - 150, before[2]! - 150]);

  await name.focus();
  await page.keyboard.press('Tab');
  for (let step = 0; step < 5; step += 1) await page.keyboard.press('ArrowRight');
  await expect(departures.first().locator(':focus')).toBeInViewport({ ratio: 1 });
});

test('the address follows to the other direction and to another day', async ({ page }) => {
  await enter(page, addressOfLine(lines.bus!));
  const there = stop(page, firstStopOf(lines.bus!.id));
  const back = stop(page, firstStopOf(lines.bus!.otherDirectionId));
  const isAbove = async () => (await back.boundingBox())!.y < ((await there.boundingBox())?.y ?? Infinity);
  await expect(there).toBeVisible();
  await switchDirection(page);
  await expect(back).toBeVisible();
  await expect.poll(isAbove).toBe(true);

  await page.getByRole('button', { name: 'Double tap to change date and time' }).click();
  const picker = page.getByRole('dialog');
  await picker.getByRole('button', { name: 'Leaving tomorrow' }).click();
  await picker.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Departure Tomorrow')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Departure Tomorrow - 4:00')).toBeVisible();
  await expect.poll(isAbove).toBe(true);
});

test('who comes back to a line in the evening sees what leaves then', async ({ page, control }) => {
  await enter(page, addressOfLine(lines.bus!));
  const departure = (hour: string) => page.getByRole('button', { name: new RegExp(`^${hour}:`) }).first();
  await expect(departure('08')).toBeVisible();
  await page.evaluate(() => window.phone.setInBackground(true));
  const evening = '2027-01-04T20:05:00+01:00';
  await control('clock', { now: evening });
  await page.clock.setSystemTime(new Date(evening));
  await page.evaluate(() => window.phone.setInBackground(false));
  await expect(departure('20')).toBeInViewport();
  await expect(departure('08')).toHaveCount(0);
});

test('a line that starts later leads to its first day', async ({ page }) => {
  await enter(page, addressOfLine(lines.startsLater!));
  await page.getByRole('button', { name: 'Show these services' }).click();
  await expect(stop(page, firstStopOf(lines.startsLater!.id))).toBeVisible();
});

test('a removed line leads to what replaces it', async ({ page }) => {
  await enter(page, addressOfLine(lines.removedAndReplaced!));
  const replacement = world.line(lines.removedAndReplaced!.replacementIds[0]!)!;
  await expect(page.getByText('Replacement line(s):')).toBeVisible();
  await page
    .getByRole('dialog', { name: 'Line discontinued' })
    .getByRole('button', { name: 'Close' })
    .click();
  await page.getByRole('button', { name: new RegExp(`^Line ${replacement.numberPublic} `) }).click();
  await expect(stop(page, firstStopOf(replacement.id))).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Replacement line(s):')).toBeVisible();
});

test('a failed timetable and an unknown line say so, and a second try helps', async ({ page, control }) => {
  await control('fault', { on: 'LineTimetableGrid', answer: 'fail', times: 1 });
  await enter(page, addressOfLine(lines.bus!));
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(stop(page, firstStopOf(lines.bus!.id))).toBeVisible();
  await page.goto('/line/3/1/999');
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
});
