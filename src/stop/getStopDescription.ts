import type { Stop } from '@/backend/graphqlOperations';
import { isPresent } from '@/utils/typeGuards';

type Language = 'nl' | 'fr' | 'en';

/** Where one can go from a stop, in one line. */
export const getStopDescription = (stop: Stop | null | undefined, language: Language) => {
  const places = [
    ...(stop?.lineDestinations ?? []),
    ...(stop?.flexDestinations ?? []).map(destination => destination[language]),
  ].filter(isPresent);
  return (places.length ? places : (stop?.destinations ?? [])).join(', ');
};
