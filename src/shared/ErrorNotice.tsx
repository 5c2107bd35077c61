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
  /** False where only the traveller may try again, because the phone then asks them something. */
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
  /** As wide as its parent, and its buttons with it. */
  fullWidth?: boolean;
  /** Takes the free room of its parent. */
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

/** Stands in the place of what could not be loaded, and says so too while the phone is offline. */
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
  useRetryOnReconnect(isConnected, retriesOnReconnect ? retry : undefined);

  if (!error && isConnected) return null;

  // Only an error record can have codes, which decide about the button.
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
