import { useEffect } from 'react';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { preferencesActions } from '@/store/preferences';
import { dispatch } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { useDigitalTravel } from './DigitalTravelContext';

interface Props {
  /** Who boarded without a vehicle has tapped the reminder. */
  isWanted: boolean;
  /** So that it happens once. */
  onTakenUp: () => void;
}

/** Looks for the vehicle of the present boarding again. */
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
