import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { InfoBanner } from '@/shared/InfoBanner';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t, type TextKey } from '@/utils/translate';

const styles = StyleSheet.create({ ways: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5 } });
const slop = { top: 4, bottom: 12 };

/** Suggests to log in. Once closed it stays hidden until the next start. */
export const NotLoggedInBanner = () => {
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const isLoggedIn = useLoggedIn();
  const { login } = useLogin();
  const [isDismissed, setDismissed] = useState(false);
  if (screenReaderEnabled) return null;

  const link = (text: TextKey, isSignup: boolean) => (
    <SafeTouchable
      accessibilityRole="button"
      hitSlop={slop}
      onPress={() => void login({ isSignup })}
      style={{ flexShrink: 1 }}
    >
      <Text bold color="interaction">
        {t(text)}
      </Text>
    </SafeTouchable>
  );
  return (
    <InfoBanner visible={!isLoggedIn && !isDismissed} onClosePressed={() => setDismissed(true)}>
      <Text>{t('login_banner')}</Text>
      <View style={styles.ways}>
        {link('login_banner_log_in', false)}
        <Text>{t('seperator_or')}</Text>
        {link('login_banner_create_account', true)}
      </View>
    </InfoBanner>
  );
};
