import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import type { Line } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { ClickableCard, PlainCard } from '@/shared/Card';
import { Text } from '@/shared/Text';
import { getRideAccessibilityLabel } from '@/signs/departureAccessibilityLabels';
import { LiveContext } from '@/signs/LiveContext';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { LineHeader, lineLabel } from './LineHeader';
import { NextStop } from './NextStop';
import { Notice } from './Notice';
import { RideSkeleton } from './RideSkeleton';
import { useFollowedRide } from './useFollowedRide';

interface Props {
  line: Line;
  tripId: string;
  vehicleNumber: string;
  isLookedAt: boolean;
  onStop: () => void;
}

const Separator = styled.View`
  height: 1px;
  margin: 12px 0;
  background-color: ${({ theme }) => theme.separator};
`;

const styles = StyleSheet.create({ button: { marginTop: 16 } });

/** The next stop of the followed ride, or the reason why it is unknown. */
export const FollowedRide = ({ line, tripId, vehicleNumber, isLookedAt, onStop }: Props) => {
  const navigate = useNavigate();
  const ride = { lineId: line.id, tripId, vehicleNumber };
  const { nextStop, beacon, isSilent, error, isLoading, isLive, date, retry } = useFollowedRide(
    ride,
    isLookedAt,
  );
  const isOver = getErrorWithCode(error, 'TRIP_NOT_FOUND');
  // Without an answer, a vehicle in range still tells its next stop.
  const isKnown = !error || (beacon && !isOver);

  if (nextStop && isKnown && !isLoading) {
    const spoken = [lineLabel(line), getRideAccessibilityLabel(nextStop)];
    // One at a time: after a failed request, the vehicle is in range.
    const notice =
      error && date
        ? t('realtime_banner_route_overview', { time: format(date, 'HH:mm') })
        : isSilent && t('widget_follow_ride_not_heard');
    if (notice) spoken.push(notice);
    return (
      <ClickableCard
        accessibilityRole="button"
        accessibilityLabel={spoken.join(', ')}
        onPress={() =>
          navigate({
            name: Screens.RIDE,
            params: {
              mode: 'follow_your_ride',
              vehicleId: vehicleNumber,
              lineId: line.id,
              rideId: tripId,
              beacon,
            },
          })
        }
      >
        <LineHeader line={line} />
        <Separator />
        <LiveContext value={isLive}>
          <NextStop passage={nextStop} />
        </LiveContext>
        {notice && <Notice text={notice} />}
      </ClickableCard>
    );
  }
  if (isLoading) {
    return (
      <PlainCard>
        <RideSkeleton />
      </PlainCard>
    );
  }
  return (
    <PlainCard>
      <LineHeader line={line} />
      <Separator />
      {isOver ? (
        <>
          <Text>
            {t('ride_screen_trip_ended_title', {
              vehicleType: t(line.travelType === 'tram' ? 'tram' : 'bus'),
            })}
          </Text>
          <Button text={t('widget_follow_ride_close_button')} onPress={onStop} style={styles.button} />
        </>
      ) : (
        <>
          <Text bold>{t('oops')}</Text>
          <Text light>{t('ride_timetable_error')}</Text>
          <Button text={t('try_again')} onPress={retry} style={styles.button} />
        </>
      )}
    </PlainCard>
  );
};
