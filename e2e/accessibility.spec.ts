import type { Page } from '@playwright/test';
import { addressOfDetour, addressOfLine, addressOfRide, addressOfStop } from '../server/world/addresses';
import { examplesIn } from '../server/world/examples';
import { MORNING, stopTheClock } from './clock';
import type { Control } from './control';
import { choosePlace } from './choosePlace';
import { enter, leaveOutHouses, tab } from './enter';
import { findFaults } from './findFaults';
import { expect, test } from './network';

type Examples = ReturnType<typeof examplesIn>;

/** A screen in a certain state: its address, the steps to get there, and a text by which it is recognised. */
interface Place {
  /** Without it the test continues from the previous place. */
  address?: (examples: Examples) => string;
  way?: (page: Page, control: Control) => Promise<unknown>;
  sign: string | RegExp;
  /** Contains past or cancelled departures, which are dimmed. */
  hasPast?: boolean;
}

const home = () => '/';
const inbox = () => '/inbox';
const stop = (name: keyof Examples['stops']) => (examples: Examples) => addressOfStop(examples.stops[name]!);
const line = (name: keyof Examples['lines']) => (examples: Examples) => addressOfLine(examples.lines[name]!);
const ride = (name: keyof Examples['rides']) => (examples: Examples) => addressOfRide(examples.rides[name]!);

const press = (name: string | RegExp) => (page: Page) => page.getByRole('button', { name }).first().click();
const open = (name: string) => (page: Page) => tab(page, name).click();
const search = (words: string) => (page: Page) =>
  page.getByRole('textbox', { name: 'Search for a stop or line' }).fill(words);

const places: Record<string, Place[]> = {
  'the tabs and messages': [
    { address: home, sign: 'Nearby stops' },
    { way: open('Products'), sign: /^You need an account/ },
    { way: press(/^Balance checker/), sign: /^Enter the 16 characters/ },
    { way: open('More'), sign: 'Settings' },
    { way: press('Settings'), sign: 'Edit permissions' },
    { way: press('Edit permissions'), sign: 'Edit preferences' },
    { address: inbox, sign: 'Go home later this weekend' },
    { way: press('More options'), sign: 'Mark all as read' },
  ],
  'the search': [
    { address: home, way: open('Search'), sign: 'Missing authorizations' },
    { way: search('Lindevelde'), sign: /^303011 - / },
    { way: search('xqzz'), sign: /^No search results were found/ },
    { address: home, way: open('Search'), sign: 'Missing authorizations' },
    { way: press('Missing authorizations'), sign: 'Open settings' },
  ],
  'the planner': [
    { address: home, way: open('Plan'), sign: /^When you enter an address or stop/ },
    { way: page => choosePlace(page, 'Departure', 'Stadsplein'), sign: 'Arrival' },
    { way: page => choosePlace(page, 'Arrival', 'Hoge Brug'), sign: 'Show next routes' },
    { way: press(/^Route departing.*tram/), sign: 'Tram' },
  ],
  'the stops': [
    { address: stop('twelveLines'), sign: 'NOW', hasPast: true },
    { address: stop('notServed'), sign: 'Diversion: view solutions', hasPast: true },
    { address: stop('removed'), sign: 'Nearby stops:' },
    { address: stop('startsTomorrow'), sign: 'Show the services' },
  ],
  'the lines and rides': [
    { address: line('bus'), sign: /^08:\d\d$/, hasPast: true },
    { address: line('removedAndReplaced'), sign: 'Replacement line(s):' },
    { address: ride('live'), sign: 'Oude Statie', hasPast: true },
    { address: ride('cancelled'), sign: 'cancelled', hasPast: true },
    { address: ride('ended'), sign: /has arrived at the final stop/, hasPast: true },
  ],
  'what changes': [
    { address: stop('changed'), sign: 'Stop is changing', hasPast: true },
    { way: press('More information'), sign: 'Show on map' },
    { address: stop('changed'), way: press(/^1 Important/), sign: 'View alternative stops' },
    { way: press('View alternative stops'), sign: /^For which line/ },
    { way: press(/^Line 33/), sign: /^Get on or off/ },
    { address: ({ detours }) => addressOfDetour(detours.active!, 'line'), sign: 'Stops not served' },
    { address: line('changed'), way: press('More information'), sign: 'View the new timetable' },
  ],
};

/** Checks the page in both themes. Dimmed texts are ignored. */
const expectNoFaults = async (page: Page, place: string | RegExp, hasPast: boolean) => {
  for (const colorScheme of ['light', 'dark'] as const) {
    await page.emulateMedia({ colorScheme });
    // Elements that are still fading in have too little contrast.
    await expect
      .poll(() => findFaults(page, { ignored: hasPast ? ['color-contrast'] : [] }), {
        message: `${place}, ${colorScheme}`,
      })
      .toEqual([]);
  }
};

test('the way in can be used by everybody', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Skip' })).toBeVisible();
  await expectNoFaults(page, 'welcome', false);
  await press('Skip')(page);
  await press('Set preferences')(page);
  await expect(page.getByRole('switch').first()).toBeVisible();
  await expectNoFaults(page, 'consents', false);
  await press('Accept all')(page);
  await tab(page, 'Home').waitFor();
  await page.goto('/stop/303011');
  await expect(page.getByText('How do you prefer to see arrivals?')).toBeVisible();
  await expectNoFaults(page, 'first stop', true);
});

for (const [name, all] of Object.entries(places)) {
  test(`${name} can be used by everybody`, async ({ page, control }) => {
    const examples = examplesIn(await stopTheClock(page, control, MORNING));
    await leaveOutHouses(page);
    await enter(page);
    for (const { address, way, sign, hasPast } of all) {
      if (address) await page.goto(address(examples));
      await way?.(page, control);
      await expect(page.getByText(sign, { exact: true }).first()).toBeVisible();
      await expectNoFaults(page, sign, Boolean(hasPast));
    }
  });
}
