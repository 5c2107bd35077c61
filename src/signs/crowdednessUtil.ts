import type { Occupancy } from '@/backend/graphqlOperations';
import { isPresent } from '@/utils/typeGuards';
import { t } from '@/utils/translate';

export const CROWDEDNESS_ICON_LOW_RATIOS = { width: 22, height: 22 };
export const CROWDEDNESS_ICON_MODERATE_RATIOS = { width: 27, height: 22 };
export const CROWDEDNESS_ICON_BUSY_RATIOS = { width: 30, height: 22 };
export const CROWDEDNESS_ICON_MAX_RATIOS = { width: 36, height: 22 };

/** From the lowest to the highest. A score on the border belongs to the higher level. */
const levels = [
  {
    below: 0.25,
    level: 'many-available',
    ratios: CROWDEDNESS_ICON_LOW_RATIOS,
    spoken: 'acc_formatted_stop_departure_occupancy_low',
  },
  {
    below: 0.5,
    level: 'some-available',
    ratios: CROWDEDNESS_ICON_MODERATE_RATIOS,
    spoken: 'acc_formatted_stop_departure_occupancy_moderate',
  },
  {
    below: 0.75,
    level: 'only-standing',
    ratios: CROWDEDNESS_ICON_BUSY_RATIOS,
    spoken: 'acc_formatted_stop_departure_occupancy_busy',
  },
  {
    below: Infinity,
    level: 'full',
    ratios: CROWDEDNESS_ICON_MAX_RATIOS,
    spoken: 'acc_formatted_stop_departure_occupancy_full',
  },
] as const;

export type OccupancyLevel = (typeof levels)[number]['level'];

const levelOf = (score: number) => levels.find(({ below }) => score < below) ?? levels[3];

export const getOccupancyFromScore = (score = 0): OccupancyLevel => levelOf(score).level;

export const getIconSizeRatios = (score = 0) => levelOf(score).ratios;

/** The last part of a departure's label, such as "with standing room only". */
export const getAccessibleCrowdedness = (occupancy?: Occupancy | null) =>
  isPresent(occupancy?.score) ? t(levelOf(occupancy.score).spoken) : '';
