import { View, StyleSheet } from 'react-native';
import type { RouteResultStep } from '@/backend/graphqlOperations';
import { ArrowRight } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { getRouteTravelMethodData } from '../icons/getRouteTravelMethodData';
import { More } from '../icons/MinuteIcons';
import { calculateExtraInfo } from './extraInfo';
import { ARROW_WIDTH, fitSteps } from './fitSteps';
import { BikeMinutes, WalkMinutes } from './DurationLabels';
import { Bicycle, Transfers, useTravelTint, Walk } from '../icons/travelIcons';

interface Props {
  steps: RouteResultStep[];
  /** In points; steps that don't fit are replaced by "more". */
  maxWidth?: number;
  /** Adds the number of transfers and the minutes of walking and cycling. */
  withExtraInfo?: boolean;
  /** Shows another operator's line number beside its logo. */
  allowCombined?: boolean;
  includeWalking?: boolean;
  includeBiking?: boolean;
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  // The margin separates the lines if the row wraps.
  line: { height: 22, marginBottom: 8, flexDirection: 'row', alignItems: 'center' },
  arrow: { width: ARROW_WIDTH, height: ARROW_WIDTH },
  spacer: { flex: 1 },
  picture: { width: 20, height: 20 },
  transfers: { width: 10, textAlign: 'right' },
  plus: { width: 10, textAlign: 'center' },
  minutes: { marginLeft: 4 },
});

export const Arrow = () => (
  <View style={styles.line}>
    <ArrowRight tintColor={useTravelTint()} style={styles.arrow} />
  </View>
);

// The widths of the additional information.
const TRANSFERS_WIDTH = 30;
const WALK_WIDTH = 32;
const BIKE_WIDTH = 20;
const PLUS_WIDTH = 10;
const MINUTES_WIDTH = 48;

/** The icons of a route's steps. */
export const RouteStepIcons = ({
  steps,
  maxWidth = 100_000,
  withExtraInfo = false,
  allowCombined = false,
  includeWalking,
  includeBiking,
}: Props) => {
  const tintColor = useTravelTint();
  const info = calculateExtraInfo(steps, { includeWalking, includeBiking });
  const { visibleSteps } = info;
  const hasTransfers = withExtraInfo && visibleSteps.length > 1;
  const hasMinutes = withExtraInfo && visibleSteps.length > 0;
  const hasWalk = info.walkingSteps.length > 0;
  const hasBike = info.bikingAndScootingSteps.length > 0;

  const extraWidth =
    (hasTransfers ? TRANSFERS_WIDTH : 0) +
    (hasMinutes ? WALK_WIDTH + MINUTES_WIDTH : 0) +
    (hasMinutes && hasBike ? BIKE_WIDTH + (hasWalk ? PLUS_WIDTH : 0) : 0);

  const icons = visibleSteps.map((step, index) =>
    getRouteTravelMethodData(step, allowCombined, `${step.type}_${index}`),
  );
  const { count, hasMore } = fitSteps(
    icons.map(({ width }) => width),
    extraWidth,
    maxWidth,
  );

  return (
    <View style={styles.row}>
      {!visibleSteps.length && hasBike && <BikeMinutes minutes={info.totalBikeMinutes} />}
      {!visibleSteps.length && hasWalk && <WalkMinutes minutes={info.totalWalkMinutes} />}
      {icons
        .slice(0, count)
        .flatMap(({ element }, index) =>
          index === icons.length - 1 ? [element] : [element, <Arrow key={`arrow_${index}`} />],
        )}
      {hasMore && <More />}
      {withExtraInfo && <View style={styles.spacer} />}
      {hasTransfers && (
        <View style={styles.line}>
          <Transfers tintColor={tintColor} style={styles.picture} />
          <Text small light maxFontSizeMultiplier={1.75} style={styles.transfers}>
            {visibleSteps.length - 1}
          </Text>
        </View>
      )}
      {hasMinutes && (
        <View style={[styles.line, { paddingLeft: 12 }]}>
          <Walk tintColor={tintColor} style={styles.picture} />
          {hasBike && hasWalk && (
            <Text small allowFontScaling={false} style={styles.plus}>
              +
            </Text>
          )}
          {hasBike && <Bicycle tintColor={tintColor} style={styles.picture} />}
          <Text small light maxFontSizeMultiplier={1.75} style={styles.minutes}>
            {`${info.totalWalkBikeMinutes} ${t('minutes')}`}
          </Text>
        </View>
      )}
    </View>
  );
};
