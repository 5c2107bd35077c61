import type { RouteResultStep } from '@/backend/graphqlOperations';

type Kind = RouteResultStep['__typename'];

const rides: Kind[] = [
  'BusStep',
  'TrainStep',
  'TramStep',
  'MetroStep',
  'SharedBicycleStep',
  'SharedScooterStep',
];
/** After a metro comes the exit of its station, which keeps the distance by itself. */
const endClosely: Kind[] = rides.filter(kind => kind !== 'MetroStep');

/** A ride needs air above it when nothing on foot leads to it: at the start, and behind another ride. */
export const needsSpacerBefore = (steps: RouteResultStep[], index: number) =>
  rides.includes(steps[index]?.__typename) &&
  (index === 0 || endClosely.includes(steps[index - 1]?.__typename));

export const needsSpacerAtEnd = (steps: RouteResultStep[]) => endClosely.includes(steps.at(-1)?.__typename);
