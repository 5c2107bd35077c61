import type { Line } from '@/backend/graphqlOperations';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import { BusNotice } from '@/shared/BusNotice';
import { Button } from '@/shared/Button';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { t } from '@/utils/translate';

interface Props {
  error?: Error;
  line?: Line | null;
  onBack: () => void;
  onTryAgain: () => void;
}

/** Stands in the place of the stops: the ride is over, or they could not be loaded. */
export const RideFailure = ({ error, line, onBack, onTryAgain }: Props) =>
  getErrorWithCode(error, 'TRIP_NOT_FOUND') ? (
    <BusNotice
      bus="sleepingBus"
      title={t('ride_screen_trip_ended_title', {
        vehicleType: t(line?.travelType === 'tram' ? 'tram' : 'bus'),
      })}
      lines={[t('ride_screen_trip_ended_message')]}
    >
      <Button text={t('back')} style={{ alignSelf: 'stretch' }} onPress={onBack} />
    </BusNotice>
  ) : (
    <ErrorNotice error="ride_timetable_error" topMargin={24} retry={onTryAgain} />
  );
