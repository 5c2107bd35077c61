import { Suspense, useState } from 'react';
import { useTheme } from 'styled-components/native';
import type { StopPassage } from '@/backend/graphqlOperations';
import { NoRealtime } from '@/shared/icons';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { t } from '@/utils/translate';
import {
  hasNoLiveTracking,
  isArrivingAtStop,
  isAtStop,
  isCancelled,
  isDeparted,
  isRealtime,
} from '../departures';
import { Chip } from './Chip';
import { memoised } from '@/shared/memoised';

const Alert = lazyWithRetry(async () => (await import('@/shared/Alert')).Alert);

/** A press explains why there is no live time. */
const NoTracking = memoised(() => {
  const tintColor = useTheme().departure.realtimeStatus.noTracking.text;
  const [isExplained, setExplained] = useState<boolean>();
  const close = () => setExplained(false);
  return (
    <>
      <SafeTouchable
        accessibilityRole="button"
        accessibilityLabel={t('no_tracking_info_available')}
        onPress={() => setExplained(true)}
        style={{ flexShrink: 1 }}
      >
        <Chip
          colors="noTracking"
          text={t('no_tracking_info_available')}
          icon={<NoRealtime small tintColor={tintColor} />}
        />
      </SafeTouchable>
      {isExplained !== undefined && (
        <Suspense fallback={null}>
          <Alert
            visible={isExplained}
            title={t('no_tracking_info_dialog_title')}
            description={t('no_tracking_info_dialog_description')}
            actionButtonText={t('no_tracking_info_dialog_close')}
            actionButtonOnPress={close}
            cancelButtonOnPress={close}
          />
        </Suspense>
      )}
    </>
  );
});

const Status = memoised(Chip);

/** The state of a departure, such as "cancelled"; nothing for one that is simply on its way. */
export const StatusLabel = ({ departure }: { departure: StopPassage }) => {
  if (hasNoLiveTracking(departure)) return <NoTracking />;
  if (isCancelled(departure)) return <Status colors="cancelled" text={t('departure_cancelled')} />;
  if (isDeparted(departure)) return <Status text={t('departure_departed_at_stop')} />;
  if (!isRealtime(departure)) return null;
  if (isAtStop(departure)) return <Status text={t('departure_at_stop')} />;
  return isArrivingAtStop(departure) ? <Status text={t('departure_arriving_at_stop')} /> : null;
};
