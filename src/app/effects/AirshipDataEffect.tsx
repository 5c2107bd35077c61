import { useEffect } from 'react';
import { useAuth0Id, useLoggedIn } from '@/account/keychain';
import { BUILD } from '@/config/buildConfig';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { isPushConsentGiven } from '@/store/consents';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { addTagsToGroup, removeTagsFromGroup, setAttribute, setLocale } from '@/device/pushService';
import { createLogger } from '@/utils/logger';
import { assignChannel, retryUnregistrations } from './push/channel';
import { usePushFeatures } from './push/usePushFeatures';

const logger = createLogger('airship');

const useChannelOwner = () => {
  const isRunning = useAppSelector(isPushConsentGiven);
  const auth0Id = useAuth0Id();
  useEffect(() => {
    logger.info('User of the channel:', auth0Id);
    assignChannel(auth0Id).catch(error => logger.error('The channel could not be read', error));
    // There is no channel before the service runs.
  }, [auth0Id, isRunning]);

  const { isConnected } = useNetworkInfo();
  useEffect(() => {
    if (isConnected) void retryUnregistrations();
  }, [isConnected]);
};

/** Sends the traveller's choices and account to the push service. */
export const AirshipDataEffect = () => {
  const isSignedIn = useLoggedIn();
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  usePushFeatures();
  useChannelOwner();

  useEffect(() => {
    logger.debug('Language of the messages:', language);
    setLocale(language);
  }, [language]);

  useEffect(() => {
    if (isSignedIn) addTagsToGroup('accounts', ['is_logged_in', 'has_account']);
    else removeTagsFromGroup('accounts', ['is_logged_in']);
  }, [isSignedIn]);

  useEffect(() => setAttribute('build', BUILD), []);
  return null;
};
