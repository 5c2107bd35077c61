const SECONDS = 10;

/** How long the page works in each second while nobody touches it, with active tickets in view. */
export const idleTickets = async ({ page, tools }) => {
  await page.goto('/products');
  const login = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Log in' }).click();
  await (await login).getByText(/Yasmine/).click();
  await page.getByRole('button', { name: 'Show QR' }).first().waitFor();
  // After the login the lists are refetched.
  await page.waitForTimeout(5000);

  // As fast as the machine is, since the share of the processor is measured.
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await tools.send('Performance.enable');
  const worked = async () => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };
  const before = await worked();
  await page.waitForTimeout(SECONDS * 1000);
  return {
    'ms of work in each second with active tickets open (at most 30)': ((await worked()) - before) / SECONDS,
  };
};
