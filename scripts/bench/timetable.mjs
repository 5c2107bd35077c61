/** The busiest line from its first ride on: 14 stops and 151 rides. */
const ADDRESS = '/line/7/1/2/2027-01-05T04:00:00%2B01:00';
const POINTS_PER_SECOND = 1500;
const SECONDS = 4;

/** Scrolls horizontally and counts the rendered frames, by the browser's trace, since scrolling needs no scripts. */
const countFrames = async ({ page, tools }, slowdown) => {
  const browser = page.context().browser();
  await tools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await browser.startTracing(page, { categories: ['viz', 'benchmark'] });
  // By mouse wheel, since headless browsers ignore simulated touch gestures.
  await tools.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 500,
    xDistance: -POINTS_PER_SECOND * SECONDS,
    speed: POINTS_PER_SECOND,
    gestureSourceType: 'mouse',
  });
  const { traceEvents } = JSON.parse(await browser.stopTracing());
  const frames = traceEvents.filter(({ name }) => name === 'DirectRenderer::DrawFrame').map(({ ts }) => ts);
  return ((frames.length - 1) * 1_000_000) / (Math.max(...frames) - Math.min(...frames));
};

export const timetable = async bench => {
  const { page } = bench;
  await page.goto(ADDRESS);
  const lastStop = page.getByRole('button', { name: /^Stop / }).nth(13);
  await lastStop.waitFor();
  await page.waitForTimeout(2000);
  return {
    'frames a second while a timetable scrolls': await countFrames(bench, 1),
    'the same, four times slower': await countFrames(bench, 4),
  };
};
