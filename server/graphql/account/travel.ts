import type { TravelState } from '@/backend/graphqlOperations';
import type { Context } from '../context';
import { travellerOf } from '../traveller';

const atRest: TravelState = { isTravelling: false, isTravelAllowed: false };

export const travelQueries = {
  travelState(_: unknown, __: unknown, context: Context): TravelState {
    travellerOf(context);
    return atRest;
  },
};
