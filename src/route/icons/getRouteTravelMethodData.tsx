import type { ReactElement } from 'react';
import type {
  BusStep,
  MetroStep,
  RouteResultStep,
  SharedBicycleStep,
  SharedScooterStep,
  TrainStep,
  TramStep,
} from '@/backend/graphqlOperations';
import type { Icon } from '@/shared/icons';
import { getProviderLogoForOperator } from '../logos/getProviderLogoForOperator';
import { getRouteStepIconWidth, RouteStepIcon, type RouteStepIconProps } from './RouteStepIcon';
import { BICYCLE_WIDTH, BikeStepIcon, More, MORE_WIDTH, WALKING_WIDTH, WalkStepIcon } from './MinuteIcons';
import { Bicycle, Bus, Scooter, Subway, Train, Tram } from './travelIcons';

export interface RouteTravelMethodData {
  element: ReactElement;
  /** In points, at the normal font size. */
  width: number;
}

const vehicles = { BusStep: Bus, TramStep: Tram, MetroStep: Subway, TrainStep: Train };

const modeOf = (
  { __typename, operator }: BusStep | TramStep | MetroStep | TrainStep,
  isCombined: boolean,
) => {
  if (operator === 'RAVELO' && __typename !== 'TrainStep') return 'LINE_ONLY';
  return isCombined ? 'COMBINED' : 'PROVIDER_ONLY';
};

const ride = (
  step: BusStep | TramStep | MetroStep | TrainStep,
  icon: Icon,
  isCombined: boolean,
): RouteStepIconProps => {
  const { lineBox, operator, routeStepBackgroundColor } = step;
  const mode = modeOf(step, isCombined);
  return {
    mode,
    icon,
    backgroundColor: lineBox?.backgroundColor ?? undefined,
    softBackgroundColor: routeStepBackgroundColor ?? undefined,
    borderColor: lineBox?.borderColor ?? undefined,
    textColor: lineBox?.textColor ?? undefined,
    lineLabel: mode === 'PROVIDER_ONLY' ? undefined : (lineBox?.line ?? undefined),
    providerLogo: mode === 'LINE_ONLY' ? undefined : getProviderLogoForOperator(operator),
  };
};

const shared = (
  { operator, routeStepBackgroundColor, timelineColor }: SharedBicycleStep | SharedScooterStep,
  icon: Icon,
): RouteStepIconProps => {
  const color = routeStepBackgroundColor ?? undefined;
  return {
    mode: 'PROVIDER_ONLY',
    icon,
    backgroundColor: color,
    softBackgroundColor: color,
    textColor: color,
    borderColor: timelineColor ?? undefined,
    providerLogo: getProviderLogoForOperator(operator),
  };
};

const drawn = (props: RouteStepIconProps, key: string): RouteTravelMethodData => ({
  element: <RouteStepIcon key={key} props={props} />,
  width: getRouteStepIconWidth(props, 1),
});

/** The icon of a step. `isCombined` adds the line number of another operator beside its logo. */
export const getRouteTravelMethodData = (
  step: RouteResultStep,
  isCombined: boolean,
  key: string,
): RouteTravelMethodData => {
  switch (step.__typename) {
    case 'BusStep':
    case 'TramStep':
    case 'MetroStep':
    case 'TrainStep':
      return drawn(ride(step, vehicles[step.__typename], isCombined), key);
    case 'SharedBicycleStep':
      return drawn(shared(step, Bicycle), key);
    case 'SharedScooterStep':
      return drawn(shared(step, Scooter), key);
    case 'WalkingStep':
      return { element: <WalkStepIcon key={key} minutes={step.minutes} />, width: WALKING_WIDTH };
    case 'OwnBicycleStep':
      return {
        element: <BikeStepIcon key={key} minutes={step.minutes} showTravelTypeIcon />,
        width: BICYCLE_WIDTH,
      };
    default:
      return { element: <More key={key} />, width: MORE_WIDTH };
  }
};
