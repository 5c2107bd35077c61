import { useEffect, useState } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useAppState } from '@/device/useAppState';
import { isSame } from '@/shared/memoised';
import { useLatestCallback } from '@/shared/useLatestCallback';
import type { ListStatus } from '@/shop/jointTickets';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { isOnItsWay } from '@/transactions/outcome';
import { useActivationFlow } from '../activation/useActivationFlow';
import { takeOverEarlierOrders } from '../earlierOrders';
import { useOrders } from '../orders/orders';
import type { TolviaValue } from '../TolviaContext';
import { getErrorMessage, isUnknownWallet, setTolviaLanguage } from '../sdk/TolviaSDK';
import { useTolviaActiveTickets, useTolviaBoughtTickets, useTolviaBuyableProducts } from './useTicketLists';
import { useTolviaConnectAction } from './useTolviaConnectAction';
import { useTolviaInitializeAction } from './useTolviaInitializeAction';
import { useTolviaWalletId } from './useTolviaWalletId';

const AFTER_LANGUAGE = 500;
const WHILE_PENDING = 2500;
const AFTER_FAILURE = 5000;

/** Synchronises the app's state with the partner's software. */
export const useTolviaController = () => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const profileWalletId = useTolviaWalletId();
  const installation = useTolviaInitializeAction();
  const { isInitialized, serviceList } = installation.result;
  const connection = useTolviaConnectAction(isInitialized, profileWalletId);
  const { walletId } = connection.result;
  const buyables = useTolviaBuyableProducts();
  const boughts = useTolviaBoughtTickets();
  const actives = useTolviaActiveTickets();

  const refresh = useLatestCallback(async () => {
    await buyables.refresh();
    if (!walletId) return;
    await boughts.refresh();
    await actives.refresh();
  });
  const isRefreshing = buyables.loading || boughts.loading || actives.loading;
  /** For timers. Else a silent service would soon hold all connections that a browser allows. */
  const refreshIfIdle = useLatestCallback(() => {
    if (!isRefreshing) void refresh();
  });
  const flow = useActivationFlow(refresh);

  useEffect(() => {
    // At once, since the first lists may arrive before the timer ends, and again then, in case the software wasn't ready.
    setTolviaLanguage(language);
    const timer = setTimeout(() => {
      setTolviaLanguage(language);
      void refresh();
    }, AFTER_LANGUAGE);
    return () => clearTimeout(timer);
  }, [language, refresh]);
  const isOwnWallet = Boolean(walletId) && walletId === profileWalletId;
  const isIdOutOfSync = Boolean(profileWalletId && walletId) && !isOwnWallet;
  // Requests before the software was ready have failed.
  useEffect(() => {
    if (isInitialized) void refresh();
  }, [isInitialized, walletId, isIdOutOfSync, refresh]);

  const reconnect = useLatestCallback(() => void (profileWalletId && connection.connect(profileWalletId)));
  // The previous account was deleted on another phone. True again after each refresh, for another attempt.
  const isWalletGone = isIdOutOfSync && !boughts.loading && isUnknownWallet(boughts.error);
  useEffect(() => {
    if (isWalletGone) reconnect();
  }, [isWalletGone, reconnect]);

  useEffect(() => {
    if (isOwnWallet) takeOverEarlierOrders();
  }, [isOwnWallet]);

  const orders = useOrders();
  const isAwaiting = orders.some(({ progress }) => progress !== 'overdue');
  useEffect(() => {
    if (!isAwaiting) return undefined;
    const timer = setInterval(refreshIfIdle, WHILE_PENDING);
    return () => clearInterval(timer);
  }, [isAwaiting, refreshIfIdle]);

  const isLoggedIn = useLoggedIn();
  /** The account may have tickets, though its wallet wasn't opened on this phone yet. */
  const isWalletAwaited = !walletId && isLoggedIn && profileWalletId !== null;
  const { nbOfRetries } = (isInitialized ? connection : installation).result;
  const statusOf = ({ isKnown, error }: Pick<typeof actives, 'isKnown' | 'error'>): ListStatus => {
    if (isKnown || !(walletId || isWalletAwaited)) return 'known';
    const isFailing = walletId ? error : nbOfRetries > 0;
    return isFailing && profileWalletId ? 'failed' : 'awaited';
  };
  const activeTicketsAre = statusOf(actives);
  const boughtTicketsAre = statusOf(boughts);
  const hasFailed = isWalletGone || [activeTicketsAre, boughtTicketsAre].includes('failed');
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!hasFailed || !isActive) return undefined;
    const timer = setInterval(refreshIfIdle, AFTER_FAILURE);
    return () => clearInterval(timer);
  }, [hasFailed, isActive, refreshIfIdle]);

  const activate = useLatestCallback((contractSerialNumber: string, tariffId: number) => {
    if (isOwnWallet) flow.activate(contractSerialNumber, tariffId);
  });
  const init = useLatestCallback(() => void installation.init());
  const setLanguage = useLatestCallback((chosen: typeof language) => {
    setTolviaLanguage(chosen);
    void refresh();
  });

  const error = getErrorMessage({
    install: installation.error,
    connect: connection.error,
    buyables: buyables.error,
    boughts: boughts.error,
    actives: actives.error,
  });
  const latest: TolviaValue = {
    isInitialized,
    walletId,
    tolviaSDKEnvironment: serviceList?.[0]?.name,
    activate,
    isActivatingContract: flow.isActivatingContract,
    refresh,
    hasPendingOrders: orders.some(isOnItsWay),
    init,
    reconnect,
    isInstalling: installation.loading,
    isConnecting: connection.loading,
    isRefreshing,
    error,
    buyableProducts: buyables.buyableProducts,
    boughtTickets: boughts.boughtTickets,
    activeTickets: actives.activeTickets,
    activeTicketsAre,
    boughtTicketsAre,
    isIdOutOfSync,
    isOwnWallet,
    setLanguage,
  };
  // Only updated when something has changed, since most refreshes return the same data.
  const [value, setValue] = useState(latest);
  if (!isSame(value, latest)) setValue(latest);
  return { value, flow };
};
