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

/** The commands of `/control`: `POST /control/<name>`, with JSON as input and output. */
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
    /** Sets the clock and its speed: 0 stops it, 1 is real time. */
    clock(input: { now?: string; rate?: number }) {
      if (input.rate !== undefined) {
        rate = input.rate;
        clock.run(rate);
      }
      if (input.now !== undefined) clock.set(Date.parse(input.now));
      return clockState();
    },

    /** Changes or delays the next answers of an operation or path. */
    fault(input: Fault) {
      faults.add(input);
      return faults.list();
    },

    /** Sets the lifetime of new access tokens, in seconds. */
    tokens(input: { lifetime: number }) {
      tokens.lifetime = input.lifetime;
      return input;
    },

    /** Overrides values of the remote configuration. Apps load it when they return to the foreground. */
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

    /** Moves a vehicle to a stop, stops its reports, or breaks or repairs its beacon. */
    vehicle(input: { number: string; stopId?: string; silent?: boolean; beacon?: BeaconHealth }) {
      if (!world.rideOfVehicle(input.number)) return { found: false };
      if (input.beacon) fleet.setHealth(input.number, input.beacon);
      if (input.silent) interventions.silenceVehicle(input.number);
      return { found: input.stopId === undefined || interventions.moveVehicle(input.number, input.stopId) };
    },

    /** Creates an account, for a test that must not affect others. */
    newAccount: (input: { kind: Kind } & Identity): Account => accounts.open(input.kind, input),

    /** Changes fields of an account, or resets it. */
    account(input: { id: string; reset?: boolean; changes?: Partial<Omit<Account, 'id'>> }) {
      if (input.reset) accounts.reset(input.id);
      const account = accounts.find(input.id);
      if (account) Object.assign(account, input.changes, { id: account.id });
      return account ?? null;
    },

    /** Sets the delay in milliseconds until new and activated tickets appear in the lists. */
    tickets(input: { delay: number }) {
      tickets.delay = input.delay;
      return input;
    },

    /** Publishes an emergency message. */
    emergency: (input: EmergencyMessage) => content.publish(input),

    /** Sends a message to all inboxes. */
    message: (input: Article) => inbox.send(input),

    /** The received requests, oldest first, optionally for one operation or path. */
    journal: (input: { of?: string }) => journal.read(input.of),

    state: () => ({
      clock: clockState(),
      tokenLifetime: tokens.lifetime,
      faults: faults.list(),
      accounts: accounts.all().map(({ id, kind, email, displayName }) => ({ id, kind, email, displayName })),
    }),

    /** Resets everything, or one part. */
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
