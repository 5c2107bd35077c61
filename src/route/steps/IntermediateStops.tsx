import { useState } from 'react';
import { View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { ChevronDown, ChevronUp } from '@/shared/icons';
import { Storing } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import type { ClosestStop } from '../guidance/closestStop';
import { getIntermediateStops, getIntermediateStopsHint } from '../words/spokenLabels';
import { TimelineContainer, TimelineLine } from '../timeline/Timeline';
import { TimelineCircle } from '../timeline/TimelineCircle';
import { Spoken } from './Spoken';
import { useStepStyles } from './StepCard';
import { isClosest, type GenericStepStop, type StopKind } from './stops';

interface Props {
  stops: GenericStepStop[];
  kind: StopKind;
  timelineColor: string;
  closestStop?: ClosestStop;
  onPress?: (stop: GenericStepStop) => void;
}

const useStyles = createStyleSheetHook('intermediatestops', ({ routeplanner }) => ({
  ground: {
    flex: 1,
    marginRight: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: routeplanner.routestep.intermediate.background,
  },
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  apart: { marginBottom: 8 },
  top: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  bottom: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  storing: { width: 16, height: 16 },
}));

const countText = (count: number, kind: StopKind) =>
  `${count} ${t(`intermediate_${kind}${count === 1 ? '' : 's'}` as const)}`;

/** The number of intermediate stops; a press lists them. */
export const IntermediateStops = ({ stops, kind, timelineColor, closestStop, onPress }: Props) => {
  const styles = useStyles();
  const shared = useStepStyles();
  const [isExpanded, setExpanded] = useState(false);
  const isAmongThem = isClosest(closestStop, kind, 'intermediates');
  const Chevron = isExpanded ? ChevronUp : ChevronDown;

  return (
    <>
      <View style={shared.row}>
        <TimelineContainer>
          <TimelineLine lineColor={timelineColor} />
          {!isExpanded && <TimelineCircle circleColor={timelineColor} active={isAmongThem} />}
          <TimelineLine lineColor={timelineColor} />
        </TimelineContainer>
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={getIntermediateStops(stops.length, kind)}
          accessibilityHint={getIntermediateStopsHint(stops.length, kind, isExpanded)}
          accessibilityState={{ expanded: isExpanded }}
          disableTimeInMs={0}
          style={[styles.ground, styles.toggle, styles.top, !isExpanded && [styles.bottom, styles.apart]]}
          onPress={() => setExpanded(!isExpanded)}
        >
          <Text>{countText(stops.length, kind)}</Text>
          <Chevron />
        </SafeTouchable>
      </View>
      {isExpanded &&
        stops.map((stop, index) => {
          const look = [styles.ground, index === stops.length - 1 && [styles.bottom, styles.apart]];
          return (
            <View key={index} style={shared.row}>
              <TimelineContainer>
                <TimelineLine lineColor={timelineColor} />
                {stop.isServed ? (
                  <TimelineCircle
                    circleColor={timelineColor}
                    active={isAmongThem && closestStop?.intermediateIndex === index}
                  />
                ) : (
                  <Storing style={styles.storing} />
                )}
                <TimelineLine lineColor={timelineColor} />
              </TimelineContainer>
              <Spoken
                accessibilityLabel={stop.accessibilityLabel}
                accessibilityHint={stop.accessibilityHint}
                style={look}
                onPress={onPress && (() => onPress(stop))}
              >
                <Text strike={!stop.isServed}>
                  {t(kind)} {stop.label}
                </Text>
              </Spoken>
            </View>
          );
        })}
    </>
  );
};
