import { useEffect } from 'react';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { preferencesActions } from '@/store/preferences';
import { dispatch } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { useDigitalTravel } from './DigitalTravelContext';

interface Props {
  /** The traveller has tapped the reminder to scan again. */
  isWanted: boolean;
  /** Called when the scan starts, so that it only happens once. */
  onTakenUp: () => void;
}

/** Scans again for the vehicle of the current boarding. */
export const useRevision = ({ isWanted, onTakenUp }: Props) => {
  const { travelWithModal } = useDigitalTravel();
  const begin = useLatestCallback(() => {
    dispatch(preferencesActions.setCurrentProductsTab('pivex'));
    onTakenUp();
    void travelWithModal({
      boardingType: 'REVISION',
      boardingScreen: 'SUBSCRIPTIONS_TAB',
      onSucces: () => void logEvent('DIGITALTRAVEL_PRODUCTS_CHECK_IN_SUCCESS'),
    });
  });
  useEffect(() => {
    if (isWanted) begin();
  }, [isWanted, begin]);
};
