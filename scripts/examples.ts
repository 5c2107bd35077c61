// `npm run examples`: where each special stop, departure, line, ride and detour can be seen now, or at a given time:
// `npm run examples 2027-01-04T09:00+01:00`.
import {
  createClock,
  createWorld,
  timeOfDay,
  type Call,
  type Detour,
  type Line,
  type Ride,
  type Stop,
  type Town,
} from '../server/world';
import { addressOfDetour, addressOfLine, addressOfRide, addressOfStop } from '../server/world/addresses';
import { vehicleExamplesIn } from '../server/beacons/examples';
import type { BeaconVehicle } from '../server/beacons/fleet';
import { residents } from '../server/accounts/kinds';
import type { Identity, Kind } from '../server/accounts';
import { texts } from '../server/services/login/texts';
import { examplesIn } from '../server/world/examples';
import { BIRTH_DATE, registeredCards, unknownCard } from '../server/cards/register';
import { testCards, type TestCard } from '../server/shop/bank';
import { campaigns, type Campaign } from '../server/shop/vouchers';
import { ticketCards } from '../server/history/ticketCards';
import { journeyExamplesIn, type JourneyExample } from '../server/world/planner/examples';

const clock = createClock();
clock.stop();
if (process.argv[2]) clock.set(Date.parse(process.argv[2]));
if (Number.isNaN(clock.now())) throw new Error(`"${process.argv[2]}" is no moment`);
const world = createWorld({ clock });
const { stops, departures, lines, rides, detours } = examplesIn(world);

const kinds = Object.keys(residents) as Kind[];

const nameOf = ({ numberPublic, destination }: Line) => `${numberPublic} → ${destination.nl}`;

const show = <Example>(
  kind: string,
  examples: Record<string, Example | undefined>,
  write: (example: Example) => [address: string, name: string],
) => {
  for (const [state, example] of Object.entries(examples)) {
    const [address, name] = example ? write(example) : ['none now', ''];
    console.log(kind.padEnd(10), state.padEnd(26), address.padEnd(38), name);
  }
};

show('stop', stops, (stop: Stop) => [addressOfStop(stop), stop.name.nl]);
show('departure', departures, ({ stop, ride, planned }: Call) => [
  addressOfStop(stop),
  `${timeOfDay(planned.departure)}  ${nameOf(ride.line)}`,
]);
show('line', lines, (line: Line) => [addressOfLine(line), nameOf(line)]);
show('ride', rides, (ride: Ride) => [addressOfRide(ride), nameOf(ride.line)]);
show('detour', detours, (detour: Detour) => [addressOfDetour(detour, 'stop'), detour.title.nl]);
show('  on line', detours, (detour: Detour) => [addressOfDetour(detour, 'line'), detour.title.nl]);
show('journey', journeyExamplesIn(world), ({ from, to }: JourneyExample) => [
  '/routeplanner',
  `${from.name.nl} → ${to.name.nl}`,
]);
show('vehicle', vehicleExamplesIn(world), ({ number, ride, coordinate }: BeaconVehicle) => [
  number,
  `${ride ? nameOf(ride.line) : 'parked'}, near ${world.nearestStops(coordinate, 1000)[0]?.stop.name.nl}`,
]);
show(
  'account',
  Object.fromEntries(kinds.map(kind => [kind, { ...residents[kind], kind }])),
  // The accounts of the login page, with the same descriptions.
  ({ givenName, familyName, email, kind }: Identity & { kind: Kind }) => [
    email,
    `${givenName} ${familyName}: ${texts.en.words[kind]}`,
  ],
);
show(
  'offers of',
  { city: world.towns.find(({ isCity }) => isCity), village: world.towns.find(({ isCity }) => !isCity) },
  // Depends on the phone's position, which `/phone` can change.
  ({ name, coordinate }: Town) => [`${coordinate.lt.toFixed(4)}, ${coordinate.ln.toFixed(4)}`, name.nl],
);
show('payment', Object.fromEntries(testCards.map(card => [card.says.en, card])), ({ number }: TestCard) => [
  number,
  '',
]);
show(
  'code',
  Object.fromEntries(campaigns.map(campaign => [campaign.campaignCode, campaign])),
  ({ code, refusal, productId }: Campaign) => [code, refusal ?? `gives ${productId}`],
);
show('card', ticketCards, ({ number, ridesLeft }) => [number, `${ridesLeft} of 10 journeys left`]);
show(
  'pivex',
  { ...registeredCards, unknown: { number: unknownCard, registryNumber: '' } },
  ({ number, registryNumber }) => [
    `${number.slice(0, 6)} ${number.slice(6)}`,
    `born ${BIRTH_DATE}${registryNumber ? `, registry number ${registryNumber}` : ''}`,
  ],
);
