import type { TravelState } from '@/backend/graphqlOperations';

/** In milliseconds. A late vehicle prolongs a boarding, which the phone may not know yet. */
const GRACE = 60 * 60_000;

/**
 * Only the server ends a boarding. But while it can't be asked, one that should have ended long ago doesn't count any
 * more.
 */
export const currentBoarding = (
  state: TravelState | null | undefined,
  { isConfirmed, now }: { isConfirmed: boolean; now: number },
): TravelState | null | undefined => {
  if (!state?.isTravelling || isConfirmed) return state;
  if (!(Date.parse(state.activeUntil ?? '') + GRACE < now)) return state;
  const { isTravelAllowed, linkedPivexCardNumber } = state;
  return { isTravelling: false, isTravelAllowed, linkedPivexCardNumber };
};
