import { useTheme } from 'styled-components/native';
import { useLogin } from '@/account/useLogin';
import { Button } from '@/shared/Button';
import { User } from '@/shared/moreIcons';
import { t } from '@/utils/translate';
import { MessageCard } from './MessageCard';

/** Shown without a login, which cards need. */
export const SignedOut = () => {
  const { login, loading, isNewAccount } = useLogin();
  return (
    <MessageCard text={t('subscriptions_overview_not_signed_in')}>
      <Button
        text={t('login_button_auth0')}
        icon={<User large tintColor={useTheme().button.primary.text} />}
        loading={loading && !isNewAccount}
        disabled={loading}
        onPress={() => void login()}
      />
      <Button
        type="secondary"
        text={t('new_account_button')}
        loading={loading && isNewAccount}
        disabled={loading}
        onPress={() => void login({ isSignup: true })}
      />
    </MessageCard>
  );
};
