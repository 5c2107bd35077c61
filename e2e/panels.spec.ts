import type { Page } from '@playwright/test';
import { choosePlace } from './choosePlace';
import { button, enter, openStop, tab } from './enter';
import { expect, test } from './network';

const part = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).first().locator('..');

const swipe = async (page: Page, x: number, y: number, by: number) => {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', to?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: to === undefined ? [] : [{ x, y: to }] });
  await touch('touchStart', y);
  for (let step = 1; step <= 10; step++) await touch('touchMove', y + (by * step) / 10);
  await touch('touchEnd');
};

test('a finger lifts the sheet, then scrolls what it holds, and pulls it down again', async ({ page }) => {
  await page.goto('/gallery');
  const sheet = part(page, 'Sheet');
  await sheet.scrollIntoViewIfNeeded();
  const first = sheet.getByRole('button', { name: '0:00', exact: true });
  const swipeRow = async (name: string, by: number) => {
    const row = await sheet.getByRole('button', { name, exact: true }).boundingBox();
    await swipe(page, 200, (row?.y ?? 0) + 10, by);
  };
  // Relative to the example, since images and fonts that load later move the page.
  const top = async () =>
    Math.round(((await first.boundingBox())?.y ?? 0) - ((await sheet.boundingBox())?.y ?? 0));

  await expect(sheet.getByText('Rests at 1')).toBeVisible();
  await swipeRow('2:00', -150);
  await expect(sheet.getByText('Rests at 2')).toBeVisible();
  const highest = await top();
  await swipeRow('5:00', -80);
  await expect.poll(top).toBeLessThan(highest - 30);
  await swipeRow('5:00', 150);
  await expect.poll(top).toBe(highest);
  await expect(sheet.getByText('Rests at 2')).toBeVisible();
  await swipeRow('5:00', 150);
  await expect(sheet.getByText('Rests at 2')).toBeHidden();
});

test('a mouse lifts the sheet, however quick, and only while its button is down', async ({ page }) => {
  await page.goto('/gallery');
  const sheet = part(page, 'Sheet');
  await expect(sheet.getByText('Rests at 1')).toBeVisible();
  const handle = sheet.getByRole('slider', { name: 'Height of the panel' });
  const place = async () => (await handle.boundingBox())!;
  await handle.hover();
  const { x, y } = await place();
  await page.mouse.down();
  await page.mouse.move(x, y - 150);
  await page.mouse.up();
  await expect(sheet.getByText('Rests at 2')).toBeVisible();

  const rest = await place();
  // The release isn't reported, as when a menu covers the page.
  await handle.dispatchEvent('pointerdown', { pointerId: 1, pointerType: 'mouse', isPrimary: true });
  await page.mouse.move(x, y + 50);
  expect(await place()).toEqual(rest);
});

test('after a finger has lifted the sheet, a key presses what it holds', async ({ page }) => {
  await openStop(page, '303011');
  const handle = page.getByRole('slider', { name: 'Height of the panel' });
  await swipe(page, 200, (await handle.boundingBox())!.y, -200);
  await expect(handle).toHaveAttribute('aria-valuenow', '3');
  await page
    .getByRole('button', { name: /^(bus|tram) / })
    .first()
    .press('Enter');
  await expect(page).toHaveURL(/ride/);
});

test('a key that is pressed twice in a row moves the sheet by two steps', async ({ page }) => {
  await page.goto('/gallery');
  const sheet = part(page, 'Sheet');
  await expect(sheet.getByText('Rests at 1')).toBeVisible();
  const height = sheet.getByRole('slider', { name: 'Height of the panel' });
  await height.press('ArrowDown');
  await expect(sheet.getByText('Rests at 0')).toBeVisible();
  await height.press('ArrowUp');
  await height.press('ArrowUp');
  await expect(sheet.getByText('Rests at 2')).toBeVisible();
});

test('a dialog keeps the keyboard, closes by Escape and by Back, and gives the focus back', async ({
  page,
}) => {
  await page.goto('/gallery');
  const opener = part(page, 'Alert').getByRole('button', { name: 'Open' }).first();
  const dialog = page.getByRole('dialog', { name: 'Delete this ticket?' });
  const open = async () => {
    await opener.focus();
    await page.keyboard.press('Enter');
    // The title gets the focus a moment after the dialog has opened.
    await expect(dialog.getByRole('heading').locator('..')).toBeFocused();
  };

  await open();
  for (const name of ['Cancel', 'Delete', 'Close', 'Cancel']) {
    await page.keyboard.press('Tab');
    await expect(dialog.getByRole('button', { name })).toBeFocused();
  }
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(opener).toBeFocused();

  await open();
  await page.evaluate(() => window.phone.pressBack());
  await expect(dialog).toBeHidden();
});

test('the focus finds back through two dialogs that follow each other', async ({ page }) => {
  await page.goto('/gallery');
  const opener = part(page, 'Alert').getByRole('button', { name: 'Open' }).nth(3);
  await opener.focus();
  await page.keyboard.press('Enter');
  for (const name of ['You are online again', 'A new message']) {
    await expect(page.getByRole('dialog', { name })).toBeVisible();
    await page.keyboard.press('Escape');
  }
  await expect(opener).toBeFocused();
});

test('an action is chosen from the sheet that offers it', async ({ page }) => {
  await page.goto('/gallery');
  await part(page, 'ActionSheet').getByRole('button', { name: 'More' }).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Share' }).click();
  await expect(sheet).toBeHidden();
});

/** The width of the tabs. */
const RAIL = 96;

test('in a wide window the board stands beside the map', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openStop(page, '303011');
  const row = page.getByRole('button', { name: /^(bus|tram) / }).first();
  const place = async () => (await row.boundingBox())!;
  expect((await place()).x + (await place()).width).toBeLessThanOrEqual(RAIL + 420);
  const pin = page.getByTestId('map-stop-303011');
  await expect.poll(async () => (await pin.boundingBox())?.x).toBeGreaterThan(RAIL + 420);
});

test('in a wide window a journey and the tabs stand beside what was there', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await enter(page);
  await tab(page, 'Plan').click();
  await choosePlace(page, 'Departure', 'Stadsplein perron A');
  await choosePlace(page, 'Arrival', 'Vogelenzang');
  const journey = page.getByRole('button', { name: /^Route departing/ }).nth(1);
  const start = button(page, 'Start route guidance');
  const map = page.locator('canvas');
  await map.evaluate(canvas => canvas.setAttribute('data-testid', 'planner-map'));
  await journey.click();
  await expect(start).toBeVisible();
  await expect(journey).toBeHidden();
  await expect(page.getByTestId('planner-map')).toBeVisible();
  await expect(map).toHaveCount(1);

  await page.setViewportSize({ width: 390, height: 800 });
  await expect(page.getByRole('slider', { name: 'Height of the panel' })).toBeVisible();
  await page.setViewportSize({ width: 1280, height: 800 });
  await expect(map).toHaveCount(1);
  await page.goBack();
  await expect(start).toBeHidden();
  await expect(journey).toBeFocused();

  const options = button(page, 'Change preference');
  await page.getByRole('button', { name: /^Options/ }).click();
  await expect(options).toBeVisible();
  await page.setViewportSize({ width: 390, height: 800 });
  await expect.poll(async () => (await options.boundingBox())?.x).toBe(24);
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goBack();
  await expect(options).toBeHidden();
  for (const name of ['Plan', 'More']) {
    await page.getByRole('button', { name: /^Options/ }).click();
    await expect(options).toBeVisible();
    await tab(page, name).click();
    await expect(options).toBeHidden();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
  }
});

test('magnified to twice its size, a board has the whole window', async ({ page }) => {
  await page.setViewportSize({ width: 195, height: 422 });
  await openStop(page, '303011');
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await refresh.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(refresh).not.toBeInViewport({ timeout: 500 });
  }).toPass();
});
