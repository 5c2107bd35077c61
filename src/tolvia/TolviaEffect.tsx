import { useEffect } from 'react';
import { ProfileResultDocument, useCreateTolviaWalletIdMutation } from '@/backend/graphqlOperations';
import { Tolvia } from '@/device/tolvia';
import { useProfile } from '@/marks/useProfile';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { createLogger } from '@/utils/logger';

const logger = createLogger('useTolviaWalletID');

const AFTER_CHANGE = 500;

/** Prepares the joint ticket on every phone, also where it is switched off still: its language, and the account's wallet. */
export const TolviaEffect = () => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  useEffect(() => {
    const timer = setTimeout(() => Tolvia.setLanguage(language).catch(() => undefined), AFTER_CHANGE);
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
