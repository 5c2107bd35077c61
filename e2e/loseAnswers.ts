import type { Page } from '@playwright/test';

/**
 * The server receives the request, but its answer is lost. `on` is an operation ("ActivateProduct") or the end of a
 * path ("/payments"). With `isSilent` the request never ends.
 */
export const loseAnswers = (page: Page, on: string, { isSilent = false } = {}) => {
  const isPath = on.startsWith('/');
  return page.route(isPath ? `**${on}` : '**/graphql', async route => {
    if (!isPath && route.request().postDataJSON().operationName !== on) return route.fallback();
    await route.fetch();
    return isSilent ? undefined : route.abort();
  });
};
