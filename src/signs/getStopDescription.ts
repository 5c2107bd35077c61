import type { Stop } from '@/backend/graphqlOperations';
import type { LanguageCode } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';

/** The destinations from a stop, in one line. */
export const getStopDescription = (stop: Stop | null | undefined, language: LanguageCode) => {
  const places = [
    ...(stop?.lineDestinations ?? []),
    ...(stop?.flexDestinations ?? []).map(destination => destination[language]),
  ].filter(isPresent);
  return (places.length ? places : (stop?.destinations ?? [])).join(', ');
};

/** The stop's number, and the destinations if they are known. */
export const getNumberAndDescription = (
  stopId: string,
  stop: Stop | null | undefined,
  language: LanguageCode,
) => [stopId, getStopDescription(stop, language)].filter(Boolean).join(' - ');
