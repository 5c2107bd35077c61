import { useTheme } from 'styled-components/native';
import type { Line, RidesTimetableQuery } from '@/backend/graphqlOperations';
import { WEBSITE_ADDRESS } from '@/config/buildConfig';
import { share } from '@/device/share';
import { Share } from '@/shared/moreIcons';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { isFirstDepartureInFuture } from '../rideVehicleUtils';

interface Props {
  line: Line;
  rideId: string;
  /** The day of the ride; undefined for a followed ride. */
  date?: Date;
  answer?: RidesTimetableQuery;
}

const messageOf = ({ line, rideId, date, answer }: Props) => {
  const language = preferencesSelectors.getCurrentLanguage(getState());
  const ride = {
    lineNumberPublic: line.numberPublic ?? '',
    lineDescription: line.description ?? '',
    url: `${WEBSITE_ADDRESS}/${language}/rit/${line.id}/?tripId=${rideId}`,
  };
  return isFirstDepartureInFuture(answer)
    ? t('share_planned_ride_message_copy', { ...ride, date: date ? format(date, 'dd/MM/yyyy') : '' })
    : t('share_ride_message_copy', ride);
};

const ShareRideButton = (props: Props) => (
  <Share
    large
    tintColor={useTheme().header.icon}
    accessibilityRole="button"
    accessibilityLabel={t('acc_navigation_share_label')}
    accessibilityHint={t('acc_navigation_share_ride')}
    onPress={() => {
      void logEvent('PRESS_SHARE_MY_RIDE_VIA_APP');
      share({ message: messageOf(props) }).catch(() => undefined);
    }}
  />
);

/** For the header; undefined until the line is loaded. */
export const shareButtonOf = ({ line, ...props }: Omit<Props, 'line'> & { line?: Line | null }) =>
  line ? () => <ShareRideButton {...props} line={line} /> : undefined;
