import { useEffect } from 'react';
import { Platform } from 'react-native';
import { ProfileResultDocument, useCreateTolviaWalletIdMutation } from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { createLogger } from '@/utils/logger';
import type { LanguageCode } from '@/utils/translate';

const logger = createLogger('useTolviaWalletID');

const AFTER_CHANGE = 500;

const tell = async (language: LanguageCode) => {
  const { Tolvia } = await import('@/device/tolvia');
  await Tolvia.setLanguage(language).catch(() => undefined);
};

/** Prepares the joint ticket on every phone, also where it is switched off still: its language, and the account's wallet. */
export const TolviaEffect = () => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  useEffect(() => {
    // A page has no such software before somebody looks at tickets, and then it is told.
    if (Platform.OS === 'web') return undefined;
    const timer = setTimeout(() => void tell(language), AFTER_CHANGE);
    return () => clearTimeout(timer);
  }, [language]);

  const profile = useProfile({ fetchPolicy: 'cache-only' }).data?.profile;
  const account = profile?.auth0Id ?? profile?.email;
  const isMissing = Boolean(profile) && !profile?.galtiroWalletId;
  const [create] = useCreateTolviaWalletIdMutation({ refetchQueries: [{ query: ProfileResultDocument }] });
  useEffect(() => {
    if (isMissing) create().catch(error => logger.warn('error creating wallet ID for user', error));
  }, [account, isMissing, create]);
  return null;
};
