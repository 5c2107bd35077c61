import type { RemoteConfig } from '@/config/remoteConfig';
import type { Account, Identity, Kind } from '../accounts';
import type { BeaconHealth } from '../beacons/fleet';
import type { Company } from '../company';
import type { Article } from '../pages/article';
import type { EmergencyMessage } from '../services/content/newsroom';
import type { Fault, Faults } from './faults';
import type { Journal } from './journal';

type Resettable =
  'clock' | 'world' | 'accounts' | 'tickets' | 'tokens' | 'configuration' | 'content' | 'faults' | 'journal';

/** What `/control` can do: each command is `POST /control/<name>`, JSON in and JSON out. */
export const createCommands = (company: Company, journal: Journal, faults: Faults) => {
  const { world, fleet, accounts, tokens, configuration, content, inbox, mailbox, tickets, desk } = company;
  const { clock, interventions } = world;
  const standardLifetime = tokens.lifetime;
  let rate = 1;

  const resets: Record<Resettable, () => void> = {
    clock() {
      clock.reset();
      rate = 1;
    },
    world() {
      interventions.reset();
      fleet.reset();
    },
    accounts() {
      accounts.reset();
      mailbox.reset();
      desk.reset();
    },
    tickets: () => tickets.resetDelay(),
    tokens: () => {
      tokens.lifetime = standardLifetime;
    },
    configuration: () => configuration.reset(),
    content() {
      content.reset();
      inbox.reset();
    },
    faults: () => faults.clear(),
    journal: () => journal.clear(),
  };
  const clockState = () => ({ now: new Date(clock.now()).toISOString(), rate });

  return {
    /** Sets the clock and how fast it runs: 0 stops it, 1 is as in life. */
    clock(input: { now?: string; rate?: number }) {
      if (input.rate !== undefined) {
        rate = input.rate;
        clock.run(rate);
      }
      if (input.now !== undefined) clock.set(Date.parse(input.now));
      return clockState();
    },

    /** Spoils the next answers of an operation or a path. */
    fault(input: Fault) {
      faults.add(input);
      return faults.list();
    },

    /** How many seconds new access tokens live. */
    tokens(input: { lifetime: number }) {
      tokens.lifetime = input.lifetime;
      return input;
    },

    /** Lays values over the remote configuration; apps take them when they next come to the foreground. */
    configuration(input: RemoteConfig) {
      configuration.change(input);
      return input;
    },

    ride(input: { id: string; cancelled?: boolean; delay?: number }) {
      if (!world.ride(input.id)) return { found: false };
      if (input.cancelled) interventions.cancelRide(input.id);
      if (input.delay !== undefined) interventions.delayRide(input.id, input.delay);
      return { found: true };
    },

    /** Lets a vehicle stand at a stop of its ride now, or fall silent; breaks or mends its beacon. */
    vehicle(input: { number: string; stopId?: string; silent?: boolean; beacon?: BeaconHealth }) {
      if (!world.rideOfVehicle(input.number)) return { found: false };
      if (input.beacon) fleet.setHealth(input.number, input.beacon);
      if (input.silent) interventions.silenceVehicle(input.number);
      return { found: input.stopId === undefined || interventions.moveVehicle(input.number, input.stopId) };
    },

    /** A further account, for a journey that must not meet others. */
    newAccount: (input: { kind: Kind } & Identity): Account => accounts.open(input.kind, input),

    /** Changes fields of one account, or brings it back to what it was at first. */
    account(input: { id: string; reset?: boolean; changes?: Partial<Omit<Account, 'id'>> }) {
      if (input.reset) accounts.reset(input.id);
      const account = accounts.find(input.id);
      if (account) Object.assign(account, input.changes, { id: account.id });
      return account ?? null;
    },

    /** After how many milliseconds the lists show a new ticket, or one that was activated. */
    tickets(input: { delay: number }) {
      tickets.delay = input.delay;
      return input;
    },

    /** Publishes an emergency message. */
    emergency: (input: EmergencyMessage) => content.publish(input),

    /** Sends a message to every inbox. */
    message: (input: Article) => inbox.send(input),

    /** What was received, oldest first: of one operation or path, or all. */
    journal: (input: { of?: string }) => journal.read(input.of),

    state: () => ({
      clock: clockState(),
      tokenLifetime: tokens.lifetime,
      faults: faults.list(),
      accounts: accounts.all().map(({ id, kind, email, displayName }) => ({ id, kind, email, displayName })),
    }),

    /** Everything as at the start, or one thing alone. */
    reset(input: { only?: Resettable }) {
      const names = input.only ? [input.only] : (Object.keys(resets) as Resettable[]);
      for (const name of names) resets[name]();
      return names;
    },
  };
};

type Commands = ReturnType<typeof createCommands>;
export type CommandName = keyof Commands;
export type CommandInput<Name extends CommandName> = Parameters<Commands[Name]>[0];
export type CommandAnswer<Name extends CommandName> = ReturnType<Commands[Name]>;
