import type { Ref } from 'react';
import { View } from 'react-native';
import type { LineColors, RidePassage } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { fillsRow } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { useIsPast } from '@/shared/useIsPast';
import { Badge } from '@/signs/Badge';
import { LineBoxRow } from '@/signs/LineBoxRow';
import { getRideAccessibilityLabel } from '@/signs/departureAccessibilityLabels';
import {
  getRealtimeText,
  getTheoreticalDisplayTime,
  isDeparted,
  isRealtime,
  isSkipped,
} from '@/signs/departures';
import { Radar } from '@/signs/Radar';
import { t } from '@/utils/translate';
import { getPearlCordColorFromColors } from '../../pearlCordColor';
import { RideRealtimeText } from '../../RideRealtimeText';
import { AlarmBell } from '../alarm/AlarmBell';
import type { Bell } from '../alarm/alarmAt';
import { Pearl, ROW_PADDING } from './Pearl';
import { memoised } from '@/shared/memoised';

interface Props {
  ref?: Ref<View>;
  departure: RidePassage;
  index: number;
  colors?: LineColors | null;
  first: boolean;
  last: boolean;
  /** The vehicle's next stop, as reported by the vehicle. */
  highlighted: boolean;
  isBeforeCurrentHighlight: boolean;
  /** "Arriving" and "at stop" are only shown at the vehicle's next stop. */
  allowArrivingStatus?: boolean;
  onHeight: (index: number, height: number) => void;
  onPressDeparture: (departure: RidePassage) => void;
  /** Undefined if the traveller isn't in the vehicle. */
  bell?: Bell;
  onAlertPressed: (departure: RidePassage) => void;
}

const useStyles = createStyleSheetHook('ridedeparture', ({ rideScreen, font, followYourRide }) => ({
  row: { flexDirection: 'row', paddingLeft: 21, paddingRight: 16, gap: 14, outlineOffset: -4 },
  highlighted: { backgroundColor: rideScreen.departure.highlighted.background },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 14 },
  texts: { ...fillsRow, paddingVertical: ROW_PADDING, gap: 4 },
  passed: { color: font.subtileColor },
  times: { alignItems: 'flex-end', marginLeft: 'auto', paddingVertical: ROW_PADDING, gap: 4 },
  wait: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  withBell: { flexDirection: 'row' },
  besideBell: { flex: 1, paddingLeft: 4 },
  next: { color: followYourRide.subtitle, textTransform: 'uppercase' },
}));

/** Delayed by half a second, so that the times of a new list render first. */
const DelayedRadar = () => {
  const isShown = useIsPast(500);
  return isShown && <Radar style={{ marginTop: 2, marginBottom: 0 }} />;
};

export const RideDepartureItem = memoised(
  ({
    ref,
    departure,
    index,
    colors,
    first,
    last,
    highlighted,
    isBeforeCurrentHighlight,
    allowArrivingStatus = true,
    onHeight,
    onPressDeparture,
    bell,
    onAlertPressed,
  }: Props) => {
    const styles = useStyles();
    const served = !isSkipped(departure);
    const dimmed = !served || isBeforeCurrentHighlight;
    const isLive = served && isRealtime(departure);
    // Later stops than the next one are also departed once the last answer is old enough.
    const hasStatus = allowArrivingStatus || isDeparted(departure);
    const row = (
      <SafeTouchable
        ref={ref}
        testID={highlighted ? 'next-stop' : undefined}
        accessibilityRole="button"
        accessibilityLabel={getRideAccessibilityLabel(departure)}
        accessibilityHint={t('acc_rit_stop_hint')}
        delayPressIn={100}
        onPress={() => onPressDeparture(departure)}
        onLayout={({ nativeEvent }) => onHeight(index, nativeEvent.layout.height)}
        style={[styles.row, highlighted && styles.highlighted, bell && styles.besideBell]}
      >
        <Pearl
          color={getPearlCordColorFromColors(colors)}
          first={first}
          last={last}
          dimmed={dimmed}
          served={served}
          live={isLive && highlighted}
          isLabelled={Boolean(bell) && highlighted}
        />
        <View style={styles.content}>
          <View style={styles.texts}>
            {bell && highlighted && (
              <Text small style={styles.next}>
                {t('follow_ride_next_stop')}
              </Text>
            )}
            <Text large medium={highlighted} light={!highlighted} style={dimmed && styles.passed}>
              {departure.stop?.name}
            </Text>
            {isLive && !dimmed && (
              <View style={styles.wait}>
                <Text small light>{`→ ${getRealtimeText(departure, hasStatus)}`}</Text>
                {!isDeparted(departure) && <DelayedRadar />}
              </View>
            )}
            {departure.badge && <Badge accessible={false} badge={departure.badge} />}
            {bell && highlighted && <LineBoxRow lines={departure.stop?.lines ?? []} />}
          </View>
          <View style={styles.times}>
            <Text
              large
              medium
              strike={!served}
              color={served ? 'font.defaultColor' : 'departure.realtimeStatus.cancelled.text'}
              style={served && dimmed && styles.passed}
            >
              {getTheoreticalDisplayTime(departure)}
            </Text>
            {!dimmed && <RideRealtimeText departure={departure} />}
          </View>
        </View>
      </SafeTouchable>
    );
    if (!bell) return row;
    return (
      <View style={[styles.withBell, highlighted && styles.highlighted]}>
        <AlarmBell
          bell={bell}
          stopName={departure.stop?.name ?? ''}
          onPress={() => onAlertPressed(departure)}
        />
        {row}
      </View>
    );
  },
);
