import type { Location, SuggestionType } from '@/backend/graphqlOperations';
import type { RouteplannerLocationItemData } from '@/route/types';
import { randomUUID } from '@/utils/uuid';

interface Filled {
  /** The favorite as it was, when there is one. */
  edited?: Location;
  place: RouteplannerLocationItemData;
  /** Absent while nothing was typed: then the name of before stays. */
  name?: string;
  icon?: SuggestionType;
}

/** What is sent to keep a place. */
export const locationVariables = ({ edited, place: { title, location }, name, icon }: Filled) => {
  // Latitude -1 would mean "wherever the traveller is".
  if (!location) throw new Error('A place without a position cannot be kept');
  return {
    id: edited?.id ?? randomUUID(),
    name: title,
    alias: name,
    category: edited?.category ?? 'other',
    type: icon,
    coordinate: { lt: location.latitude, ln: location.longitude },
  };
};
