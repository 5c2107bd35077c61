import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { examplesIn } from '../server/world/examples';
import type { Line } from '../server/world/types';
import { enter, tab } from './enter';
import { expect, test } from './network';
import { stopTheClock } from './stopTheClock';

type Examples = ReturnType<typeof examplesIn>;

/** A screen or a state of it: where it is, how one gets there, and a text that tells when one has. */
interface Place {
  /** Without one the way goes on from the place before. */
  address?: (examples: Examples) => string;
  way?: (page: Page) => Promise<unknown>;
  sign: string | RegExp;
}

const home = () => '/';
const stop = (name: keyof Examples['stops']) => (examples: Examples) => `/stop/${examples.stops[name]!.id}`;
const line = (name: keyof Examples['lines']) => (examples: Examples) => {
  const { entityNumber, directionCode, number } = examples.lines[name] as Line;
  return `/line/${entityNumber}/${directionCode}/${number}`;
};
const open = (name: string) => (page: Page) => tab(page, name).click();
const search = (words: string) => (page: Page) =>
  page.getByRole('textbox', { name: 'Search for a stop or line' }).fill(words);

const places: Record<string, Place[]> = {
  'the search': [
    { address: home, way: open('Search'), sign: 'Missing authorizations' },
    { way: search('Lindevelde'), sign: /^303011 - / },
    { way: search('xqzz'), sign: /^No search results were found/ },
  ],
  'a line and the question of a stop': [
    { address: line('bus'), sign: /^08:\d\d$/ },
    { address: line('removedAndReplaced'), sign: 'Replacement line(s):' },
    { address: stop('twelveLines'), sign: 'How do you prefer to see arrivals?' },
  ],
};

/** What keeps somebody from reading or using the page, in both themes. */
const expectNoFaults = async (page: Page, place: string | RegExp) => {
  for (const colorScheme of ['light', 'dark'] as const) {
    await page.emulateMedia({ colorScheme });
    const findFaults = async () => {
      // Without frames to look into, the older way takes half the time.
      const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze();
      return violations
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`);
    };
    // What still fades in has little contrast.
    await expect.poll(findFaults, { message: `${place}, ${colorScheme}`, timeout: 20_000 }).toEqual([]);
  }
};

for (const [name, all] of Object.entries(places)) {
  test(`${name} can be used by everybody`, async ({ page, control }) => {
    test.setTimeout(90_000);
    const examples = examplesIn(await stopTheClock(page, control, '2027-01-05T08:20:00+01:00'));
    // A browser without a graphics card spends most of its time on houses.
    await page.route(/map\/buildings/, route =>
      route.fulfill({ json: { type: 'FeatureCollection', features: [] } }),
    );
    await enter(page);
    for (const { address, way, sign } of all) {
      if (address) await page.goto(address(examples));
      await way?.(page);
      await expect(page.getByText(sign, { exact: true }).first()).toBeVisible();
      await expectNoFaults(page, sign);
    }
  });
}
