import type { ComponentType } from 'react';
import type { TravelState } from '@/backend/graphqlOperations';

interface WithTravelState {
  travelState: { data?: { travelState?: TravelState | null } };
}

/** The components of digital boarding for the list of cards. Passed in, since their room imports this one. */
export interface BoardingParts {
  /** Suggests to choose a card. */
  Invitation: ComponentType<WithTravelState>;
  CheckIn: ComponentType<WithTravelState>;
  Tips: ComponentType<WithTravelState>;
  /** Confirms the choice; calls `onConfirm` automatically after a while. */
  Success: ComponentType<{ isVisible: boolean; onConfirm: () => void }>;
}
