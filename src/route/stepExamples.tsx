import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Example } from '@/shared/Gallery';
import { sampleRoute, sampleRouteInput } from './gallery/sampleRoute';
import { Spacer } from './steps/betweenRides';
import { StepRow } from './steps/StepRow';
import { StartEndStep } from './panel/StartEndStep';

const Ground = ({ children }: { children: ReactElement | ReactElement[] }) => (
  <View style={{ width: '100%', backgroundColor: useTheme().route.panel.background }}>{children}</View>
);

const kinds = Object.fromEntries(
  sampleRoute.steps.map(step => [
    step.__typename,
    <Ground key={step.__typename}>
      <StepRow step={step} isActive={false} onStepPress={() => {}} onStopPress={() => {}} />
    </Ground>,
  ]),
);

const bus = sampleRoute.steps[1]!;
const { arrival } = sampleRouteInput;

export const stepExamples: Example[] = [
  { name: 'Steps of a journey', states: kinds },
  {
    name: 'A journey that is followed',
    states: {
      'the traveller waits at the stop': (
        <Ground>
          <StartEndStep
            active
            routeIsActive
            isCurrentLocation
            isFavorite={false}
            type="start"
            title="Current location"
            timestamp={sampleRoute.departureTimestamp}
          />
          <Spacer />
          <StepRow
            isActive
            step={bus}
            closestStop={{ index: 1, type: 'departureStop', distance: 20 }}
            onStepPress={() => {}}
            onStopPress={() => {}}
          />
        </Ground>
      ),
      'nearly there': (
        <Ground>
          <StepRow
            isActive
            step={bus}
            closestStop={{ index: 1, type: 'arrivalStop', distance: 20 }}
            onStepPress={() => {}}
            onStopPress={() => {}}
          />
          <Spacer />
          <StartEndStep
            active={false}
            routeIsActive={false}
            isCurrentLocation={false}
            isFavorite
            type="end"
            title={arrival.name}
            suggestionType={arrival.type}
            timestamp={sampleRoute.arrivalTimestamp}
          />
        </Ground>
      ),
    },
  },
];
