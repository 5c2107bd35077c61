import { useContext } from 'react';
import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Line, LinePassage, LineTimetableRow, Stop } from '@/backend/graphqlOperations';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { fixedLetters } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { Badge } from '@/signs/Badge';
import type { RideAtStop } from '@/signs/useOpenRide';
import { t } from '@/utils/translate';
import { getPearlCordColorFromColors } from '../pearlCordColor';
import { getRowLabel, isGreyedOut, isPassage } from './passages';
import { Pinned } from './Pinned';
import { TimelineBody, TimelineHeader } from './Timeline';
import { TimetableCell } from './TimetableCell';
import { memoised } from '@/shared/memoised';

interface Props {
  row: LineTimetableRow;
  line: Line;
  first: boolean;
  last: boolean;
  onPressStop: (stop: Pick<Stop, 'id'>) => void;
  onPressRide: (ride: RideAtStop) => void;
}

/** The block with the vertical line extends far to the left, and ends at the middle of the markers. */
const cordLeft = -195;
const CORD_RIGHT = 31;

/** The double tap of screen readers. */
const activation = [{ name: 'activate' }];

const styles = StyleSheet.create({
  stop: { flexDirection: 'row', alignSelf: 'flex-start' },
  name: { minHeight: 50, justifyContent: 'center', alignItems: 'flex-start', gap: 4, paddingVertical: 6 },
  departures: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50 * Dimensions.get('window').fontScale,
    paddingRight: 24,
    zIndex: 0,
    ...fixedLetters,
  },
  // Behind the cells, visible between them.
  stroke: { position: 'absolute', zIndex: -1, left: CORD_RIGHT, right: 24, height: 2 },
  cord: { zIndex: 1, marginRight: -2 },
});

/** A stop, with its departures below the name. */
export const TimetableRow = memoised(({ row, line, first, last, onPressStop, onPressRide }: Props) => {
  const { width } = useWindowDimensions();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const { stopId, stopName, isServed, badge } = row;
  const columns = row.columns ?? [];
  const entry = columns.findIndex((cell, index) => isPassage(cell) && !isGreyedOut(row, index));
  const textWidth = { maxWidth: width - 60 };

  const openRide = ({ rideId, planned }: LinePassage) =>
    onPressRide({ rideId, lineId: line.id, stopId, planned });
  const openFirstRide = () => {
    const passage = columns.find(isPassage);
    if (passage) openRide(passage);
  };

  return (
    <View>
      <Pinned style={styles.stop}>
        <TimelineHeader colors={line.colors} disruption={!isServed} first={first} />
        <View style={styles.name}>
          <SafeTouchable
            accessibilityRole="button"
            accessibilityLabel={t('acc_line_stop_label', { stop_name: stopName ?? '' })}
            accessibilityHint={t('acc_line_stop_hint')}
            hitSlop={12}
            onPress={() => onPressStop({ id: stopId })}
          >
            <Text large light style={textWidth}>
              {stopName}
            </Text>
          </SafeTouchable>
          {badge && <Badge badge={badge} style={textWidth} />}
        </View>
      </Pinned>
      <View
        role="group"
        accessible
        accessibilityLabel={screenReaderEnabled ? getRowLabel(row) : ''}
        accessibilityActions={activation}
        onAccessibilityAction={openFirstRide}
        style={styles.departures}
      >
        <View style={[styles.stroke, { backgroundColor: getPearlCordColorFromColors(line.colors) }]} />
        <Pinned left={cordLeft} style={styles.cord}>
          <TimelineBody colors={line.colors} last={last} />
        </Pinned>
        {columns.map((cell, index) => (
          <TimetableCell
            key={index}
            cell={cell}
            isGone={isGreyedOut(row, index)}
            isEntry={index === entry}
            openRide={openRide}
          />
        ))}
      </View>
    </View>
  );
});
