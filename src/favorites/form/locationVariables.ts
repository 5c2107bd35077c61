import type { SuggestionType } from '@/backend/graphqlOperations';
import type { RouteplannerLocationItemData } from '@/route/types';

interface Filled {
  id: string;
  category?: string | null;
  place: RouteplannerLocationItemData;
  /** Absent while nothing was typed: then the name of before stays. */
  name?: string;
  icon?: SuggestionType;
}

/** What is sent to keep a place. */
export const locationVariables = ({ id, category, place: { title, location }, name, icon }: Filled) => {
  // Latitude -1 would mean "wherever the traveller is".
  if (!location) throw new Error('A place without a position cannot be kept');
  return {
    id,
    name: title,
    alias: name,
    category: category ?? 'other',
    type: icon,
    coordinate: { lt: location.latitude, ln: location.longitude },
  };
};
