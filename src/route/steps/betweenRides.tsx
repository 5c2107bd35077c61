import { View } from 'react-native';
import type {
  AccessPointStep as AccessPointRecord,
  OwnBicycleStep as OwnBicycleRecord,
  WaitingStep as WaitingRecord,
  WalkingStep as WalkingRecord,
} from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Bicycle } from '@/shared/icons';
import { AccessIcon, Clock, Walk } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { clockTime } from '@/signs/departures';
import { getAccessibleDuration, getAccessibleWalkOrBike } from '../words/spokenLabels';
import { getDistanceText, getDurationText } from '../words/stepTexts';
import { HORIZONTAL_STEP_MARGIN, TimelineContainer } from '../timeline/Timeline';
import { TimelineDots } from '../timeline/TimelineDots';
import { DottedRow } from './DottedRow';
import { StepCard } from './StepCard';

interface OnTheWay<Step> {
  step: Step;
  /** Opens the step on a map. Only called for steps with a path. */
  onPress: (step: Step) => void;
}

const Subdued = ({ children }: { children: string }) => (
  <Text light color="font.subtileColor" maxFontSizeMultiplier={1.75}>
    {children}
  </Text>
);

export const WalkingStep = ({ step, onPress }: OnTheWay<WalkingRecord>) => {
  const distance = getDistanceText(step.distance ?? 0);
  const minutes = step.minutes ?? 0;
  return (
    <DottedRow
      icon={Walk}
      accessibilityLabel={getAccessibleWalkOrBike('WALKING', distance, getAccessibleDuration(minutes))}
      accessibilityHint={t('acc_route_detail_open_in_app_hint')}
      onPress={step.polyline ? () => onPress(step) : undefined}
    >
      {t('distance_walking', { distance })}
      <Subdued>{` ${getDurationText(minutes)}`}</Subdued>
    </DottedRow>
  );
};

export const OwnBicycleStep = ({ step, onPress }: OnTheWay<OwnBicycleRecord>) => {
  const distance = getDistanceText(step.distance ?? 0);
  const duration = getDurationText(step.minutes ?? 0);
  return (
    <DottedRow
      icon={Bicycle}
      accessibilityLabel={getAccessibleWalkOrBike('OWN_BICYCLE', distance, duration)}
      accessibilityHint={t('acc_route_detail_open_in_app_hint')}
      onPress={step.polyline ? () => onPress(step) : undefined}
    >
      {t('distance_biking', { distance })}
      <Subdued>{` (${duration})`}</Subdued>
    </DottedRow>
  );
};

export const WaitingStep = ({ step }: { step: WaitingRecord }) => {
  const duration = getDurationText(step.minutes ?? 0);
  return (
    <DottedRow icon={Clock} accessibilityLabel={`${t('acc_route_detail_wait')} ${duration}`}>
      {t('waiting', { duration })}
    </DottedRow>
  );
};

const useStyles = createStyleSheetHook('accesspointstep', ({ route }) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  words: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  title: { flex: 1 },
  spacer: {
    flexDirection: 'row',
    height: 17,
    paddingHorizontal: HORIZONTAL_STEP_MARGIN,
    backgroundColor: route.panel.background,
  },
  dots: { flex: 1 },
}));

/** The entrance or exit of a station. */
export const AccessPointStep = ({ step }: { step: AccessPointRecord }) => {
  const styles = useStyles();
  return (
    <StepCard apart>
      <View style={styles.card}>
        <AccessIcon XL />
        <View style={styles.words}>
          <View style={styles.line}>
            <Text bold style={styles.title}>
              {t('routestep_access_point_title')}
            </Text>
            <Text large medium>
              {clockTime(step.arrivalTimestamp)}
            </Text>
          </View>
          {step.arrivalName && (
            <Text small light>
              {t('routestep_access_point_go_to', { accessPoint: step.arrivalName })}
            </Text>
          )}
        </View>
      </View>
    </StepCard>
  );
};

/** Connects the timelines of two consecutive rides. */
export const Spacer = () => {
  const styles = useStyles();
  return (
    <View style={styles.spacer}>
      <TimelineContainer>
        <TimelineDots style={styles.dots} />
      </TimelineContainer>
    </View>
  );
};
