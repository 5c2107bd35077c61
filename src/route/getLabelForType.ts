import type { SuggestionType } from '@/backend/graphqlOperations';
import { t, type TextKey } from '@/utils/translate';

const labels: Partial<Record<string, TextKey>> = {
  HALTE: 'favorite_location_icon_stop',
  HOME: 'favorite_location_icon_home',
  RAVELOSTORE: 'favorite_location_icon_ravelostore',
  SCHOOL: 'favorite_location_icon_school',
  STATION: 'favorite_location_icon_station',
  WERK: 'favorite_location_icon_work',
};

/** The name of a type of place. */
export const getLabelForType = (type?: SuggestionType | null) =>
  t(labels[type ?? ''] ?? 'favorite_location_icon_address');
