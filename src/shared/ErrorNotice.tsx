import styled, { useTheme } from 'styled-components/native';
import { usePermissionPages } from '@/navigation/usePermissionPages';
import { isLocationConsentGiven } from '@/store/consents';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { Button } from './Button';
import { getErrorMessage, type UserFacingError } from './errorMessages';
import { useRetryOnReconnect } from './useRetryOnReconnect';
import { ExpiryWarning, Refresh } from './icons';
import { Text } from './Text';
import { useNetworkInfo } from './useNetworkInfo';

export type { UserFacingError } from './errorMessages';

interface Props {
  error?: UserFacingError | null;
  retry?: () => void;
  /** False if a retry makes the phone ask for something, so that it needs a press. */
  retriesOnReconnect?: boolean;
  title?: string;
  showTitle?: boolean;
  showIcon?: boolean;
  showRetryIcon?: boolean;
  retryAccessibilityHint?: string;
  topMargin?: number;
  bottomMargin?: number;
  leftPadding?: number;
  rightPadding?: number;
  /** Uses the parent's full width, also for the buttons. */
  fullWidth?: boolean;
  /** Fills the available height. */
  flexible?: boolean;
}

const Notice = styled.View<{ $wide: boolean; $flexible: boolean }>`
  width: ${({ $wide }) => ($wide ? '100%' : '90%')};
  align-self: center;
  align-items: center;
  justify-content: center;
  ${({ $flexible }) => $flexible && 'flex: 1;'}
`;

const Line = styled(Text)`
  text-align: center;
`;

const Action = styled(Button)<{ $wide: boolean }>`
  margin-top: 24px;
  ${({ $wide }) => $wide && 'width: 100%;'}
`;

/** Shown instead of content that couldn't be loaded. Also explains when the phone is offline. */
export const ErrorNotice = ({
  error,
  retry,
  retriesOnReconnect = true,
  title,
  showTitle = true,
  showIcon = true,
  showRetryIcon = false,
  retryAccessibilityHint,
  topMargin = 0,
  bottomMargin = 0,
  leftPadding = 0,
  rightPadding = 0,
  fullWidth = false,
  flexible = false,
}: Props) => {
  const theme = useTheme();
  const { openPermissions, openConsents } = usePermissionPages();
  const { isConnected } = useNetworkInfo();
  const hasPermission = useAppSelector(preferencesSelectors.hasLocationPermission);
  const hasConsent = useAppSelector(isLocationConsentGiven);
  useRetryOnReconnect(retriesOnReconnect ? retry : undefined);

  if (!error && isConnected) return null;

  // Only an error object has codes, which decide about the button.
  const { code, publicCode } = typeof error === 'object' && error ? error : {};
  const needsPermission = isConnected && !hasPermission && code === 'no-location';
  const needsConsent = !hasConsent && code === 'no-location-consent';

  return (
    <Notice
      $wide={fullWidth}
      $flexible={flexible}
      style={{
        marginTop: topMargin,
        marginBottom: bottomMargin,
        paddingLeft: leftPadding,
        paddingRight: rightPadding,
      }}
    >
      {showIcon && <ExpiryWarning style={{ width: 30, height: 30, marginBottom: 16 }} />}
      {showTitle && <Line bold>{title || t('oops')}</Line>}
      <Line style={isConnected ? { fontSize: 15 } : { fontSize: 14, marginBottom: 8 }}>
        {t((isConnected && getErrorMessage(error)) || 'error_description_no_internet')}
      </Line>
      {publicCode && <Line mini style={{ marginTop: 6 }}>{`Code: ${publicCode}`}</Line>}
      {retry && isConnected && !needsPermission && !needsConsent && (
        <Action
          $wide={fullWidth}
          text={t('try_again')}
          accessibilityHint={retryAccessibilityHint}
          icon={
            showRetryIcon ? (
              <Refresh tintColor={theme.button.primary.text} style={{ width: 24, height: 24 }} />
            ) : undefined
          }
          onPress={retry}
        />
      )}
      {needsPermission && <Action $wide={fullWidth} text={t('permissions')} onPress={openPermissions} />}
      {needsConsent && (
        <Action
          $wide={fullWidth}
          text={t('error_description_no_location_consent_cta')}
          onPress={openConsents}
        />
      )}
    </Notice>
  );
};
