import { useEffect, useEffectEvent } from 'react';
import type { LogoutReason } from '@/backend/authErrors';
import { isOfThisRun } from '@/account/recordLogout';
import { useLogin } from '@/account/useLogin';
import { showSystemAlert } from '@/shared/showSystemAlert';
import { deviceSelectors } from '@/store/device';
import { useAppSelector } from '@/store/hooks';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';

const logger = createLogger('LogoutReasonEffect');

const useLogged = (name: string, value: unknown) =>
  useEffect(() => logger.info(`${name}: ${value}`), [name, value]);

const wanted: (string | undefined)[] = [
  'USER_TRIGGERED',
  'RESET_APP_BY_USER_REQUEST',
  'NEW_INSTALL_DETECTED',
] satisfies LogoutReason[];

/** Explains an automatic sign-out to the traveller. */
const useExplanation = (reason?: string, timestamp?: number) => {
  const { login } = useLogin();
  const explain = useEffectEvent(() => {
    if (!isOfThisRun(timestamp) || wanted.includes(reason)) return;
    showSystemAlert(t('logged_out_title'), t('logged_out_description'), [
      { text: t('close'), style: 'cancel' },
      { text: t('login_link'), onPress: () => void login() },
    ]);
  });
  useEffect(() => explain(), [timestamp]);
};

/** Logs the reason of the last sign-out. Only the error's status, since the rest could contain a token. */
export const LogoutReasonEffect = () => {
  const error = useAppSelector(deviceSelectors.getLatestLogoutError);
  const reason = useAppSelector(deviceSelectors.getLatestLogoutReason);
  const timestamp = useAppSelector(deviceSelectors.getLatestLogoutTimestamp);
  useLogged('latestLogoutReason', reason);
  useLogged('latestLogoutTimestamp', timestamp);
  useLogged('latestLogoutError status', JSON.stringify(error?.status));
  useExplanation(reason, timestamp);
  return null;
};
