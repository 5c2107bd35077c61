import { useContext, useState } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { InfoBanner } from '@/shared/InfoBanner';
import { Text } from '@/shared/Text';
import { t, type TextKey } from '@/utils/translate';

/** Invites to log in. Once closed, it stays away until the next start. */
export const NotLoggedInBanner = () => {
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const isLoggedIn = useLoggedIn();
  const { login } = useLogin();
  const [isDismissed, setDismissed] = useState(false);
  if (screenReaderEnabled) return null;

  const link = (text: TextKey, isSignup: boolean) => (
    <Text bold color="interaction" accessibilityRole="link" onPress={() => void login({ isSignup })}>
      {t(text)}
    </Text>
  );
  return (
    <InfoBanner visible={!isLoggedIn && !isDismissed} onClosePressed={() => setDismissed(true)}>
      <Text>
        {`${t('login_banner')}\n`}
        {link('login_banner_log_in', false)}
        {` ${t('seperator_or')} `}
        {link('login_banner_create_account', true)}
      </Text>
    </InfoBanner>
  );
};
