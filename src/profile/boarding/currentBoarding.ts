import type { TravelState } from '@/backend/graphqlOperations';

/** In milliseconds. A late vehicle prolongs a boarding, which the phone may not know yet. */
const GRACE = 60 * 60_000;

/**
 * Only the server ends a boarding. But one that should have ended long ago doesn't count until the server confirms it,
 * which moves its end in the cache.
 */
export const currentBoarding = (
  state: TravelState | null | undefined,
  now: number,
): TravelState | null | undefined => {
  if (!state?.isTravelling || !(Date.parse(state.activeUntil ?? '') + GRACE < now)) return state;
  const { isTravelAllowed, linkedPivexCardNumber } = state;
  return { isTravelling: false, isTravelAllowed, linkedPivexCardNumber };
};
