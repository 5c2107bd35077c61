import { readdirSync, readFileSync } from 'node:fs';
import { addTypenameToDocument } from '@apollo/client/utilities';
import { fastify } from 'fastify';
import { Kind, parse, print, separateOperations, type DocumentNode, type SelectionSetNode } from 'graphql';
import { createCompany } from '../company';
import { firstCardsOf } from '../cards/firstCards';
import { firstTicketsOf } from '../tickets/firstTickets';
import { createClock, createWorld } from '../world';
import { examplesIn } from '../world/examples';
import { serveGraphql } from '.';

jest.setTimeout(60_000);

const clock = createClock();
clock.stop();
clock.set(Date.parse('2027-01-04T08:03:20Z'));
const world = createWorld({ clock });
const company = createCompany(world);
const app = fastify();
void app.register(serveGraphql, company);
afterAll(() => app.close());

const folder = 'src/backend/operations/';
const texts = readdirSync(folder).map(file => readFileSync(folder + file, 'utf8'));
const documents = separateOperations(addTypenameToDocument(parse(texts.join('\n'))));

const { stops, lines, rides } = examplesIn(world);
const complete = company.accounts.all().find(({ kind }) => kind === 'complete')!;
const now = new Date(clock.now()).toISOString();
complete.tickets = firstTicketsOf('tickets', clock.now());
complete.galtiroWalletId = 'TV00000000000000001';
company.jointTickets.create(complete.galtiroWalletId);
const { price, transactionId } = company.jointTickets.order(complete.galtiroWalletId, 'TV-1', 1);
complete.cards = firstCardsOf({ ...complete, kind: 'cards' }, clock.now());
const cardNumber = complete.cards[0]!.number;
complete.boardingCard = cardNumber;
const boarding = {
  cardNumber,
  boardingType: 'START',
  tripId: rides.live!.id,
  vehicleNumber: rides.live!.vehicleNumber,
  stopId: stops.plain!.id,
} as const;
company.gate.board(complete, boarding);

const post = async (payload: object, headers: Record<string, string> = {}) =>
  (await app.inject({ method: 'POST', url: '/graphql', payload, headers })).json();

const ask = async (operationName: string, variables: object = {}, token?: string) =>
  post(
    { operationName, query: print(documents[operationName]!), variables },
    token ? { authorization: token } : {},
  );

const logIn = async () => (await company.tokens.issue(complete.id)).access_token;

/** These fragments are checked in their own queries; elsewhere it is enough that they exist. */
const sharedRecords = ['StopFragment', 'LineFragment', 'BadgeFragment'];
const askedAlone = ['.stop', '.line'];

/** The paths of all selected fields. */
const fieldsOf = (document: DocumentNode): string[] => {
  const fragments = new Map(
    document.definitions.flatMap(one =>
      one.kind === Kind.FRAGMENT_DEFINITION ? [[one.name.value, one] as const] : [],
    ),
  );
  const walk = ({ selections }: SelectionSetNode, path: string): string[] =>
    selections.flatMap(one => {
      if (one.kind === Kind.FIELD) {
        const here = `${path}.${one.name.value}`;
        return one.selectionSet ? walk(one.selectionSet, here) : [here];
      }
      if (one.kind === Kind.INLINE_FRAGMENT) return walk(one.selectionSet, path);
      const fields = walk(fragments.get(one.name.value)!.selectionSet, path);
      const isShared = sharedRecords.includes(one.name.value) && !askedAlone.includes(path);
      return isShared ? fields.slice(0, 1) : fields;
    });
  const operation = document.definitions.find(one => one.kind === Kind.OPERATION_DEFINITION)!;
  return walk(operation.selectionSet, '');
};

/** The paths of all fields with a value. */
const filledIn = (value: unknown, path = ''): string[] => {
  if (value === null || value === undefined) return [];
  if (Array.isArray(value)) return value.flatMap(item => filledIn(item, path));
  if (typeof value !== 'object') return [path];
  return Object.entries(value).flatMap(([key, inner]) => filledIn(inner, `${path}.${key}`));
};

const home = {
  id: 'a',
  name: 'Thuis',
  alias: 'T',
  category: 'other',
  type: 'ADRES',
  coordinate: { lt: 50.85, ln: 4.35 },
};
const end = { name: 'Werk', type: 'WERK', coordinate: { lt: 50.86, ln: 4.36 } };
const route = {
  id: 'r',
  transports: ['BUS'],
  transfers: 2,
  maxWalkDistance: 500,
  departure: end,
  arrival: end,
};
const hub = stops.twelveLines!;
const centre = { ...hub.coordinate, radius: 4000 };
const everyStop = [
  hub,
  stops.notServed!,
  stops.new!,
  stops.changed!,
  stops.redirected!,
  stops.startsTomorrow!,
  stops.ended!,
  stops.flexOnly!,
  stops.removed!,
];
const everyLine = [lines.tram!, lines.removedAndReplaced!, lines.startsLater!, lines.ended!, lines.changed!];
const widget = [{ id: 'w', type: 'W' }];

/** The inputs for each operation; together their answers fill every field. */
const questions: Record<string, object[]> = {
  Stop: everyStop.map(({ id }) => ({ stopId: id })),
  Search: [{ query: 'Lindevelde' }, { query: 'lijn 5' }],
  NearbyStops: [centre],
  NearbyStopsWithPassages: [centre],
  NextStopPassages: [{ stopIds: everyStop.map(({ id }) => id) }],
  StopTimetable: everyStop.map(({ id }) => ({ stopId: id, date: now, fetchReason: 'INITIAL' })),
  Line: everyLine.map(({ id }) => ({ lineId: id })),
  LineTimetableGrid: [{ lineId: lines.changed!.id, date: now }, { lineId: lines.detoured!.id }],
  RidesTimetable: [rides.live!, ...world.ridesOf(lines.detoured!).slice(-3)].map(({ id, line }) => ({
    lineId: line.id,
    tripId: id,
    includePattern: true,
  })),
  VehicleResult: world
    .vehiclesOnTheRoad()
    .slice(0, 30)
    .map(({ vehicleNumber }) => ({ vehicleNumber })),
  BeaconInfo: [{ vehicleNumber: rides.live!.vehicleNumber, zone: '12', stopId: hub.id }],
  StopAnnouncements: everyStop.map(({ id }) => ({ stopId: id })),
  LineAnnouncements: world.lines.map(({ id }) => ({ lineId: id })),
  Detour: [{ networkEventId: 'detour-1' }, { networkEventId: 'detour-2' }],
  StopDetourLines: [{ stopId: stops.notServed!.id, detourId: 'detour-1' }],
  StopAlternatives: [{ stopId: stops.notServed!.id, lineId: lines.detoured!.id }],
  AlternativeLines: [{ lineId: lines.removedAndReplaced!.id }],
  AlternativeAndReplacementLines: [{ lineId: lines.removedAndReplaced!.id }],
  Widgets: [
    {
      favoriteStopsWidgets: [{ id: 'w', type: 'W', includePassages: true }],
      favoriteLinesWidgets: widget,
      favoriteLocationsWidgets: widget,
      favoriteRoutesWidgets: widget,
      digitalTravelWidgets: widget,
      ticketsWidgets: widget,
      followYourRideWidgets: widget,
      nearbyStopsWidgets: widget,
    },
  ],
  SyncWidgets: [{ configJson: '{}' }],
  UpdateProfile: [{ birthday: '1990-01-01', preferences: [{ key: 'a', value: 'true' }] }],
  AddFavoriteRoute: [route],
  UpdateFavoriteRoute: [route],
  RouteResults: [stops.notServed!, stops.new!, stops.changed!, lines.train!, lines.metro!].flatMap(there => {
    const { coordinate } = 'stopIds' in there ? world.stop(there.stopIds.at(-1)!)! : there;
    const near = { lt: hub.coordinate.lt + 0.004, ln: hub.coordinate.ln + 0.004 };
    const transports = ['TRAIN', 'METRO', 'BIKE', 'SHARED_BIKE_SCOOTER'];
    return [
      { departure: coordinate, arrival: hub.coordinate, timestamp: now },
      { departure: hub.coordinate, arrival: coordinate, timestamp: now },
      { departure: near, arrival: coordinate, timestamp: now, transports },
    ];
  }),
  RouteAutoSuggestions: [{ query: 'ecole' }, { query: 'hoogstraat 12', coordinate: hub.coordinate }],
  RegisterAirshipChannelId: [{ channelId: 'c' }],
  UnregisterAirshipChannelId: [{ channelId: 'c', auth0id: complete.id }],
  RegisterBoardingEvent: [boarding],
  ReportBeaconScan: [{ beacons: [] }],
  CustomEvent: [{ eventName: 'LOGOUT' }],
};

/** For operations with several variables instead of one input. */
const plainQuestions: Record<string, object> = {
  ProfileResult: {},
  ActiveProducts: {},
  BoughtProducts: {},
  TravelState: {},
  SubscriptionsByCard: {},
  ResendVerificationEmail: {},
  UpdatePhoneNumber: { phoneNumber: '1' },
  AddFavoriteStop: { id: hub.id },
  AddFavoriteLineGroup: { id: lines.bus!.groupId },
  UpdateFavoriteStopOrder: { ids: everyStop.map(({ id }) => id) },
  UpdateFavoriteLineGroupOrder: { ids: [lines.bus!.groupId] },
  AddFavoriteLocation: home,
  UpdateFavoriteLocation: home,
  UpdateFavoriteLocationOrder: { ids: ['a'] },
  UpdateFavoriteRouteOrder: { ids: ['r'] },
  RemoveFavorites: { ids: ['x'] },
  SetHomeLocation: home,
  RemoveFavoriteStop: { id: 'x' },
  RemoveFavoriteLineGroup: { id: 'x' },
  RemoveFavoriteLocation: { id: 'x' },
  RemoveFavoriteRoute: { id: 'x' },
  CreateTolviaWalletId: {},
  encryptPrivateInfo: { input: { x509: company.jointTickets.publicKeyOf(3) } },
  CreateTolviaOrder: {
    input: {
      orderLine: { productCode: 'TV-1', quantity: 1, unitPrice: price },
      orderMeta: { totalPrice: price, transactionId },
    },
  },
};

/** Fields that are always or sometimes empty. */
const mayBeAbsent = [
  /^\.stop\.(disruptions|distance)$/,
  /^\.\w+Announcements\.(active|future)\./,
  /^\.widgets\..*\.(error|transfers|maxWalkDistance)$/,
  /^\.profile\.(home\.alias|home\.type|broken\w+)$/,
];

test.each([...Object.keys(questions), ...Object.keys(plainQuestions)])(
  '%s is answered without a gap',
  async name => {
    const token = await logIn();
    const asked = questions[name]?.map(input => ({ input })) ?? [plainQuestions[name]!];
    const filled = new Set<string>();
    for (const variables of asked) {
      const { data, errors } = await ask(name, variables, token);
      expect(errors).toBeUndefined();
      for (const path of filledIn(data)) filled.add(path);
    }
    const empty = fieldsOf(documents[name]!).filter(
      path => !filled.has(path) && !mayBeAbsent.some(rule => rule.test(path)),
    );
    expect(empty).toEqual([]);
  },
);

test('every kind of announcement can be seen', async () => {
  const types = new Set<string>();
  for (const name of ['StopAnnouncements', 'LineAnnouncements']) {
    for (const input of questions[name]!) {
      const { data } = await ask(name, { input });
      const { active, future } = Object.values<any>(data)[0];
      for (const { __typename } of [...active, ...future]) types.add(__typename);
    }
  }
  expect([...types].sort()).toEqual([
    'ChangeLineEvent',
    'ChangeStopEvent',
    'Detour',
    'DetourV2',
    'Disturbance',
    'NewLineEvent',
    'NewStopEvent',
    'RemoveLineEvent',
    'RemoveStopEvent',
  ]);
});

test('a ride is told alike at the stop, on the line, on board and by its vehicle', async () => {
  const facts = ({ planned, realtime, realtimeStatuses, occupancy }: any) => ({
    planned,
    realtime,
    realtimeStatuses,
    occupancy,
  });
  const running = world
    .vehiclesOnTheRoad()
    .filter(({ ride, timestamp }) => ride.start < clock.now() && timestamp === clock.now())
    .slice(0, 12);
  expect(running).toHaveLength(12);
  for (const { vehicleNumber, ride, nextStopId } of running) {
    const lineId = ride.line.id;
    const along = (await ask('RidesTimetable', { input: { lineId, tripId: ride.id } })).data.ridesTimetableV2;
    const index = along.passages.findIndex((passage: any) => passage.isHighlighted);
    const next = along.passages[index];
    expect(next.stop.id).toBe(nextStopId);
    expect(along.passages.filter((passage: any) => passage.isHighlighted)).toHaveLength(1);

    const board = (await ask('StopTimetable', { input: { stopId: next.stop.id } })).data.stopTimetable
      .passages;
    const here = board.filter(({ rideId }: any) => rideId === ride.id).map(facts);
    expect(here).toContainEqual(facts(next));

    const grid = (await ask('LineTimetableGrid', { input: { lineId } })).data.lineTimetableGrid;
    const cell = grid.rows[index].columns.find(({ rideId }: any) => rideId === ride.id);
    expect(facts(cell)).toEqual(facts(next));

    const { trip, vehicleLocation } = (await ask('VehicleResult', { input: { vehicleNumber } })).data.vehicle;
    expect([trip.id, vehicleLocation.nextStopId]).toEqual([ride.id, next.stop.id]);
    expect(trip.passages.map(facts)).toEqual(along.passages.map(facts));
  }
});

test('a line asked for as of a ride shows that ride from its first stop on', async () => {
  const ahead = world.ridesOf(lines.bus!).filter(({ start }) => start > clock.now());
  for (const { id, line, start } of ahead.slice(0, 8)) {
    const input = { lineId: line.id, date: new Date(start).toISOString() };
    const [row] = (await ask('LineTimetableGrid', { input })).data.lineTimetableGrid.rows;
    const column = row.columns.findIndex(({ rideId }: any) => rideId === id);
    expect([column >= 0, row.greyedOutPassageIndices.includes(column)]).toEqual([true, false]);
  }
});

test('the board of the busiest stop reaches to the end of the service day', async () => {
  const { passages } = (await ask('StopTimetable', { input: { stopId: hub.id, date: now } })).data
    .stopTimetable;
  expect(passages.at(-1).planned.departure > '2027-01-04T23:00').toBe(true);
});

test('200 questions at once about next departures are all answered', async () => {
  const answers = await Promise.all(
    Array.from({ length: 200 }, (_, i) =>
      ask('NextStopPassages', { input: { stopIds: [world.stops[i % world.stops.length]!.id] } }),
    ),
  );
  expect(answers.filter(({ errors }) => errors)).toEqual([]);
});

const somewhere = { lineId: 'x', tripId: rides.ended!.id };
test.each<[string, object, string, number]>([
  ['ProfileResult', {}, 'UNAUTHENTICATED', 401],
  ['AddFavoriteStop', { id: hub.id }, 'UNAUTHENTICATED', 401],
  ['ActiveProducts', {}, 'UNAUTHENTICATED', 401],
  ['CreateTolviaWalletId', {}, 'UNAUTHENTICATED', 401],
  ['RidesTimetable', { input: somewhere }, 'TRIP_NOT_FOUND', 410],
  ['RidesTimetable', { input: { ...somewhere, tripId: '../../etc' } }, 'TRIP_NOT_FOUND', 404],
  ['RidesTimetable', { input: { ...somewhere, tripId: '3001_1001_20270230' } }, 'TRIP_NOT_FOUND', 404],
  ['VehicleResult', { input: { vehicleNumber: '0' } }, 'NOT_FOUND', 404],
  ['BeaconInfo', { input: { vehicleNumber: '0', journey: 1 } }, 'BEACON_INFO_NOT_FOUND', 404],
  ['StopTimetable', { input: { stopId: hub.id, date: 'tomorrow' } }, 'BAD_USER_INPUT', 400],
  ['Line', { input: { lineId: lines.bus!.id, timestamp: '+200000-01-01' } }, 'BAD_USER_INPUT', 400],
  [
    'RouteResults',
    { input: { departure: hub.coordinate, arrival: end.coordinate, timestamp: '2027-02-04T00:00+01:00' } },
    'ROUTEPLANNER_DATE_TOO_FAR_IN_FUTURE',
    400,
  ],
  [
    'NextStopPassages',
    { input: { stopIds: Array.from({ length: 300 }, (_, i) => `${i}`) } },
    'BAD_USER_INPUT',
    400,
  ],
])('%s %j is refused with %s', async (name, variables, code, status) => {
  const { errors } = await ask(name, variables);
  expect(errors).toHaveLength(1);
  expect(errors[0].extensions).toMatchObject({ code, status });
});

test('who comes without a good token is sent to the login, and only where one is needed', async () => {
  const token = await logIn();
  const forged = `${token.slice(0, -4)}AAAA`;
  expect((await ask('ProfileResult', {}, forged)).errors[0].extensions.status).toBe(401);
  expect((await ask('Stop', { input: { stopId: hub.id } }, forged)).data.stop.id).toBe(hub.id);
});

test('a widget without data says why', async () => {
  const input = { favoriteStopsWidgets: [{ id: 'w', type: 'W' }] };
  const askFor = async (token?: string) =>
    (await ask('Widgets', { input }, token)).data.widgets.favoriteStopsWidgets[0];
  expect(await askFor()).toMatchObject({ error: 'NOT_LOGGED_IN', data: null });
  complete.hasBrokenWidgets = true;
  expect(await askFor(await logIn())).toMatchObject({ error: 'GENERIC_ERROR', data: null });
  complete.hasBrokenWidgets = false;
});

test('garbage gets an answer that says what is wrong', async () => {
  const broken = await app.inject({
    method: 'POST',
    url: '/graphql',
    headers: { 'content-type': 'application/json' },
    payload: '{"query":',
  });
  expect(broken.statusCode).toBe(400);
  expect((await post({ query: '{ stop' })).errors[0].message).toMatch(/Syntax Error/);
  expect((await post({ query: '{ castle }' })).errors[0].message).toMatch(/castle/);
  expect((await ask('Stop', { input: { stopId: 5 } })).errors[0].message).toMatch(/stopId/);
  expect((await ask('Stop', { input: { stopId: 'nowhere' } })).data.stop).toBeNull();
});

test('a fault of ours is told to the log, not to the traveller', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(world, 'stop').mockImplementationOnce(() => {
    throw new Error('Out of chalk');
  });
  const { errors } = await ask('Stop', { input: { stopId: hub.id } });
  expect(errors[0]).toMatchObject({ message: 'Something went wrong.', extensions: { status: 500 } });
  expect(String(log.mock.calls[0])).toContain('Out of chalk');
  log.mockRestore();
});

test('names come in the language of the reader', async () => {
  const nameFor = async (devicelang: string) => {
    const payload = { query: `{ stop(input: { stopId: "${hub.id}" }) { name } }` };
    return (await post(payload, { devicelang })).data.stop.name;
  };
  expect([await nameFor('nl'), await nameFor('fr')]).toEqual([hub.name.nl, hub.name.fr]);
});

test('English readers learn why a bus stays away, and read the signs as they are', async () => {
  const input = { stopId: world.detours()[0]!.stopIds[0]! };
  const { stopAnnouncements } = (await ask('StopAnnouncements', { input })).data;
  expect(stopAnnouncements.active[0].title).toMatchObject({
    nl: 'Werken aan de riolering',
    en: 'Sewer works',
  });
});

const findAddress = async (query: string) => {
  const { routeAutoSuggestions } = (await ask('RouteAutoSuggestions', { input: { query } })).data;
  return routeAutoSuggestions[0]?.address;
};

test('an address is found as the app itself writes it', async () => {
  for (const { name, town } of world.streets.slice(0, 20)) {
    const query = `${name.nl} 4, ${town.postalCode} ${town.name.nl}`;
    expect(await findAddress(query)).toBe(query);
  }
});

test.each([
  ['4a', '4A'],
  ['4 bus 2', '4'],
])('a house is found by the number %s', async (typed, number) => {
  const { name, town } = world.streets[0]!;
  expect(await findAddress(`${name.nl} ${typed}`)).toBe(
    `${name.nl} ${number}, ${town.postalCode} ${town.name.nl}`,
  );
});

test('who wants to arrive in a few minutes sees what has not left yet', async () => {
  const [departure, arrival] = [hub.coordinate, stops.new!.coordinate];
  const timestamp = new Date(clock.now() + 7 * 60_000).toISOString();
  const input = { departure, arrival, timestamp, timestampChoice: 'ARRIVAL' };
  const { routeResults } = (await ask('RouteResults', { input })).data;
  expect(routeResults).not.toHaveLength(0);
  for (const { departureTimestamp } of routeResults) expect(departureTimestamp >= now).toBe(true);
});

test('the new timetable of a line leaves out the stops that its change removes', async () => {
  const lineId = world.lines.find(({ state }) => state === 'changed')!.id;
  const { future } = (await ask('LineAnnouncements', { input: { lineId } })).data.lineAnnouncements;
  const change = future.find(({ __typename }: any) => __typename === 'ChangeLineEvent');
  const removed = change.removedStops.map(({ stop }: any) => stop.id);
  const stopIdsAt = async (date: string) =>
    (await ask('LineTimetableGrid', { input: { lineId, date } })).data.lineTimetableGrid.rows.map(
      ({ stopId }: any) => stopId,
    );
  const before = await stopIdsAt(now);
  expect(before).toEqual(expect.arrayContaining(removed));
  expect(await stopIdsAt(change.timestamp)).toEqual(before.filter((id: string) => !removed.includes(id)));
});

test('an account with joint tickets that still hold stays', async () => {
  const owner = company.accounts.all().find(({ kind }) => kind === 'joint')!;
  const { access_token } = await company.tokens.issue(owner.id);
  const { errors } = await ask('DeleteProfile', {}, access_token);
  expect(errors[0].extensions.code).toBe('CUSTOMER_HAS_ACTIVE_CONTRACTS');
  expect(company.accounts.find(owner.id)).toBe(owner);
});

test('an update of a favorite route keeps what it leaves out', async () => {
  const token = await logIn();
  const { departure, arrival } = route;
  await ask(
    'AddFavoriteRoute',
    { input: { ...route, id: 'kept', transfers: 2, maxWalkDistance: 500 } },
    token,
  );
  const { data } = await ask('UpdateFavoriteRoute', { input: { id: 'kept', departure, arrival } }, token);
  expect(data.updateFavoriteRoute.routes.at(-1)).toMatchObject({ transfers: 2, maxWalkDistance: 500 });
});

test('favorites keep their order, and the home screen the later change', async () => {
  const token = await logIn();
  const [first, second] = [stops.plain!.id, stops.new!.id];
  for (const id of [first, second, first]) await ask('AddFavoriteStop', { id }, token);
  const sorted = await ask('UpdateFavoriteStopOrder', { ids: [second, first, 'x'] }, token);
  expect(sorted.data.updateFavoriteStopOrder.stops.map(({ id }: any) => id)).toEqual([second, first]);

  const sync = async (configuration: object) => {
    const input = { configJson: JSON.stringify(configuration) };
    return JSON.parse((await ask('SyncWidgets', { input }, token)).data.syncWidgets.configJson);
  };
  // Travellers with a card for digital boarding get its widget.
  expect((await sync({})).widgets[0].type).toBe('DIGITAL_TRAVEL_WIDGET');
  const changed = { widgets: [], lastUpdatedAt: 20 };
  expect(await sync(changed)).toEqual(changed);
  expect(await sync({ widgets: [{ id: 'a', type: 'TICKETS_WIDGET' }], lastUpdatedAt: 10 })).toEqual(changed);
});
