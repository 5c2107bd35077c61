import { fastify } from 'fastify';
import {
  getNamedType,
  getNullableType,
  isEnumType,
  isInputObjectType,
  isLeafType,
  isListType,
  isObjectType,
  isUnionType,
  type GraphQLField,
  type GraphQLInputType,
  type GraphQLOutputType,
} from 'graphql';
import type { Account } from '../accounts';
import { createCompany } from '../company';
import { createClock, createWorld } from '../world';
import { buildCompanySchema } from './schema';
import { serveGraphql } from '.';

jest.setTimeout(60_000);

const clock = createClock();
clock.stop();
clock.set(Date.parse('2027-01-04T08:03:20Z'));
const company = createCompany(createWorld({ clock }));
const { accounts, tokens, tickets, cards, desk, jointTickets, gate } = company;
const app = fastify();
void app.register(serveGraphql, company);
afterAll(() => app.close());

/** A valid value for any type, which contains this text wherever possible. */
const filledWith = (text: string, type: GraphQLInputType): unknown => {
  const plain = getNullableType(type);
  if (isListType(plain)) return [filledWith(text, plain.ofType)];
  if (isEnumType(plain)) return plain.getValues()[0]!.name;
  if (isInputObjectType(plain)) {
    const fields = Object.values(plain.getFields());
    return Object.fromEntries(fields.map(field => [field.name, filledWith(text, field.type)]));
  }
  return { Int: 1, Float: 1, Boolean: true }[String(plain)] ?? text;
};

/** Types without any personal data. */
const publicTypes = ['Stop', 'Line', 'TranslatedValue', 'ProductInfo', 'Badge'];

const selectionOf = (type: GraphQLOutputType, depth = 0): string => {
  const named = getNamedType(type);
  if (isUnionType(named)) return '{ __typename }';
  if (!isObjectType(named)) return '';
  const fields = Object.values(named.getFields()).filter(
    field => depth < 5 && !publicTypes.includes(getNamedType(field.type).name),
  );
  const parts = fields.flatMap(field => {
    const inner = selectionOf(field.type, depth + 1);
    return isLeafType(getNamedType(field.type)) || inner ? `${field.name}${inner}` : [];
  });
  return `{ __typename ${parts.join(' ')} }`;
};

const schema = buildCompanySchema();
const roots = { query: schema.getQueryType()!, mutation: schema.getMutationType()! };
const operations = Object.entries(roots).flatMap(([kind, root]) =>
  Object.values(root.getFields()).map(field => ({ kind, field })),
);

const ask = async (
  { kind, field }: { kind: string; field: GraphQLField<unknown, unknown> },
  text: string,
  token?: string,
) => {
  const declared = field.args.map(({ name, type }) => `$${name}: ${type}`).join(', ');
  const given = field.args.map(({ name }) => `${name}: $${name}`).join(', ');
  const variables = Object.fromEntries(field.args.map(({ name, type }) => [name, filledWith(text, type)]));
  const answer = await app.inject({
    method: 'POST',
    url: '/graphql',
    headers: token ? { authorization: token } : {},
    payload: {
      query: `${kind} ${declared && `(${declared})`} { ${field.name}${given && `(${given})`} ${selectionOf(field.type)} }`,
      variables,
    },
  });
  return answer.json() as { data?: Record<string, unknown>; errors?: { extensions?: { code?: string } }[] };
};

/** Operations that need no login. */
const openToAll = `
  stop search nearbyStops nearbyStopsWithPassages nextStopPassages stopTimetable line lineTimetableGrid
  ridesTimetableV2 vehicle stopAnnouncements lineAnnouncements detour linesForStopAndDetour stopAlternatives
  alternativeLines alternativeAndReplacementLines routeResults routeAutoSuggestions beaconInfo saldo customEvent
  unregisterAirshipChannelId`.split(/\s+/);
/** Operations that use a login if there is one, but refuse an expired token. */
const openToGuests = ['widgets', 'productSections', 'dbsProductsForLocation', 'reportBeaconScan'];

test('without a good token every operation on an account is refused', async () => {
  const expired = (await tokens.issue(accounts.all()[0]!.id)).access_token;
  clock.set(clock.now() + (tokens.lifetime + 1) * 1000);
  const refusing = async (token?: string) => {
    const names: string[] = [];
    for (const operation of operations) {
      const { errors } = await ask(operation, 'x', token);
      if (errors?.[0]?.extensions?.code === 'UNAUTHENTICATED') names.push(operation.field.name);
    }
    return names;
  };
  const guarded = operations.map(({ field }) => field.name).filter(name => !openToAll.includes(name));
  expect(await refusing(expired)).toEqual(guarded);
  expect(await refusing()).toEqual(guarded.filter(name => !openToGuests.includes(name)));
});

const ownerOfMuch = (): Account => {
  const owner = accounts.all().find(({ kind }) => kind === 'tickets')!;
  Object.assign(owner, { pushChannelIds: ['channel-of-owner'] });
  const [card] = cards.cardsOf(Object.assign(owner, { kind: 'cards' }));
  owner.kind = 'tickets';
  owner.boardingCard = card!.number;
  gate.board(owner, { cardNumber: card!.number, boardingType: 'START' });
  jointTickets.create(jointTickets.issueWallet(owner));
  tickets.ticketsOf(owner);
  return owner;
};

test('nobody sees or changes what belongs to somebody else, by any operation', async () => {
  const owner = ownerOfMuch();
  const inUse = tickets.ticketsOf(owner).find(({ rides }) => rides.some(({ until }) => until > clock.now()))!;
  const whole = tickets
    .ticketsOf(owner)
    .find(({ productId, rides }) => productId === 'M1D' && !rides.length)!;
  const order = desk.order(owner, { productCode: 'M60', number: 1, travellers: 1 });
  const jointOrder = jointTickets.order(owner.galtiroWalletId!, 'TV-1', 1);
  const [card] = owner.cards!;
  const { id, customerId, email, galtiroWalletId, boarding, storedMethods, locations, routes } = owner;
  const ids = [id, customerId, email, galtiroWalletId!, boarding!.code, 'channel-of-owner'];
  ids.push(whole.id, inUse.id, inUse.rides.at(-1)!.id, order.id, jointOrder.transactionId);
  ids.push(card!.id, card!.number, card!.travelPassUuid, card!.contracts[0]!.id);
  ids.push(storedMethods![0]!.shown.id, locations[0]!.id, routes[0]!.id);
  const secrets = ids.filter(one => one.length > 8);
  const before = JSON.stringify(owner);

  for (const one of ids) {
    // A new account each time, since one of the operations deletes it.
    const stranger = accounts.open('new', {
      givenName: 'S',
      familyName: 'T',
      email: `${ids.indexOf(one)}@x`,
    });
    const token = (await tokens.issue(stranger.id)).access_token;
    const all = operations.toSorted((one, other) => Number(closes(one)) - Number(closes(other)));
    for (const operation of all) {
      const { data } = await ask(operation, one, token);
      const told = JSON.stringify(data ?? null);
      const leaked = secrets.filter(secret => secret !== one && told.includes(secret));
      expect([operation.field.name, one, leaked]).toEqual([operation.field.name, one, []]);
    }
    expect(JSON.stringify(owner)).toBe(before);
    expect(order.state).toBe('open');
  }
});

const closes = ({ field }: (typeof operations)[number]) => field.name === 'deleteProfile';
