import type { Line } from '@/backend/graphqlOperations';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import { BusNotice } from '@/shared/BusNotice';
import { Button } from '@/shared/Button';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { t } from '@/utils/translate';

interface Props {
  error?: Error;
  line?: Line | null;
  /** Whether the ride was shown before. */
  hasShown: boolean;
  onBack: () => void;
  onTryAgain: () => void;
}

/** Shown instead of the stops: the ride is over, doesn't exist or couldn't be loaded. */
export const RideFailure = ({ error, line, hasShown, onBack, onTryAgain }: Props) => {
  const refusal = getErrorWithCode(error, 'TRIP_NOT_FOUND');
  if (error && !refusal)
    return <ErrorNotice error="ride_timetable_error" topMargin={24} retry={onTryAgain} />;
  // For a ride that never existed the server returns the same error code, but not status 410.
  const isOver = hasShown || refusal?.extensions?.status === 410;
  const vehicleType = t(line?.travelType === 'tram' ? 'tram' : 'bus');
  return (
    <BusNotice
      bus={isOver ? 'sleepingBus' : 'puzzledBus'}
      title={
        isOver ? t('ride_screen_trip_ended_title', { vehicleType }) : t('ride_screen_trip_unknown_title')
      }
      lines={[t('ride_screen_trip_ended_message')]}
    >
      <Button text={t('back')} style={{ alignSelf: 'stretch' }} onPress={onBack} />
    </BusNotice>
  );
};
