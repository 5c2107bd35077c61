import { useEffect, useState } from 'react';
import { isSame } from '@/shared/memoised';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { resumeInterruptedPayment } from '@/shop/usePendingOrders';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { useActivationFlow } from '../activation/useActivationFlow';
import type { TolviaValue } from '../TolviaContext';
import { getErrorMessage, setTolviaLanguage } from '../sdk/TolviaSDK';
import { useTolviaActiveTickets, useTolviaBoughtTickets, useTolviaBuyableProducts } from './useTicketLists';
import { useTolviaConnectAction } from './useTolviaConnectAction';
import { useTolviaInitializeAction } from './useTolviaInitializeAction';
import { useTolviaWalletId } from './useTolviaWalletId';

const AFTER_LANGUAGE = 500;
const WHILE_PENDING = 2500;

/** Keeps what the phone knows of the joint ticket in step with the partner's software. */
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
    await boughts.refresh();
    await actives.refresh();
  });
  const flow = useActivationFlow(refresh);

  useEffect(resumeInterruptedPayment, []);
  useEffect(() => {
    const timer = setTimeout(() => {
      setTolviaLanguage(language);
      void refresh();
    }, AFTER_LANGUAGE);
    return () => clearTimeout(timer);
  }, [language, refresh]);
  // What was asked for before had no answer.
  useEffect(() => {
    if (isInitialized) void refresh();
  }, [isInitialized, walletId, refresh]);

  const { pendingOrders } = boughts;
  useEffect(() => {
    if (!pendingOrders.length) return undefined;
    const timer = setInterval(() => void refresh(), WHILE_PENDING);
    return () => clearInterval(timer);
  }, [pendingOrders, refresh]);

  const isOwnWallet = Boolean(walletId) && walletId === profileWalletId;
  const activate = useLatestCallback((contractSerialNumber: string, tariffId: number) => {
    if (isOwnWallet) flow.activate(contractSerialNumber, tariffId);
  });
  const reconnect = useLatestCallback(() => void (profileWalletId && connection.connect(profileWalletId)));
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
    hasPendingOrders: pendingOrders.length > 0,
    init,
    reconnect,
    isInstalling: installation.loading,
    isConnecting: connection.loading,
    isRefreshing: buyables.loading || boughts.loading || actives.loading,
    error,
    buyableProducts: buyables.buyableProducts,
    boughtTickets: boughts.boughtTickets,
    activeTickets: actives.activeTickets,
    isIdOutOfSync: Boolean(profileWalletId && walletId) && profileWalletId !== walletId,
    isOwnWallet,
    setLanguage,
  };
  // Most refreshes bring what was there before: then no screen is drawn again.
  const [value, setValue] = useState(latest);
  if (!isSame(value, latest)) setValue(latest);
  return { value, flow };
};
