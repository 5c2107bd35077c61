import { localIds } from '@/config/localNetwork';
import { firstNumberOf } from '../cards/firstCards';
import { newWalletId } from '../jointTickets/walletId';
import { firstMethods } from '../shop/firstMethods';
import type { World } from '../world';
import { favoritesIn } from './favorites';
import type { Account, Identity, Kind } from './types';

const { travelInformation, offers } = localIds.consents;

/** How each kind of account differs from a plain one with favorites and a verified address. */
export const kinds: Record<Kind, (world: World) => Partial<Account>> = {
  complete: world => ({ ...favoritesIn(world), phoneNumber: '+32 470 00 00 00' }),
  new: () => ({ emailVerified: false, preferences: [], consents: {} }),
  unverified: world => ({ ...favoritesIn(world), emailVerified: false }),
  'without-favorites': () => ({}),
  beta: world => ({ ...favoritesIn(world), isBeta: true }),
  tickets: world => ({ ...favoritesIn(world), storedMethods: firstMethods() }),
  cards: favoritesIn,
  joint: world => ({ ...favoritesIn(world), galtiroWalletId: newWalletId() }),
};

/** The accounts that exist at the start, one of each kind. */
export const residents: Record<Kind, Identity> = {
  complete: { givenName: 'Noor', familyName: 'Claes', email: 'noor@ravelo.example' },
  new: { givenName: 'Elias', familyName: 'Lambert', email: 'elias@ravelo.example' },
  unverified: { givenName: 'Amélie', familyName: 'Dubois', email: 'amelie@ravelo.example' },
  'without-favorites': { givenName: 'Jef', familyName: 'Maes', email: 'jef@ravelo.example' },
  beta: { givenName: 'Sanne', familyName: 'Wouters', email: 'sanne@ravelo.example' },
  tickets: { givenName: 'Yasmine', familyName: 'Peeters', email: 'yasmine@ravelo.example' },
  cards: { givenName: 'Milan', familyName: 'Janssens', email: 'milan@ravelo.example' },
  joint: { givenName: 'Lucas', familyName: 'Renard', email: 'lucas@ravelo.example' },
};

export const accountOf = (world: World, kind: Kind, identity: Identity, number: number): Account => {
  const { givenName, familyName, email } = identity;
  const since = new Date(world.clock.now()).toISOString();
  const accepted = (key: string) => ({ key, value: 'true', createdAt: since, updatedAt: since });
  const customerId = String(204_000 + number);
  return {
    id: `auth0|ravelo${String(number).padStart(4, '0')}`,
    kind,
    email,
    emailVerified: true,
    customerId,
    displayName: givenName,
    isBeta: false,
    person: { givenName, familyName, birthday: kind === 'new' ? undefined : '1994-05-17T00:00:00.000Z' },
    stopIds: [],
    lineGroupIds: [],
    locations: [],
    routes: [],
    preferences: [accepted('hasVerifiedName'), accepted('hasAcceptedLegalAgreement')],
    pushChannelIds: [],
    consents: { [travelInformation]: 'ACTIVE', [offers]: 'WITHDRAWN' },
    ...kinds[kind](world),
    ...(kind === 'cards' && { boardingCard: firstNumberOf(customerId) }),
  };
};
