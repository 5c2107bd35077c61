import { useState } from 'react';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { usePendingOrders } from '@/shop/usePendingOrders';
import { createLogger } from '@/utils/logger';
import { getActiveTickets, getBoughtProducts, getBuyableTolviaProducts } from '../sdk/TolviaSDK';
import { syncPendingOrders } from './syncPendingOrders';

const logger = createLogger('TolviaSDK.useBoughtProducts');

interface State<Item> {
  items: Item[];
  loading: boolean;
  error?: string;
}

/** A list that reports its own failure. What was shown stays unless somebody could be misled by it. */
const useList = <Item>(load: () => Promise<Item[]>, { emptiesOnFailure = false } = {}) => {
  const [state, setState] = useState<State<Item>>({ items: [], loading: false });
  const refresh = useLatestCallback(async () => {
    setState(({ items }) => ({ items, loading: true }));
    try {
      const items = await load();
      setState({ items, loading: false });
    } catch (error) {
      const { message } = error as Error;
      setState(({ items }) => ({ items: emptiesOnFailure ? [] : items, loading: false, error: message }));
    }
  });
  return { ...state, refresh };
};

export const useTolviaBuyableProducts = () => {
  const { items: buyableProducts, ...list } = useList(() => getBuyableTolviaProducts());
  return { ...list, buyableProducts };
};

export const useTolviaBoughtTickets = () => {
  const { pendingOrders } = usePendingOrders();
  const { items: boughtTickets, ...list } = useList(async () => {
    await syncPendingOrders().catch(error => logger.warn('error syncing', error));
    const tickets = await getBoughtProducts();
    return tickets.toSorted((one, other) => one.expires.localeCompare(other.expires));
  });
  return { ...list, boughtTickets, pendingOrders };
};

/** An inspector must not be shown a ticket that may no longer hold. */
export const useTolviaActiveTickets = () => {
  const { items: activeTickets, ...list } = useList(getActiveTickets, { emptiesOnFailure: true });
  return { ...list, activeTickets };
};
