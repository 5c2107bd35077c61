import type { Page } from '@playwright/test';
import { enter } from './enter';
import { expect, test } from './network';

/** Shows the gallery's map with many stops. */
const show = (page: Page) => page.getByRole('button', { name: 'Show', exact: true }).nth(1);

const stops = (page: Page) => page.getByTestId(/^map-stop-/);

test('the map follows hands, wheel and keys, and a stop on it can be pressed', async ({ page }) => {
  const fetched: string[] = [];
  page.on('request', request => fetched.push(request.url()));
  await enter(page, '/gallery');
  await expect(show(page)).toBeVisible();
  expect(fetched.filter(address => /maplibre|\/map\//.test(address))).toEqual([]);
  await show(page).click();

  const map = page.getByRole('region', { name: 'Map' });
  const stop = stops(page).first();
  await stop.scrollIntoViewIfNeeded();
  const id = await stop.getAttribute('data-testid');
  const marker = page.getByTestId(id!);
  const from = (await marker.boundingBox())!;
  const middle = (await map.boundingBox())!;
  await page.mouse.move(middle.x + 60, middle.y + 60);
  await page.mouse.down();
  await page.mouse.move(middle.x + 75, middle.y + 70, { steps: 5 });
  await page.mouse.up();
  await expect.poll(async () => Math.round((await marker.boundingBox())!.x - from.x)).toBeGreaterThan(10);
  await expect(page.getByTestId('map-callout')).toHaveCount(0);

  await marker.click();
  await expect(page.getByTestId('map-callout')).toContainText('View stop');

  const clusters = await page.getByTestId('map-cluster').count();
  await map.focus();
  await page.keyboard.press('+');
  await expect.poll(() => page.getByTestId('map-cluster').count()).not.toBe(clusters);
});

for (const width of [390, 1280])
  test(`a window of ${width} points shows a stop's departures before it loads the map`, async ({ page }) => {
    const fetched: string[] = [];
    page.on('request', request => fetched.push(request.url()));
    const library = () => fetched.filter(address => address.includes('maplibre'));
    await page.setViewportSize({ width, height: 844 });
    // Simulates a browser that takes long to paint.
    await page.addInitScript(() => {
      const paint = window.requestAnimationFrame;
      const isTime = new Promise(resolve => {
        addEventListener('paint', resolve);
      });
      window.requestAnimationFrame = callback => {
        void isTime.then(() => paint(callback));
        return 0;
      };
    });
    await enter(page, '/stop/303011');
    // Rendered last.
    await page.getByRole('button', { name: 'Personalise' }).waitFor({ state: 'attached' });
    expect(library()).toEqual([]);
    await page.evaluate(() => dispatchEvent(new Event('paint')));
    await expect.poll(library).not.toEqual([]);
  });

test('a browser that cannot draw the map says so', async ({ page }) => {
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
  });
  await enter(page, '/gallery');
  await show(page).click();
  await expect(page.getByText("This browser can't show the map.")).toBeVisible();
  await expect(show(page)).toBeEnabled();
});

test('a map that the browser took away meanwhile is there on the way back', async ({ page }) => {
  await enter(page, '/stop/303011');
  const isDrawn = () =>
    page.evaluate(() => document.querySelector('canvas')?.getContext('webgl2')?.isContextLost() === false);
  await expect.poll(isDrawn).toBe(true);
  await page.getByRole('button', { name: /^Line 1$/ }).click();
  await expect(page.getByRole('button', { name: /opposite direction/ })).toBeVisible();
  // Simulates a browser that has too many maps.
  await page.evaluate(() =>
    document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!.loseContext(),
  );
  await expect.poll(isDrawn).toBe(false);
  await page.goBack();
  await expect.poll(isDrawn).toBe(true);
});
