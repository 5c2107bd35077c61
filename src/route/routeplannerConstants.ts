import type { Transport } from '@/backend/graphqlOperations';
import type { TextKey } from '@/utils/translate';
import type { WalkingSpeed } from './types';

export const ALL_DEFAULT_TRANSPORTS: Transport[] = ['BUS', 'TRAIN', 'TRAM', 'METRO'];
export const ALL_TAILORED_TRANSPORTS: Transport[] = ['BIKE', 'SHARED_BIKE_SCOOTER'];
/** In the order in which they are listed. */
export const ALL_POSSIBLE_ROUTE_TRANSPORTS: Transport[] = [
  ...ALL_DEFAULT_TRANSPORTS,
  ...ALL_TAILORED_TRANSPORTS,
];

export const WALKING_SPEEDS: WalkingSpeed[] = ['slow', 'normal', 'fast'];
export const WALKING_SPEED_KEYS: Record<WalkingSpeed, TextKey> = {
  slow: 'routeplanner_walking_slow',
  normal: 'routeplanner_walking_medium',
  fast: 'routeplanner_walking_fast',
};

export const TRANSFER_STEPS = ['0', '1', '2', '3', '4', '5+'];

/** In metres. */
export const WALK_DISTANCE_STEPS_V2 = ['100', '250', '500', '750', '1000', '1500', '2000', '+2500'];
