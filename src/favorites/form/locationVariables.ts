import type { SuggestionType } from '@/backend/graphqlOperations';
import type { RouteplannerLocationItemData } from '@/route/types';

interface Filled {
  id: string;
  category?: string | null;
  place: RouteplannerLocationItemData;
  /** Undefined if it wasn't edited: then the old name stays. */
  name?: string;
  icon?: SuggestionType;
}

/** The variables of the mutation that saves a place. */
export const locationVariables = ({ id, category, place: { title, location }, name, icon }: Filled) => {
  // Latitude -1 would mean "current location".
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
