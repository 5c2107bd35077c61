import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { DepartureAsMinutes } from './DepartureAsMinutes';
import { DepartureAsTimestamp } from './DepartureAsTimestamp';
import type { DepartureProps } from './DepartureRow';

/** A row of the departure board, written the way the traveller prefers; minutes until they have said so. */
export const Departure = (props: DepartureProps) => {
  const showsMinutes = useAppSelector(preferencesSelectors.showDeparturesInMinutes);
  return showsMinutes === false ? <DepartureAsTimestamp {...props} /> : <DepartureAsMinutes {...props} />;
};
