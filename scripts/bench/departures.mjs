/** Half of the stops have more departures left in the day, half have fewer. */
const ORDINARY = '/stop/303451';
/** With more than seven hundred. */
const BUSIEST = '/stop/303011';
const ROW = '[role=button][aria-label^="bus "], [role=button][aria-label^="tram "]';

/** What a stop's card on the home screen holds as soon as its departures are known. */
const ON_CARD = '[role=button][aria-label^="Stop "] > :nth-child(3) [dir=auto]';

/** Opens an address with nothing in the browser's cache, until departures can be read. */
const openDepartures = async ({ page, tools }, address, row = ROW) => {
  const scripts = new Set();
  let bytes = 0;
  tools.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId));
  tools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await tools.send('Network.enable');
  // The page tells by itself: asking it again and again would slow down what is measured.
  await tools.send('Runtime.enable');
  await tools.send('Runtime.addBinding', { name: 'tellReadable' });
  const readable = new Promise(resolve =>
    tools.on('Runtime.bindingCalled', ({ payload }) => resolve(Number(payload))),
  );
  await page.addInitScript(departure => {
    const look = () => {
      // The browser lays it out when somebody asks where it is.
      if (document.querySelector(departure)?.getBoundingClientRect().height)
        window.tellReadable(String(performance.now()));
      else requestAnimationFrame(look);
    };
    // Looking from the start would have the browser draw frame after frame while it has better things to do.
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

/** The app is opened by somebody who has been here before and keeps favorites. */
export const firstAtHome = async ({ page, slowDown }) => {
  await page.goto('/');
  const login = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Log in' }).last().click();
  await (await login).getByText(/Noor/).click();
  await page.locator(ON_CARD).first().waitFor();
  // All of it is saved by then.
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

/** Three minutes later every row of a busy board has changed. */
export const refreshedBoard = async ({ page, control }) => {
  await page.goto(BUSIEST);
  await page.locator(ROW).nth(15).waitFor({ state: 'attached' });
  // The map comes last, and making it takes long.
  await page.locator('canvas').first().waitFor();
  await page.waitForTimeout(4000);
  await control('clock', { now: '2027-01-05T08:23:00+01:00' });
  // Looking for the button by its name is work for the page, too: it must be over before the tasks are noted.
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
