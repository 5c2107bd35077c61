import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** The accessibility problems of the current page. */
export const findFaults = async (page: Page, { ignored = [] }: { ignored?: string[] } = {}) => {
  // The legacy mode skips frames, which takes half the time.
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().disableRules(ignored).analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`);
};
