import type {
  MutationUpdatePhoneNumberArgs,
  MutationUpdateProfileArgs,
  Profile,
} from '@/backend/graphqlOperations';
import type { Account } from '../../accounts';
import type { Context } from '../context';
import { isStillGood } from '../../tickets/ticket';
import { refuse } from '../errors';
import { requireAccount } from '../traveller';

/** Removed favorites are returned separately. */
export const profileOf = (account: Account, { world, records }: Context): Profile => ({
  email: account.email,
  customerId: account.customerId,
  phoneNumber: account.phoneNumber,
  displayName: account.displayName,
  isBeta: account.isBeta,
  person: account.person,
  stops: account.stopIds.flatMap(id => world.stop(id) ?? []).map(stop => records.stop(stop)),
  home: account.home,
  locations: account.locations,
  routes: account.routes,
  lineGroups: account.lineGroupIds
    .flatMap(id => world.lineGroup(id) ?? [])
    .map(({ id, lines }) => ({ id, lines: lines.map(line => records.line(line)) })),
  preferences: account.preferences,
  auth0Id: account.id,
  emailVerified: account.emailVerified,
  brokenStopIds: account.stopIds.filter(id => !world.stop(id)),
  brokenLineGroupIds: account.lineGroupIds.filter(id => !world.lineGroup(id)),
  galtiroWalletId: account.galtiroWalletId,
});

const birthdayFrom = (text: string) => {
  const moment = Date.parse(text);
  if (Number.isNaN(moment)) throw refuse('This is no birthday.', { code: 'BAD_USER_INPUT' });
  return new Date(moment).toISOString();
};

export const profileQueries = {
  profile: (_: unknown, __: unknown, context: Context) => profileOf(requireAccount(context), context),
};

export const profileMutations = {
  /** Missing fields stay unchanged. */
  updateProfile(_: unknown, { input }: MutationUpdateProfileArgs, context: Context): Profile {
    const account = requireAccount(context);
    const { now } = context.records;
    const { givenName, familyName, birthday, isBeta, preferences } = input;
    account.person = {
      givenName: givenName ?? account.person.givenName,
      familyName: familyName ?? account.person.familyName,
      birthday: birthday ? birthdayFrom(birthday) : account.person.birthday,
    };
    account.displayName = account.person.givenName ?? account.displayName;
    account.isBeta = isBeta ?? account.isBeta;
    if (preferences) {
      const updatedAt = new Date(now).toISOString();
      const held = new Map(account.preferences.map(preference => [preference.key, preference]));
      const latest = new Map(preferences.map(({ key, value }) => [key, value]));
      account.preferences = [...latest].map(([key, value]) => {
        const before = held.get(key);
        return before && before.value === value
          ? before
          : { key, value, createdAt: before?.createdAt ?? updatedAt, updatedAt };
      });
    }
    return profileOf(account, context);
  },

  updatePhoneNumber(_: unknown, { input }: MutationUpdatePhoneNumberArgs, context: Context) {
    requireAccount(context).phoneNumber = input.phoneNumber;
    return true;
  },

  /** Refused while there are valid tickets. */
  deleteProfile(_: unknown, __: unknown, context: Context) {
    const account = requireAccount(context);
    const now = context.world.clock.now();
    const holdsTickets = context.tickets.ticketsOf(account).some(ticket => isStillGood(ticket, now));
    if (holdsTickets || context.jointTickets.holdsTickets(account))
      throw refuse('There are tickets on this account.', { code: 'CUSTOMER_HAS_ACTIVE_CONTRACTS' });
    context.accounts.close(account.id);
    return true;
  },

  resendVerificationEmail(_: unknown, __: unknown, context: Context) {
    context.mailbox.askToConfirm(requireAccount(context));
    return true;
  },
};
