import type { PivexCarrier, TravelState } from '@/backend/graphqlOperations';

interface Answer<Data> {
  data?: Data | null;
  loading: boolean;
  error?: Error;
}

interface Traveller {
  /** Absent until the profile has come. */
  isEmailVerified?: boolean;
  cards: Answer<Pick<PivexCarrier, 'digitalTravelEnabled'>[]>;
  travelState: Answer<Pick<TravelState, 'linkedPivexCardNumber'>>;
}

export type BoardingStep = 'verify' | 'loading' | 'link' | 'error' | 'checkIn' | 'activate';

/** The next step towards boarding digitally; the first that is missing counts. */
export const boardingStep = ({ isEmailVerified, cards, travelState }: Traveller): BoardingStep => {
  if (isEmailVerified === false) return 'verify';
  if ([cards, travelState].some(({ loading, data }) => loading && !data)) return 'loading';
  if (cards.data?.length === 0) return 'link';
  // Nobody who boards every day is told that they never did, only because an answer was lost.
  if (!cards.data || (travelState.error && !travelState.data)) return 'error';
  const isActive = cards.data.some(({ digitalTravelEnabled }) => digitalTravelEnabled);
  return isActive && travelState.data?.linkedPivexCardNumber ? 'checkIn' : 'activate';
};
