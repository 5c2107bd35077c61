import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useLogin } from '@/account/useLogin';
import { Button } from '@/shared/Button';
import { Card } from '@/shared/Card';
import { User } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { BuyTicketsButton } from '../lists/BuyTicketsButton';

/** Shown without a login, which tickets need. */
export const NotSignedIn = () => {
  const { login, loading } = useLogin();
  const enter = () => {
    void logEvent('PRESS_LOGIN_MY_PRODUCTS');
    void login();
  };
  return (
    <Card>
      <View style={{ padding: 24, gap: 16 }}>
        <Text large style={{ textAlign: 'center' }}>
          {t('products_not_signed_in')}
        </Text>
        <Button
          text={t('products_sign_in_button')}
          icon={<User large tintColor={useTheme().button.primary.text} />}
          loading={loading}
          onPress={enter}
        />
        <BuyTicketsButton type="secondary" text={t('products_buy_tickets_button')} />
      </View>
    </Card>
  );
};
