import { MinuteDisplay } from './MinuteDisplay';
import { DepartureRow, rowOpacity, timeOpacity, type DepartureProps } from './DepartureRow';
import { RealtimeLabel } from './departure/RealtimeLabel';
import { isSameRow } from './departure/isSameRow';
import { StatusLabel } from './departure/StatusLabel';
import { VehicleNumberLabel } from './departure/VehicleNumberLabel';
import { memoised } from '@/shared/memoised';

/** Shows the minutes until the departure. */
export const DepartureAsMinutes = memoised((props: DepartureProps) => {
  const { departure } = props;
  return (
    <DepartureRow
      {...props}
      isCrowdSilent
      chips={
        <>
          <VehicleNumberLabel departure={departure} />
          <StatusLabel departure={departure} />
        </>
      }
      time={<MinuteDisplay departure={departure} opacity={timeOpacity(departure)} />}
      besideDescription={<RealtimeLabel departure={departure} opacity={rowOpacity(departure)} />}
    />
  );
}, isSameRow);
