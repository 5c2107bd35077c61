import type { Theme } from '@/shared/theme';
import type { ChangeEvent } from '../changes/kinds';

export type AnnouncementColor = 'grey' | 'red' | 'blue' | 'green' | 'orange';

const tones = {
  grey: 'neutral',
  red: 'error',
  blue: 'change',
  green: 'success',
  orange: 'warning',
} as const;

export const stripeColor = ({ card }: Theme, color: AnnouncementColor) => card[`${tones[color]}Border`];
export const badgeColor = ({ statusBadge }: Theme, color: AnnouncementColor) => statusBadge[tones[color]];

const colors = { Change: 'blue', New: 'green', Remove: 'red' } as const;

/** Green for new, blue for changed, red for removed. */
export const getColor = ({ __typename: name = 'ChangeStopEvent' }: ChangeEvent): AnnouncementColor =>
  colors[name.replace(/(Stop|Line)Event$/, '') as keyof typeof colors];
