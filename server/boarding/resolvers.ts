import type { MutationRegisterBoardingEventArgs, TravelState } from '@/backend/graphqlOperations';
import type { Context } from '../graphql/context';
import { requireAccount } from '../graphql/traveller';

/** The state that every mutation on digital boarding returns. */
const travelStateOf = (context: Context): TravelState =>
  context.gate.stateOf(requireAccount(context), context.records);

export const travelQueries = {
  travelState: (_: unknown, __: unknown, context: Context) => travelStateOf(context),
};

export const travelMutations = {
  registerBoardingEvent(_: unknown, { input }: MutationRegisterBoardingEventArgs, context: Context) {
    context.gate.board(requireAccount(context), input);
    return travelStateOf(context);
  },

  /** Also accepted without a login, but then there is no travel state. */
  reportBeaconScan: (_: unknown, __: unknown, context: Context) =>
    context.hasToken ? travelStateOf(context) : null,

  clearTravelState(_: unknown, __: unknown, context: Context) {
    context.gate.leave(requireAccount(context));
    return travelStateOf(context);
  },

  deactivateDigitalTravel(_: unknown, __: unknown, context: Context) {
    const account = requireAccount(context);
    account.boardingCard = undefined;
    context.gate.leave(account);
    return travelStateOf(context);
  },
};
