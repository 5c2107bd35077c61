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
/** Without the metro, since the exit of its station already keeps a distance. */
const endClosely: Kind[] = rides.filter(kind => kind !== 'MetroStep');

/** A ride needs space above it at the start of the route and after another ride. */
export const needsSpacerBefore = (steps: RouteResultStep[], index: number) =>
  rides.includes(steps[index]?.__typename) &&
  (index === 0 || endClosely.includes(steps[index - 1]?.__typename));

export const needsSpacerAtEnd = (steps: RouteResultStep[]) => endClosely.includes(steps.at(-1)?.__typename);
