import { View } from 'react-native';
import type {
  SharedBicycleStep as SharedBicycleRecord,
  SharedScooterStep as SharedScooterRecord,
} from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { ArrowRight, Bicycle } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { t, type TextKey } from '@/utils/translate';
import { clockTime } from '@/signs/departures';
import { getAccessibleSharedTransport } from '../words/spokenLabels';
import { getDistanceText, getDurationText } from '../words/stepTexts';
import { TimelineContainer, TimelineLine } from '../timeline/Timeline';
import { TimelineCircle } from '../timeline/TimelineCircle';
import { OperatorPlate } from './OperatorPlate';
import { Spoken } from './Spoken';
import { StepCard, TransportLabel, useStepStyles } from './StepCard';
import { useTravelTint } from '../icons/travelIcons';
import { useStepColor } from './useStepColor';

type SharedVehicle = SharedBicycleRecord | SharedScooterRecord;

interface Props<Step> {
  step: Step;
  /** Opens the step on a map. Only called for steps with a path. */
  onPress: (step: Step) => void;
}

interface End {
  unknownPlace: TextKey;
  description: TextKey;
}

interface Words {
  label: TextKey;
  pickUp: End;
  ride: 'distance_and_time_bicycle' | 'distance_and_time_step';
  dropOff: End;
}

const useStyles = createStyleSheetHook('sharedvehiclestep', () => ({
  lead: { height: 12 },
  ride: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingRight: 12 },
  name: { flex: 1, gap: 2 },
  last: { marginBottom: 16 },
}));

interface PlaceProps {
  color: string;
  name?: string | null;
  end: End;
  timestamp?: string | null;
  isLast?: boolean;
}

const Place = ({ color, name, end, timestamp, isLast }: PlaceProps) => {
  const styles = useStyles();
  const shared = useStepStyles();
  return (
    <View style={[shared.row, isLast && styles.last]}>
      <TimelineContainer>
        <TimelineLine noFlex lineColor={color} style={styles.lead} />
        <TimelineCircle circleColor={color} />
        <TimelineLine lineColor={color} roundBottom={isLast} />
      </TimelineContainer>
      <View style={shared.place}>
        <View style={styles.name}>
          <Text bold>{name || t(end.unknownPlace)}</Text>
          <Text small light color="font.subtileColor">
            {t(end.description)}
          </Text>
        </View>
        <Text large medium>
          {clockTime(timestamp)}
        </Text>
      </View>
    </View>
  );
};

/** A ride on a shared bicycle or scooter: where it is, the distance and where to leave it. */
const sharedVehicle =
  <Step extends SharedVehicle>(words: Words) =>
  ({ step, onPress }: Props<Step>) => {
    const styles = useStyles();
    const shared = useStepStyles();
    const color = useStepColor(step.timelineColor);
    const hasWay = !!step.polyline;

    return (
      <StepCard>
        <Spoken
          accessibilityLabel={getAccessibleSharedTransport(step)}
          accessibilityHint={t('acc_route_detail_open_in_app_hint')}
          onPress={hasWay ? () => onPress(step) : undefined}
        >
          <View style={shared.row}>
            <TimelineContainer>
              <TimelineLine roundTop lineColor={color} />
            </TimelineContainer>
            <View style={shared.header}>
              <OperatorPlate operator={step.operator} height={24} />
              <Text small style={shared.words}>
                {step.operatorName}
              </Text>
              {hasWay && <ArrowRight large />}
            </View>
          </View>
          <TransportLabel
            icon={Bicycle}
            label={t(words.label)}
            timelineColor={color}
            backgroundColor={step.timelineLabelBackgroundColor}
          />
          <Place
            color={color}
            name={step.departureName}
            end={words.pickUp}
            timestamp={step.departureTimestamp}
          />
          <View style={shared.row}>
            <TimelineContainer>
              <TimelineLine lineColor={color} />
            </TimelineContainer>
            <View style={styles.ride}>
              <Bicycle tintColor={useTravelTint()} style={shared.picture} />
              <Text light style={shared.words}>
                {t(words.ride, {
                  distance: getDistanceText(step.distance ?? 0),
                  time: getDurationText(step.minutes ?? 0),
                })}
              </Text>
            </View>
          </View>
          <Place
            isLast
            color={color}
            name={step.arrivalName}
            end={words.dropOff}
            timestamp={step.arrivalTimestamp}
          />
        </Spoken>
      </StepCard>
    );
  };

export const SharedBicycleStep = sharedVehicle<SharedBicycleRecord>({
  label: 'shared_bicycle',
  pickUp: { unknownPlace: 'bicycle_unknown_start_location', description: 'bicycle_start_description' },
  ride: 'distance_and_time_bicycle',
  dropOff: { unknownPlace: 'bicycle_unknown_end_location', description: 'bicycle_end_description' },
});

export const SharedScooterStep = sharedVehicle<SharedScooterRecord>({
  label: 'shared_step',
  pickUp: { unknownPlace: 'step_unknown_start_location', description: 'step_start_description' },
  ride: 'distance_and_time_step',
  dropOff: { unknownPlace: 'step_unknown_end_location', description: 'step_end_description' },
});
