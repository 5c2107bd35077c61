import { getApolloClient } from '@/backend/apollo';
import { ActivateProductDocument, type BoughtProduct } from '@/backend/graphqlOperations';
import { useTripContext } from '@/beacons/useTripContext';
import { getConfig } from '@/config/remoteConfig';
import { getTicketBackgroundScanDurationInMs } from '@/config/remoteConfigGetters';
import { dialogClosed } from '@/shared/dialogClosed';
import { productsActions, productsSelectors } from '@/shop/store';
import { getDeviceId } from '@/store/deviceInfo';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { getLocationSoon } from '@/store/location';
import { dispatch, getState } from '@/store/storeRef';
import { registerTicketActivity } from '@/telemetry/airship';
import { logEvent } from '@/telemetry/analytics';
import { ridesLeftOn } from '@/transactions/outcome';
import { getTransactions } from '@/transactions/store';
import { heldActiveIds, heldLists, renewLists } from '@/transactions/ticketLists';
import { transact } from '@/transactions/transact';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { announceAction } from './announceAction';
import { reportVehicles } from './reportVehicles';

const logger = createLogger('PurchasedTicket');

/** In milliseconds. The activation shouldn't wait longer for the phone's position. */
const LOCATION_TIMEOUT = 5000;

interface Place {
  latitude: number;
  longitude: number;
}

const send = async (ticketId: string, { latitude, longitude }: Place) => {
  const input = { boughtProductId: ticketId, deviceId: getDeviceId() ?? 'device_id', latitude, longitude };
  const { data } = await getApolloClient().mutate({
    mutation: ActivateProductDocument,
    variables: { input },
  });
  if (!data?.activateProduct) throw new Error('The answer does not tell whether the ticket is activated');
  return data.activateProduct.id;
};

interface Activation {
  ticket: BoughtProduct;
  source: 'HOME' | 'MY_PRODUCTS';
  refreshTickets?: () => void;
}

export const useActivation = ({ ticket, source, refreshTickets }: Activation) => {
  const { captureTripContext } = useTripContext();
  const isContextOn = useAppSelector(isFeatureEnabled('ritcontext_tickets'));
  const isContextWanted = isContextOn && ticket.productInfo?.captureTravelContext === 'AUTO';

  /** Reports the vehicle in which the ticket was activated. */
  const report = async (activeId: string) => {
    if (!isContextWanted) return;
    const scanDuration = getTicketBackgroundScanDurationInMs(getConfig());
    await reportVehicles(activeId, scanDuration, captureTripContext);
  };

  const run = async () => {
    if (source === 'HOME') void logEvent('PRESS_HOMESCREEN_TICKETS_ACTIVATE');
    await Promise.all([renewLists(), dialogClosed()]);
    registerTicketActivity();
    const { latitude, longitude } = await getLocationSoon(LOCATION_TIMEOUT).catch(() => ({
      latitude: 0,
      longitude: 0,
    }));
    const request = { kind: 'activation', thing: ticket.id, productId: ticket.productInfo?.id } as const;
    const result = await transact(request, ({ begin }) => {
      const listed = heldLists().bought?.find(({ id }) => id === ticket.id)?.ridesLeft;
      const ridesLeft = ridesLeftOn(ticket.id, listed ?? ticket.nrOfTicketsLeft ?? 0, getTransactions());
      begin({ before: heldActiveIds(), ridesLeft });
      return send(ticket.id, { latitude, longitude });
    });
    if (result.is !== 'confirmed') return;

    // The activation has succeeded: later errors must not be reported as a failed one.
    void logEvent('ACTIVATE_TICKET', {
      ticketId: ticket.id,
      productId: ticket.productInfo?.id,
      latitude,
      longitude,
    });
    announceAction(t('acc_products_ticket_activated_announcement'));
    await report(result.answer).catch(error => logger.error('The vehicles were not reported', error));
  };

  /** Only one activation at a time, from any button. Resolves to false if it failed. */
  const activate = async () => {
    if (productsSelectors.getIsActivatingProduct(getState())) return true;
    dispatch(productsActions.setIsActivatingProduct(true));
    try {
      await run();
      return true;
    } catch (error) {
      logger.error('The ticket could not be activated', error);
      return false;
    } finally {
      dispatch(productsActions.setIsActivatingProduct(false));
      refreshTickets?.();
    }
  };

  return { activate };
};
