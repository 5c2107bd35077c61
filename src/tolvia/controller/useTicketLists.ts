import { useState } from 'react';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { createLogger } from '@/utils/logger';
import { syncPendingOrders } from '../orders/syncPendingOrders';
import { getActiveTickets, getBoughtProducts, getBuyableTolviaProducts } from '../sdk/TolviaSDK';
import { forgetValidations } from '../activation/validations';

const logger = createLogger('TolviaSDK.useBoughtProducts');

interface State<Item> {
  items: Item[];
  loading: boolean;
  error?: string;
  /** The items come from an answer, so an empty list really is empty. */
  isKnown: boolean;
}

/** A list with its own error. After an error the old items stay, unless `emptiesOnFailure`. */
const useList = <Item>(load: () => Promise<Item[]>, { emptiesOnFailure = false } = {}) => {
  const [state, setState] = useState<State<Item>>({ items: [], loading: false, isKnown: false });
  const refresh = useLatestCallback(async () => {
    setState(before => ({ ...before, loading: true }));
    try {
      const items = await load();
      setState({ items, loading: false, isKnown: true });
    } catch (error) {
      const { message } = error as Error;
      setState(({ items, isKnown }) => ({
        items: emptiesOnFailure ? [] : items,
        loading: false,
        error: message,
        isKnown: isKnown && !emptiesOnFailure,
      }));
    }
  });
  return { ...state, refresh };
};

export const useTolviaBuyableProducts = () => {
  const { items: buyableProducts, ...list } = useList(() => getBuyableTolviaProducts());
  return { ...list, buyableProducts };
};

export const useTolviaBoughtTickets = () => {
  const { items: boughtTickets, ...list } = useList(async () => {
    await syncPendingOrders().catch(error => logger.warn('error syncing', error));
    const tickets = await getBoughtProducts();
    return [...tickets].sort((one, other) => one.expires.localeCompare(other.expires));
  });
  return { ...list, boughtTickets };
};

/** Emptied after an error, since an outdated ticket must not be shown to an inspector. */
export const useTolviaActiveTickets = () => {
  const load = async () => {
    const tickets = await getActiveTickets();
    forgetValidations();
    return tickets;
  };
  const { items: activeTickets, ...list } = useList(load, { emptiesOnFailure: true });
  return { ...list, activeTickets };
};
