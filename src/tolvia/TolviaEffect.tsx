import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { ProfileResultDocument, useCreateTolviaWalletIdMutation } from '@/backend/graphqlOperations';
import { MMKVStorage } from '@/device/storage';
import { useProfile } from '@/profile/useProfile';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { createLogger } from '@/utils/logger';
import type { LanguageCode } from '@/utils/translate';
import { untilIdle } from '@/utils/untilIdle';
import { getOrders } from './orders/orders';
import { WALLET_ID_KEY } from './sdk/walletIdKey';
import { openTolvia } from './visits';

/** Whoever may hold a ticket, or waits for one, sees so on the tab without opening it. */
const mayHoldTickets = () => Boolean(MMKVStorage.getString(WALLET_ID_KEY)) || getOrders().length > 0;

const logger = createLogger('useTolviaWalletID');

const AFTER_CHANGE = 500;

const tell = async (language: LanguageCode) => {
  const { Tolvia } = await import('@/device/tolvia');
  await Tolvia.setLanguage(language).catch(() => undefined);
};

/**
 * Prepares the joint ticket on every phone, also where it is switched off still: its language, the account's wallet, and
 * in spare time what is in it.
 */
export const TolviaEffect = () => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  useEffect(() => {
    // A page has no such software before somebody looks at tickets, and then it is told.
    if (Platform.OS === 'web') return undefined;
    const timer = setTimeout(() => void tell(language), AFTER_CHANGE);
    return () => clearTimeout(timer);
  }, [language]);

  const isLoggedIn = useLoggedIn();
  useEffect(() => {
    if (isLoggedIn) void untilIdle().then(() => mayHoldTickets() && openTolvia());
  }, [isLoggedIn]);

  const profile = useProfile({ fetchPolicy: 'cache-only' }).data?.profile;
  const account = profile?.auth0Id ?? profile?.email;
  const isMissing = Boolean(profile) && !profile?.galtiroWalletId;
  const [create] = useCreateTolviaWalletIdMutation({ refetchQueries: [{ query: ProfileResultDocument }] });
  useEffect(() => {
    if (isMissing) create().catch(error => logger.warn('error creating wallet ID for user', error));
  }, [account, isMissing, create]);
  return null;
};
