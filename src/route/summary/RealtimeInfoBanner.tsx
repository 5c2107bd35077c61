import { differenceInMinutes } from 'date-fns';
import { useState } from 'react';
import { InfoBanner } from '@/shared/InfoBanner';
import { useInterval } from '@/shared/sharedHooks';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';

interface Props {
  /** The time of the search. */
  timestamp: Date;
  /** Adds a button to search again. */
  withRefresh?: boolean;
  loading?: boolean;
  onPress?: () => void;
}

const CHECKED_EVERY = 30_000;
const FRESH_MINUTES = 4;

const isOld = (timestamp: Date) => differenceInMinutes(new Date(), timestamp) > FRESH_MINUTES;

/** Warns that delays may have changed since the search. Stays visible once shown. */
export const RealtimeInfoBanner = ({ timestamp, withRefresh = false, loading, onPress }: Props) => {
  const [isVisible, setVisible] = useState(() => isOld(timestamp));
  useInterval(() => isOld(timestamp) && setVisible(true), CHECKED_EVERY);

  const text = t(withRefresh ? 'realtime_banner_route_overview' : 'realtime_banner_route_detail', {
    time: format(timestamp, 'HH:mm'),
  });
  const refresh = () => {
    onPress?.();
    void logEvent('PRESS_ROUTEPLANNER_REFRESH_BANNER');
  };
  return (
    <InfoBanner
      visible={isVisible}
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
