import type { RouteResultStep } from '@/backend/graphqlOperations';
import { memoised } from '@/shared/memoised';
import type { ClosestStop } from '../guidance/closestStop';
import { AccessPointStep, OwnBicycleStep, WaitingStep, WalkingStep } from './betweenRides';
import { BusStep, MetroStep, TrainStep, TramStep } from './rides';
import { SharedBicycleStep, SharedScooterStep } from './sharedVehicles';
import type { GenericStepStop } from './stops';

export interface StepPresses {
  /** Opens the map of a step on foot or by bicycle. */
  onStepPress: (step: RouteResultStep) => void;
  onStopPress: (stop: GenericStepStop) => void;
}

interface Props extends StepPresses {
  step: RouteResultStep;
  /** The traveller is following this route. */
  isActive: boolean;
  /** Only set if it belongs to this step. */
  closestStop?: ClosestStop;
}

/** A step of any type. */
export const StepRow = memoised(({ step, isActive, closestStop, onStepPress, onStopPress }: Props) => {
  const ride = { isActive, closestStop };
  switch (step.__typename) {
    case 'WaitingStep':
      return <WaitingStep step={step} />;
    case 'WalkingStep':
      return <WalkingStep step={step} onPress={onStepPress} />;
    case 'AccessPointStep':
      return <AccessPointStep step={step} />;
    case 'OwnBicycleStep':
      return <OwnBicycleStep step={step} onPress={onStepPress} />;
    case 'BusStep':
      return <BusStep {...ride} step={step} onStopPress={onStopPress} />;
    case 'TramStep':
      return <TramStep {...ride} step={step} onStopPress={onStopPress} />;
    case 'TrainStep':
      return <TrainStep {...ride} step={step} />;
    case 'MetroStep':
      return <MetroStep {...ride} step={step} />;
    case 'SharedBicycleStep':
      return <SharedBicycleStep step={step} onPress={onStepPress} />;
    case 'SharedScooterStep':
      return <SharedScooterStep step={step} onPress={onStepPress} />;
    default:
      return null;
  }
});
