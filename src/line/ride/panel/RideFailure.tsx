import type { Line } from '@/backend/graphqlOperations';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import { BusNotice } from '@/shared/BusNotice';
import { Button } from '@/shared/Button';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { t } from '@/utils/translate';

interface Props {
  error?: Error;
  line?: Line | null;
  /** The ride could be seen before. */
  hasShown: boolean;
  onBack: () => void;
  onTryAgain: () => void;
}

/** Stands in the place of the stops: the ride is over, was never known, or could not be loaded. */
export const RideFailure = ({ error, line, hasShown, onBack, onTryAgain }: Props) => {
  const refusal = getErrorWithCode(error, 'TRIP_NOT_FOUND');
  if (error && !refusal)
    return <ErrorNotice error="ride_timetable_error" topMargin={24} retry={onTryAgain} />;
  // The server says the same of a ride that never was, but for the status.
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
