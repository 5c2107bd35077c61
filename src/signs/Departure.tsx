import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { DepartureAsMinutes } from './DepartureAsMinutes';
import { DepartureAsTimestamp } from './DepartureAsTimestamp';
import type { DepartureProps } from './DepartureRow';

/** A row of the departure board, with minutes or clock times as in the settings. */
export const Departure = (props: DepartureProps) => {
  const showsMinutes = useAppSelector(preferencesSelectors.showDeparturesInMinutes);
  return showsMinutes === false ? <DepartureAsTimestamp {...props} /> : <DepartureAsMinutes {...props} />;
};
