/** An average stop by number of departures. */
const ORDINARY = '/stop/303451';
/** A stop with more than seven hundred departures. */
const BUSIEST = '/stop/303011';
const ROW = '[role=button][aria-label^="bus "], [role=button][aria-label^="tram "]';

/** Present on a stop card when its departures are loaded. */
const ON_CARD = '[role=button][aria-label^="Stop "] > :nth-child(3) [dir=auto]';

/** Opens an address with an empty cache, and waits until the departures are visible. */
const openDepartures = async ({ page, tools }, address, row = ROW) => {
  const scripts = new Set();
  let bytes = 0;
  tools.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId));
  tools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await tools.send('Network.enable');
  // Reported by the page itself, since polling would slow it down.
  await tools.send('Runtime.enable');
  await tools.send('Runtime.addBinding', { name: 'tellReadable' });
  const readable = new Promise(resolve =>
    tools.on('Runtime.bindingCalled', ({ payload }) => resolve(Number(payload))),
  );
  await page.addInitScript(departure => {
    const look = () => {
      // Forces the layout, which is part of the measured time.
      if (document.querySelector(departure)?.getBoundingClientRect().height)
        window.tellReadable(String(performance.now()));
      else requestAnimationFrame(look);
    };
    // Observes changes instead of polling, which would make the browser render additional frames.
    const observer = new MutationObserver(() => {
      if (!document.querySelector(departure)) return;
      observer.disconnect();
      requestAnimationFrame(look);
    });
    observer.observe(document, { childList: true, subtree: true });
  }, row);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await readable;
  return { time, script: bytes / 1000 };
};

export const firstDepartures = async tools => {
  const { time, script } = await openDepartures(tools, ORDINARY);
  return {
    'KB of script, by brotli, before the first departures (at most 320)': script,
    'ms until they can be read (at most 900)': time,
  };
};

export const firstOfTheBusiest = async tools => {
  const { time } = await openDepartures(tools, BUSIEST);
  return { 'ms at the busiest stop of all': time };
};

/** Opens the app as a returning traveller with favorites. */
export const firstAtHome = async ({ page, slowDown }) => {
  await page.goto('/');
  const login = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Log in' }).last().click();
  await (await login).getByText(/Noor/).click();
  await page.locator(ON_CARD).first().waitFor();
  // Until the cache is saved.
  await page.waitForTimeout(5000);
  const context = page.context();
  await page.evaluate(async () => {
    for (const worker of await navigator.serviceWorker.getRegistrations()) await worker.unregister();
    for (const name of await caches.keys()) await caches.delete(name);
  });
  await page.close();
  const next = await context.newPage();
  const tools = await slowDown(next);
  await tools.send('Network.clearBrowserCache');
  const { time, script } = await openDepartures({ page: next, tools }, '/', ON_CARD);
  return {
    'KB of script, by brotli, before the home screen shows its first departures': script,
    'ms until they can be read (at most 900)': time,
  };
};

/** After three minutes, every row of a busy stop has changed. */
export const refreshedBoard = async ({ page, control }) => {
  await page.goto(BUSIEST);
  await page.locator(ROW).nth(15).waitFor({ state: 'attached' });
  // The map is created last, which takes long.
  await page.locator('canvas').first().waitFor();
  await page.waitForTimeout(4000);
  await control('clock', { now: '2027-01-05T08:23:00+01:00' });
  // Focused before the measurement, since searching the button also takes time.
  await page.getByRole('button', { name: 'Refresh' }).focus();
  await page.waitForTimeout(200);
  await page.evaluate(() => {
    window.tasks = [0];
    const note = list => window.tasks.push(...list.getEntries().map(({ duration }) => duration));
    new PerformanceObserver(note).observe({ type: 'longtask' });
  });
  const isBoard = response => response.request().postData()?.includes('StopTimetable') ?? false;
  const answer = page.waitForResponse(isBoard);
  await page.keyboard.press('Enter');
  await answer;
  await page.waitForTimeout(2000);
  return {
    'ms of the longest task while a busy board changes (at most 50)': await page.evaluate(() =>
      Math.max(...window.tasks),
    ),
  };
};
