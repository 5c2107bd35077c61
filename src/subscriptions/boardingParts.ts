import type { ComponentType } from 'react';
import type { TravelState } from '@/backend/graphqlOperations';

interface WithTravelState {
  travelState: { data?: { travelState?: TravelState | null } };
}

/** What digital boarding shows among the cards. Its room builds on this one, so whoever knows both hands it in. */
export interface BoardingParts {
  /** Invites to choose a card. */
  Invitation: ComponentType<WithTravelState>;
  CheckIn: ComponentType<WithTravelState>;
  Tips: ComponentType<WithTravelState>;
  /** Says that a card was chosen; it confirms by itself after a while. */
  Success: ComponentType<{ isVisible: boolean; onConfirm: () => void }>;
}
