import type {
  MutationLinkSubscriptionArgs,
  MutationLinkSubscriptionNfcArgs,
  MutationLinkSubscriptionNrnArgs,
  MutationLinkTravelPivexCardIdArgs,
  MutationUnlinkSubscriptionArgs,
  PivexCarrier,
  Subscription,
} from '@/backend/graphqlOperations';
import type { Context } from '../graphql/context';
import { requireAccount } from '../graphql/traveller';
import { instant } from '../world/time';
import { isInForce, statusOf } from './contracts';
import type { Contract, HeldCard } from './types';

const printed = (number: string) => `${number.slice(0, 6)} ${number.slice(6)}`;

const subscriptionOf = (
  contract: Contract,
  card: HeldCard,
  { world, language, origin }: Context,
): Subscription => ({
  id: contract.id,
  name: contract.name[language],
  owner: card.owner,
  cardNr: printed(card.number),
  status: statusOf(contract, world.clock.now()),
  starts: instant(contract.from),
  expires: instant(contract.until),
  renewalUrl: contract.isRenewable ? `${origin}/nl/abonnementen/verlengen/${contract.id}` : null,
  travelContractStatus: contract.status,
  isNewSubscription: Boolean(contract.isNew),
});

const carrierOf = (card: HeldCard, context: Context): PivexCarrier => {
  const now = context.world.clock.now();
  const hasBeenSynced = card.asksUntilSynced === 0;
  const contracts = hasBeenSynced ? card.contracts : [];
  return {
    id: card.id,
    travelPassUuid: card.travelPassUuid,
    cardNumber: card.number,
    internalPivexNumber: card.number,
    printedPivexNumber: printed(card.number),
    cuid: BigInt(card.number).toString(16).toUpperCase(),
    owner: card.owner,
    expires: instant(card.expires),
    hasBeenSynced,
    status: card.status,
    digitalTravelEnabled: card.number === context.account?.boardingCard,
    digitalTravelAllowed: contracts.some(one => isInForce(one, now)),
    carrierStatus: card.status,
    subscriptions: contracts.map(one => subscriptionOf(one, card, context)),
    canUnlink: true,
  };
};

const carriersOf = (context: Context) =>
  context.cards.list(requireAccount(context)).map(card => carrierOf(card, context));

export const cardQueries = {
  subscriptionsByCard: (_: unknown, __: unknown, context: Context): PivexCarrier[] => carriersOf(context),
  /** Only the travel passes, for earlier versions of the app. */
  subscriptions: (_: unknown, __: unknown, context: Context): Subscription[] =>
    carriersOf(context).flatMap(({ subscriptions }) => subscriptions ?? []),
};

export const cardMutations = {
  linkSubscription(_: unknown, { input }: MutationLinkSubscriptionArgs, context: Context) {
    context.cards.linkByNumber(requireAccount(context), input.pivex, input.birthDate);
    return { pivex: input.pivex };
  },

  linkSubscriptionNfc(_: unknown, { input }: MutationLinkSubscriptionNfcArgs, context: Context) {
    context.cards.linkRead(requireAccount(context), input.pivex);
    return { pivex: input.pivex };
  },

  linkSubscriptionNrn(_: unknown, { input }: MutationLinkSubscriptionNrnArgs, context: Context) {
    context.cards.linkRead(requireAccount(context), input.pivex, input.nationalRegistryNumber);
    return { pivex: input.pivex };
  },

  unlinkSubscription(_: unknown, { input }: MutationUnlinkSubscriptionArgs, context: Context) {
    const account = requireAccount(context);
    context.cards.unlink(account, input.travelPassUuid);
    if (!account.boardingCard) context.gate.leave(account);
    return { travelPassUuid: input.travelPassUuid };
  },

  linkTravelPivexCardId(_: unknown, { input }: MutationLinkTravelPivexCardIdArgs, context: Context) {
    const account = requireAccount(context);
    context.cards.chooseForBoarding(account, input.pivexCardNumber);
    return context.gate.stateOf(account, context.records);
  },
};
