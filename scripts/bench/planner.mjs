const JOURNEY = '[role=button][aria-label^="Route departing"]';

const choose = async (page, field, text) => {
  await page.getByText(field, { exact: true }).click();
  await page.getByPlaceholder(field).pressSequentially(text, { delay: 120 });
  await page
    .getByRole('button', { name: new RegExp(text, 'i') })
    .first()
    .click();
};

/** Types a departure and an arrival at a realistic speed; the search then starts by itself. */
export const plannedJourney = async ({ page }) => {
  await page.goto('/routeplanner');
  await page.getByText('Arrival', { exact: true }).waitFor();
  // Until the background loading has ended.
  await page.waitForTimeout(2000);
  await page.evaluate(() => {
    window.tasks = [0];
    const note = list => window.tasks.push(...list.getEntries().map(({ duration }) => duration));
    new PerformanceObserver(note).observe({ type: 'longtask' });
  });
  await page.getByText('Departure', { exact: true }).click();
  const field = page.getByPlaceholder('Departure');
  await field.waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate(() => {
    window.tasks = [0];
  });
  await field.pressSequentially('stadsplein', { delay: 120 });
  await page.waitForTimeout(1500);
  const typing = await page.evaluate(() => Math.max(...window.tasks));
  await page
    .getByRole('button', { name: /Stadsplein/ })
    .first()
    .click();

  await page.evaluate(journey => {
    window.readable = new Promise(resolve => {
      const look = () =>
        requestAnimationFrame(() => {
          if (!document.querySelector(journey)?.getBoundingClientRect().height) return look();
          const answers = performance
            .getEntriesByType('resource')
            .filter(({ name }) => name.includes('/graphql'));
          return resolve(performance.now() - Math.max(...answers.map(({ responseEnd }) => responseEnd)));
        });
      look();
    });
  }, JOURNEY);
  await choose(page, 'Arrival', 'vogelenzang');
  return {
    'ms of the longest task while a place is typed (at most 50)': typing,
    "ms from the server's answer until journeys can be read (at most 300)": await page.evaluate(
      () => window.readable,
    ),
  };
};
