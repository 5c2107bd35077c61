/** The time from the press on an active ticket until its code is visible, for the first time. */
export const ticketCode = async ({ page }) => {
  await page.goto('/products');
  const login = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Log in' }).click();
  await (await login).getByText(/Yasmine/).click();
  const button = page.getByRole('button', { name: 'Show QR' }).first();
  await button.waitFor();
  // After the login the lists are refetched.
  await page.waitForTimeout(2000);

  const time = await button.evaluate(
    element =>
      new Promise(resolve => {
        const start = performance.now();
        new MutationObserver((_, observer) => {
          if (!document.querySelector('[aria-label^="Show this QR code"] path')) return;
          observer.disconnect();
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
        }).observe(document, { childList: true, subtree: true });
        element.click();
      }),
  );
  return { "ms from the press to a ticket's code": time };
};
