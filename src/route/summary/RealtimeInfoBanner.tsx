import { differenceInMinutes } from 'date-fns';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { InfoBanner } from '@/shared/InfoBanner';
import { useRerenderInterval } from '@/shared/sharedHooks';
import { Text } from '@/shared/Text';
import { getPastTimeString } from '@/signs/dateTimeStrings';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

interface Props {
  /** When the routes were received, in milliseconds since 1970; undefined without routes. */
  retrievedAt?: number;
  /** Adds a button to search again. */
  withRefresh?: boolean;
  loading?: boolean;
  onPress?: () => void;
}

const CHECKED_EVERY = 30_000;
const FRESH_MINUTES = 4;

const isOld = (retrievedAt: number) => differenceInMinutes(new Date(), retrievedAt) > FRESH_MINUTES;

/** Warns that delays may have changed since the routes were received. */
export const RealtimeInfoBanner = ({ retrievedAt, withRefresh = false, loading, onPress }: Props) => {
  useRerenderInterval(CHECKED_EVERY);
  // Renders again as soon as the app or the screen is returned to.
  useIsLookedAt();
  if (!retrievedAt) return null;

  const text = t(withRefresh ? 'realtime_banner_route_overview' : 'realtime_banner_route_detail', {
    time: getPastTimeString(retrievedAt),
  });
  const refresh = () => {
    onPress?.();
    void logEvent('PRESS_ROUTEPLANNER_REFRESH_BANNER');
  };
  return (
    <InfoBanner
      visible={isOld(retrievedAt)}
      showRefresh={withRefresh}
      loading={loading}
      accessibilityLabel={text}
      onPress={refresh}
    >
      <Text small color="routeplanner.realtimeBanner.text">
        {text}
      </Text>
    </InfoBanner>
  );
};
