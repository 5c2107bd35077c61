import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** What keeps somebody from reading or using the page as it now stands. */
export const findFaults = async (page: Page, { ignored = [] }: { ignored?: string[] } = {}) => {
  // Without frames to look into, the older way takes half the time.
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().disableRules(ignored).analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`);
};
