import type { Page } from '@playwright/test';

/**
 * The company hears the request, but the phone never hears the answer. `on` is an operation ("ActivateProduct") or the
 * end of a path ("/payments"). A silent connection doesn't even break.
 */
export const loseAnswers = (page: Page, on: string, { isSilent = false } = {}) => {
  const isPath = on.startsWith('/');
  return page.route(isPath ? `**${on}` : '**/graphql', async route => {
    if (!isPath && route.request().postDataJSON().operationName !== on) return route.fallback();
    await route.fetch();
    return isSilent ? undefined : route.abort();
  });
};
