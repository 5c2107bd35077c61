import { StyleSheet } from 'react-native';
import { Text } from '@/shared/Text';
import {
  getRealtimeText,
  getTheoreticalDisplayTime,
  hasNoLiveTracking,
  isCancelled,
  isDeparted,
  isRealtime,
  isSkipped,
} from './departures';
import { Radar } from './Radar';
import { DepartureRow, rowOpacity, timeOpacity, type DepartureProps } from './DepartureRow';
import { dimmed } from './departure/dimmed';
import { tabularDigits } from './departure/tabularDigits';
import { isSameRow } from './departure/isSameRow';
import { ClockTime } from './departure/ClockTime';
import { RealtimeText } from './departure/RealtimeText';
import { StatusLabel } from './departure/StatusLabel';
import { VehicleNumberLabel } from './departure/VehicleNumberLabel';
import { memoised } from '@/shared/memoised';

const styles = StyleSheet.create({ wait: { marginLeft: 4 }, radar: { bottom: 0 } });

/** Shows the time of the departure. */
export const DepartureAsTimestamp = memoised((props: DepartureProps) => {
  const { departure } = props;
  const isTracked = isRealtime(departure);
  const hasLeft = isDeparted(departure);
  const saysWait = !isCancelled(departure) && (isTracked || hasLeft);
  return (
    <DepartureRow
      {...props}
      chips={
        <>
          <VehicleNumberLabel departure={departure} />
          {(isSkipped(departure) || hasNoLiveTracking(departure)) && <StatusLabel departure={departure} />}
        </>
      }
      time={
        <ClockTime
          time={getTheoreticalDisplayTime(departure)}
          isStruck={isSkipped(departure)}
          opacity={timeOpacity(departure)}
        />
      }
      besideDestination={<RealtimeText departure={departure} />}
      besideDescription={
        <>
          {saysWait && (
            <Text small light style={[tabularDigits, styles.wait, dimmed(rowOpacity(departure))]}>
              {getRealtimeText(departure)}
            </Text>
          )}
          {saysWait && isTracked && !hasLeft && <Radar style={styles.radar} />}
        </>
      }
    />
  );
}, isSameRow);
