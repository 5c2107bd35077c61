import { View } from 'react-native';
import type { RouteLineBox, TransportOperator } from '@/backend/graphqlOperations';
import { asOneElement } from '@/shared/accessibilityProps';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import type { Icon } from '@/shared/icons';
import { Disruption } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import type { ClosestStop } from '../guidance/closestStop';
import { TimelineContainer, TimelineLine } from '../timeline/Timeline';
import { IntermediateStops } from './IntermediateStops';
import { OperatorPlate } from './OperatorPlate';
import { RouteplannerLineBox } from './RouteplannerLineBox';
import { StepCard, TransportLabel, useStepStyles } from './StepCard';
import { StopRow } from './StopRow';
import { isClosest, type GenericStepStop, type StopKind } from './stops';

interface Props {
  departure: GenericStepStop;
  arrival: GenericStepStop;
  /** In the order of the ride. */
  intermediates: GenericStepStop[];
  stopDescription: StopKind;
  destination?: string | null;
  lineBox?: RouteLineBox | null;
  transportOptions: { icon: Icon; label: string; operator?: TransportOperator | null };
  timelineOptions: { color: string; labelBackgroundColor?: string | null };
  labels: { headerAccessibilityLabel: string };
  closestStop?: ClosestStop;
  /** The traveller will be told to get off. */
  isNotificationActive: boolean;
  onStepPressed?: (stop: GenericStepStop) => void;
  showDetourBanner?: boolean;
}

const useStyles = createStyleSheetHook('genericroutestep', ({ routeplanner }) => ({
  warning: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginRight: 12,
    marginBottom: 12,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 4,
    backgroundColor: routeplanner.routestep.cancelledWarning.background,
  },
}));

/** A ride by public transport: the line, the departure stop, the intermediate stops and the arrival stop. */
export const GenericRouteStep = ({
  departure,
  arrival,
  intermediates,
  stopDescription: kind,
  destination,
  lineBox,
  transportOptions,
  timelineOptions,
  labels,
  closestStop,
  isNotificationActive,
  onStepPressed,
  showDetourBanner = false,
}: Props) => {
  const styles = useStyles();
  const shared = useStepStyles();
  const { color, labelBackgroundColor } = timelineOptions;
  const row = { kind, timelineColor: color, onPress: onStepPressed };

  return (
    <StepCard>
      <View {...asOneElement(labels.headerAccessibilityLabel)} style={shared.row}>
        <TimelineContainer>
          <TimelineLine roundTop lineColor={color} />
        </TimelineContainer>
        <View style={shared.header}>
          <RouteplannerLineBox lineBox={lineBox} />
          <Text style={shared.words}>{destination}</Text>
          <OperatorPlate operator={transportOptions.operator} height={20} />
        </View>
      </View>
      {showDetourBanner && (
        <View aria-hidden style={shared.row}>
          <TimelineContainer>
            <TimelineLine lineColor={color} />
          </TimelineContainer>
          <View style={styles.warning}>
            <Disruption style={shared.picture} />
            <Text small color="routeplanner.routestep.cancelledWarning.text" style={shared.words}>
              {t('routestep_disrupted')}
            </Text>
          </View>
        </View>
      )}
      <TransportLabel
        icon={transportOptions.icon}
        label={transportOptions.label}
        timelineColor={color}
        backgroundColor={labelBackgroundColor}
      />
      <StopRow
        {...row}
        stop={departure}
        position="start"
        isClosest={isClosest(closestStop, kind, 'departure')}
      />
      {intermediates.length > 0 && (
        <IntermediateStops {...row} stops={intermediates} closestStop={closestStop} />
      )}
      <StopRow
        {...row}
        stop={arrival}
        position="end"
        isClosest={isClosest(closestStop, kind, 'arrival')}
        showBell={isNotificationActive}
      />
    </StepCard>
  );
};
