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
import { widgetsSelectors } from '@/widgets/store';
import { getOrders } from './orders/orders';
import { WALLET_ID_KEY } from './sdk/walletIdKey';
import { loadTolvia } from './loadTolvia';

/** If there may be tickets, they are loaded in advance, so that the tab can show their number. */
const mayHoldTickets = () => Boolean(MMKVStorage.getString(WALLET_ID_KEY)) || getOrders().length > 0;

const logger = createLogger('useTolviaWalletID');

const AFTER_CHANGE = 500;

const tell = async (language: LanguageCode) => {
  const { Tolvia } = await import('@/device/tolvia');
  await Tolvia.setLanguage(language).catch(() => undefined);
};

/**
 * Prepares the joint ticket, also while the feature is off: sets the language, creates the account's wallet, and
 * loads the tickets when the app is idle.
 */
export const TolviaEffect = () => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  useEffect(() => {
    // In a browser the software is only loaded for the ticket screens, and then gets the language.
    if (Platform.OS === 'web') return undefined;
    const timer = setTimeout(() => void tell(language), AFTER_CHANGE);
    return () => clearTimeout(timer);
  }, [language]);

  const isLoggedIn = useLoggedIn();
  const isOnHomeScreen = useAppSelector(state =>
    Boolean(widgetsSelectors.getWidgetConfigsRaw(state)?.some(({ type }) => type === 'TICKETS_WIDGET')),
  );
  useEffect(() => {
    if (isLoggedIn) void untilIdle().then(() => (isOnHomeScreen || mayHoldTickets()) && loadTolvia());
  }, [isLoggedIn, isOnHomeScreen]);

  const profile = useProfile({ fetchPolicy: 'cache-only' }).data?.profile;
  const account = profile?.auth0Id ?? profile?.email;
  const isMissing = Boolean(profile) && !profile?.galtiroWalletId;
  const [create] = useCreateTolviaWalletIdMutation({ refetchQueries: [{ query: ProfileResultDocument }] });
  useEffect(() => {
    if (isMissing) create().catch(error => logger.warn('error creating wallet ID for user', error));
  }, [account, isMissing, create]);
  return null;
};
