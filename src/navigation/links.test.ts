import { getPathFromState } from './links/address';
import { reopenableState } from './links/place';
import { stateAt } from './links/state';
import { getDeeplinkForPath, getStateFromPath, linking } from './links';
import { Screens, Stacks } from './routeNames';

const mockLogEvent = jest.fn();
jest.mock('@/telemetry/analytics', () => ({ logEvent: (tag: string) => mockLogEvent(tag) }));
let mockIsKnown = true;
let mockHasWidgets = false;
jest.mock('@/store/storeRef', () => ({
  getState: () => ({ preferences: { isAppTourCompleted: mockIsKnown } }),
}));
jest.mock('@/store/featureToggles', () => ({ isFeatureEnabled: () => () => mockHasWidgets }));
let mockOpeningLink: string | null = null;
jest.mock('@/device/links', () => ({ getInitialURL: async () => mockOpeningLink }));

test.each([
  ['/nl/tickets/voucher/AB12', 'products/buy/voucher-AB12'],
  ['/nl/rit/47?tripId=99&stopId=812', 'ride/47/99/812'],
  ['/rit/47/?tripId=99#kaart', 'ride/47/99/'],
  ['/haltes/812', 'stop/812/'],
  ['/nl/haltes/812?tripStart=2027-01-05T08:00', 'stop/812/2027-01-05T08%3A00'],
  ['/nl/lijnen/3052?richtingCode=2', 'line/3/2/052/'],
  ['/fr/tickets', 'products/buy'],
  ['faq/12', 'faq/id/12'],
  ['faq/id/12', 'faq/id/12'],
  ['subscriptions/true', 'products/subscriptions/startLinkingPivex'],
  ['subscriptions/false', 'products/subscriptions'],
  ['tickets', 'products/tickets'],
  ['products/ABC', 'products/buy/ABC'],
  ['products/tickets', 'products/tickets'],
  ['ravelo://stop/812/', 'stop/812/'],
  // Values from an address stay one segment of the path.
  ['/nl/rit/47?tripId=99%2F..%2Fx&stopId=8%3F1', 'ride/47/99%2F..%2Fx/8%3F1'],
  // Without a readable id it is no page of a stop, a line or a ride.
  ['/nl/haltes', '/nl/haltes'],
  ['/nl/haltes/', '/nl/haltes/'],
  ['/nl/lijnen/?richtingCode=2', '/nl/lijnen/?richtingCode=2'],
  ['/nl/rit/47', '/nl/rit/47'],
  ['/nl/haltes/%E0%A4%A', '/nl/haltes/%E0%A4%A'],
])('%s becomes %s', (address, path) => {
  expect(getDeeplinkForPath(address)).toBe(path);
});

test.each([
  ['stop/812', '/stop/812'],
  ['stop/812/2027-01-05T08%3A00', '/stop/812/2027-01-05T08%3A00'],
  ['line/3/1/012', '/line/3/1/012'],
  ['ride/47/99', '/ride/47/99'],
  ['favorites/lines/new', '/favorites/lines/new'],
  ['profile', '/profile'],
  ['main/stop%2F812', '/stop/812'],
  ['main/%2F%2Felsewhere.example', '/'],
  // A voucher code is worth money, so it must not stay in the address.
  ['products/buy/voucher-AB12', '/'],
])('%s opens a screen whose address is %s', (path, address) => {
  expect(getPathFromState(stateAt(path)!)).toBe(address);
});

test('a screen in a tab has the address of its twin in a sheet, and records stay out of addresses', () => {
  const showing = (name: string, params: object) =>
    getPathFromState({
      routes: [{ name: Screens.MAIN, params: { screen: Stacks.SEARCH, params: { screen: name, params } } }],
    });
  expect(showing(Screens.STOP, { halteNummer: '812', stop: { id: '812' } })).toBe('/stop/812');
  expect(showing(Screens.DETOUR_V2, { mode: 'detour', detour: {} })).toBe('/');
  expect(showing(Screens.SEARCH, {})).toBe('/');
});

test('the tabs lie beneath a linked sheet, and a query passes no parameters', () => {
  expect(stateAt('stop/812?stop=x')?.routes).toEqual([
    { name: Screens.MAIN },
    {
      name: Stacks.STOP_MODAL,
      state: { routes: [{ name: Screens.STOP_MODAL, params: { halteNummer: '812' } }] },
    },
  ]);
  expect(stateAt('nowhere/at/all')).toBeUndefined();
  expect(stateAt('stop/%E0%A4%A')).toBeUndefined();
});

test('favorites open above a home screen of widgets, which has no other place for them', () => {
  mockHasWidgets = true;
  const namesAt = (path: string) => {
    const [main, search] = stateAt(path)!.routes;
    return [...main!.state!.routes[0]!.state!.routes, ...(search ? [search] : [])].map(({ name }) => name);
  };
  expect(namesAt('favorites')).toEqual([Screens.HOME]);
  expect(namesAt('favorites/stops')).toEqual([Screens.HOME, Screens.FAVORITE_STOPS]);
  expect(namesAt('favorites/lines/new')).toEqual([
    Screens.HOME,
    Screens.FAVORITE_LINES,
    Screens.ADD_FAVORITE,
  ]);
  mockHasWidgets = false;
});

test.each<[string | null, string | undefined, boolean?]>([
  ['ravelo://stop/812', 'ravelo://main/stop%2F812'],
  ['https://www.ravelo.example/nl/haltes/812', 'ravelo://main/stop%2F812%2F'],
  ['ravelo://favorites/lines/new', 'ravelo://favorites/lines/new'],
  ['ravelo://favorites/lines/new', 'ravelo://main/favorites%2Flines%2Fnew', false],
  ['ravelo://login/return?code=secret', undefined, false],
  [null, undefined],
])('the app starts from %s at %s', async (link, start, isKnown = true) => {
  mockOpeningLink = link;
  mockIsKnown = isKnown;
  expect(await linking.getInitialURL!()).toBe(start);
});

test('the answer of the login page opens no screen, unlike other links', () => {
  const links = ['ravelo://stop/812', 'ravelo://login/signup', 'ravelo://login/return?code=1'];
  expect(links.filter(link => linking.filter!(link))).toEqual(links.slice(0, 2));
});

test('a link can log an event and open nothing', () => {
  expect(getStateFromPath('event/PRESS_TIP')).toBeUndefined();
  expect(mockLogEvent).toHaveBeenCalledWith('PRESS_TIP');
});

test('a reload finds the way back to where it was, but no record, code or question', () => {
  const tab = (name: string, routes: object[]) => ({ name, state: { type: 'stack', index: 0, routes } });
  const stop = { name: Screens.STOP, params: { halteNummer: '812', stop: { id: '812' } } };
  const voucher = { name: Screens.BUY_PRODUCTS, params: { sku: 'voucher-AB12' } };
  const ticket = { name: Screens.TICKET_DETAILS, params: { ticket: {} } };
  const tabs = [
    tab(Stacks.SEARCH, [{ name: Screens.SEARCH }, stop]),
    tab(Stacks.PRODUCTS, [{ name: Screens.MY_PRODUCTS }, voucher]),
  ];
  const state = {
    routes: [
      { name: Screens.MAIN, state: { type: 'tab', index: 1, routes: tabs } },
      ticket,
      { name: Screens.SETTINGS },
    ],
  };
  const kept = [
    {
      name: Stacks.SEARCH,
      state: { routes: [{ name: Screens.SEARCH }, { ...stop, params: { halteNummer: '812' } }] },
    },
    { name: Stacks.PRODUCTS, state: { routes: [{ name: Screens.MY_PRODUCTS, params: {} }] } },
  ];
  expect(reopenableState(state as never)).toEqual({
    routes: [{ name: Screens.MAIN, state: { index: 1, routes: kept } }],
  });
  expect(reopenableState({ routes: [{ name: Screens.DEVICE_CONSENTS }] } as never).routes).toEqual([]);

  const form = (params: object) => ({
    name: Stacks.FAVORITE_LOCATION_FORM,
    state: { routes: [{ name: Screens.FAVORITE_LOCATION_FORM, params }] },
  });
  const reopened = (sheet: object) => reopenableState({ routes: [{ name: Screens.MAIN }, sheet] } as never);
  expect(reopened(form({ mode: 'add' })).routes.at(-1)).toEqual(form({ mode: 'add' }));
  expect(reopened(form({ mode: 'edit', location: {} })).routes).toEqual([{ name: Screens.MAIN }]);
});
