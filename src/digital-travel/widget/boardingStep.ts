import type { PivexCarrier, TravelState } from '@/backend/graphqlOperations';

interface Answer<Data> {
  data?: Data | null;
  loading: boolean;
  error?: Error;
}

interface Traveller {
  /** Undefined until the profile is loaded. */
  isEmailVerified?: boolean;
  cards: Answer<Pick<PivexCarrier, 'digitalTravelEnabled'>[]>;
  travelState: Answer<Pick<TravelState, 'linkedPivexCardNumber'>>;
}

type BoardingStep = 'verify' | 'loading' | 'link' | 'error' | 'checkIn' | 'activate';

/** The first step that is missing for digital boarding. */
export const boardingStep = ({ isEmailVerified, cards, travelState }: Traveller): BoardingStep => {
  if (isEmailVerified === false) return 'verify';
  if ([cards, travelState].some(({ loading, data }) => loading && !data)) return 'loading';
  if (cards.data?.length === 0) return 'link';
  // Without an answer it is unknown whether the traveller has activated a card, so no step must be suggested.
  if (!cards.data || (travelState.error && !travelState.data)) return 'error';
  const isActive = cards.data.some(({ digitalTravelEnabled }) => digitalTravelEnabled);
  return isActive && travelState.data?.linkedPivexCardNumber ? 'checkIn' : 'activate';
};
