import type {
  OwnBicycleStep,
  RouteResultStep,
  SharedBicycleStep,
  SharedScooterStep,
  WalkingStep,
} from '@/backend/graphqlOperations';

type BikingOrScootingStep = SharedBicycleStep | OwnBicycleStep | SharedScooterStep;

interface Options {
  includeWalking?: boolean;
  includeBiking?: boolean;
}

const isWalk = (step: RouteResultStep): step is WalkingStep => step.__typename === 'WalkingStep';
const isBikeOrScooter = (step: RouteResultStep): step is BikingOrScootingStep =>
  ['SharedBicycleStep', 'OwnBicycleStep', 'SharedScooterStep'].includes(step.__typename ?? '');

const minutesOf = (steps: { minutes?: number | null }[]) =>
  steps.reduce((sum, { minutes }) => sum + (minutes ?? 0), 0);

/** The steps that get an icon, and the total minutes of walking and cycling. */
export const calculateExtraInfo = (
  steps: RouteResultStep[],
  { includeWalking = false, includeBiking = false }: Options,
) => {
  const isVisible = ({ __typename }: RouteResultStep) => {
    if (__typename === 'WaitingStep' || __typename === 'AccessPointStep') return false;
    if (__typename === 'WalkingStep') return includeWalking;
    return __typename !== 'OwnBicycleStep' || includeBiking;
  };
  const walkingSteps = steps.filter(isWalk);
  const bikingAndScootingSteps = steps.filter(isBikeOrScooter);
  const totalWalkMinutes = minutesOf(walkingSteps);
  const totalBikeMinutes = minutesOf(bikingAndScootingSteps);
  return {
    visibleSteps: steps.filter(isVisible),
    walkingSteps,
    bikingAndScootingSteps,
    totalWalkMinutes,
    totalBikeMinutes,
    totalWalkBikeMinutes: totalWalkMinutes + totalBikeMinutes,
  };
};

/** Negative for a route without any ride. */
export const countTransfers = (steps: RouteResultStep[]) =>
  calculateExtraInfo(steps, {}).visibleSteps.length - 1;
