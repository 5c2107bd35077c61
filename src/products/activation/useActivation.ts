import { getApolloClient } from '@/backend/apollo';
import {
  ActivateProductDocument,
  ActiveProductsDocument,
  type ActivateProductMutation,
  type ActiveProductsQuery,
  type BoughtProduct,
} from '@/backend/graphqlOperations';
import { useTripContext } from '@/beacons/useTripContext';
import { getConfig } from '@/config/remoteConfig';
import { getTicketBackgroundScanDurationInMs } from '@/config/remoteConfigGetters';
import { dialogClosed } from '@/shared/dialogClosed';
import { listBoughtTickets } from '@/shop/listBoughtTickets';
import { productsActions, productsSelectors } from '@/shop/store';
import { getDeviceId } from '@/store/deviceInfo';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { getLocationSoon } from '@/store/location';
import { dispatch, getState } from '@/store/storeRef';
import { registerTicketActivity } from '@/telemetry/airship';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { wait } from '@/utils/wait';
import { announceAction } from './announceAction';
import { useActiveProductsPrediction } from '../prediction/useActiveProductsPrediction';
import { activateOnce } from './activateOnce';
import { reportVehicles } from './reportVehicles';

const logger = createLogger('PurchasedTicket');

/** Nobody waits on the pavement for a phone that looks for satellites. */
const LONGEST_SEARCH = 5000;
const LIST_TIMEOUT = 500;

const read = async () => {
  const [active] = await Promise.all([
    getApolloClient().query<ActiveProductsQuery>({
      query: ActiveProductsDocument,
      fetchPolicy: 'network-only',
    }),
    listBoughtTickets(),
  ]);
  return active.data.activeProducts ?? [];
};

const held = () =>
  getApolloClient().readQuery<ActiveProductsQuery>({ query: ActiveProductsDocument })?.activeProducts ?? [];

/** Refetches for at most half a second, else uses the cache. */
const knownIds = async () => {
  const listed = await Promise.race([read().catch(held), wait(LIST_TIMEOUT).then(held)]);
  return listed.map(({ id }) => id);
};

interface Place {
  latitude: number;
  longitude: number;
}

const send = async (ticketId: string, { latitude, longitude }: Place) => {
  const input = { boughtProductId: ticketId, deviceId: getDeviceId() ?? 'device_id', latitude, longitude };
  const { data } = await getApolloClient().mutate<ActivateProductMutation>({
    mutation: ActivateProductDocument,
    variables: { input },
  });
  return data?.activateProduct?.id;
};

interface Activation {
  ticket: BoughtProduct;
  source: 'HOME' | 'MY_PRODUCTS';
  refreshTickets?: () => void;
}

export const useActivation = ({ ticket, source, refreshTickets }: Activation) => {
  const { updateActiveProductsPrediction } = useActiveProductsPrediction();
  const { captureTripContext } = useTripContext();
  const isContextOn = useAppSelector(isFeatureEnabled('ritcontext_tickets'));
  const isContextWanted = isContextOn && ticket.productInfo?.captureTravelContext === 'AUTO';

  /** Stands for the new ticket, and tells in which vehicle the traveller is. */
  const follow = async (activeId: string) => {
    const scanDuration = isContextWanted ? getTicketBackgroundScanDurationInMs(getConfig()) : 0;
    updateActiveProductsPrediction(scanDuration).catch(error =>
      logger.error('Nothing stands for the new ticket', error),
    );
    if (isContextWanted) await reportVehicles(activeId, scanDuration, captureTripContext);
  };

  const run = async () => {
    if (source === 'HOME') void logEvent('PRESS_HOMESCREEN_TICKETS_ACTIVATE');
    const seen = held().map(({ id }) => id);
    const [known] = await Promise.all([knownIds(), dialogClosed()]);
    registerTicketActivity();
    const { latitude, longitude } = await getLocationSoon(LONGEST_SEARCH).catch(() => ({
      latitude: 0,
      longitude: 0,
    }));
    const office = {
      // Somebody else may be using the same account, for a ticket of another kind perhaps.
      list: async () =>
        (await read()).filter(({ productInfo }) => productInfo?.id === ticket.productInfo?.id),
      send: () => send(ticket.id, { latitude, longitude }),
    };
    const activeId = await activateOnce(ticket.id, known, office, seen);

    // From here on the ride is paid for: whatever still fails is no failed activation.
    void logEvent('ACTIVATE_TICKET', {
      ticketId: ticket.id,
      productId: ticket.productInfo?.id,
      latitude,
      longitude,
    });
    announceAction(t('acc_products_ticket_activated_announcement'));
    await follow(activeId).catch(error => logger.error('The vehicles were not reported', error));
  };

  /** One at a time, from whatever button it comes. False when it failed. */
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
