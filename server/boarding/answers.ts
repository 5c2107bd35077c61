import type { MutationRegisterBoardingEventArgs, TravelState } from '@/backend/graphqlOperations';
import type { Context } from '../graphql/context';
import { travellerOf, visitorOf } from '../graphql/traveller';

export const travelQueries = {
  travelState: (_: unknown, __: unknown, context: Context): TravelState =>
    context.gate.stateOf(travellerOf(context), context.records),
};

export const travelMutations = {
  registerBoardingEvent(
    _: unknown,
    { input }: MutationRegisterBoardingEventArgs,
    context: Context,
  ): TravelState {
    const account = travellerOf(context);
    context.gate.board(account, input);
    return context.gate.stateOf(account, context.records);
  },

  /** Only the phone's owner learns something from it. */
  reportBeaconScan(_: unknown, __: unknown, context: Context): TravelState | null {
    const account = visitorOf(context);
    return account ? context.gate.stateOf(account, context.records) : null;
  },

  clearTravelState(_: unknown, __: unknown, context: Context): TravelState {
    const account = travellerOf(context);
    context.gate.leave(account);
    return context.gate.stateOf(account, context.records);
  },

  deactivateDigitalTravel(_: unknown, __: unknown, context: Context): TravelState {
    const account = travellerOf(context);
    account.boardingCard = undefined;
    context.gate.leave(account);
    return context.gate.stateOf(account, context.records);
  },
};
