import type { ReactNode } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { useLogin } from '@/account/useLogin';
import { Button } from '@/shared/Button';
import { Refresh } from '@/shared/icons';
import { Add, User } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const Frame = styled.View`
  padding: 16px;
  gap: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Note = ({ text, children }: { text: string; children: ReactNode }) => (
  <Frame>
    <Text large style={{ textAlign: 'center' }}>
      {text}
    </Text>
    {children}
  </Frame>
);

/** Shown without a login, which payment methods need. */
export const SignedOutNote = ({ onSignedIn }: { onSignedIn: () => void }) => {
  const { login, loading, isLogin, isNewAccount } = useLogin();
  const enter = async (isSignup: boolean) => {
    if (await login({ isSignup })) onSignedIn();
  };
  return (
    <Note text={t('payment_methods_not_signed_in')}>
      <Button
        text={t('sign_in_button')}
        icon={<User large tintColor={useTheme().button.primary.text} />}
        disabled={loading}
        loading={loading && isLogin}
        onPress={() => void enter(false)}
      />
      <Button
        type="secondary"
        text={t('new_account_button')}
        disabled={loading}
        loading={loading && isNewAccount}
        onPress={() => void enter(true)}
      />
    </Note>
  );
};

export const FailureNote = ({ onRetry }: { onRetry: () => void }) => (
  <Note text={t('payment_methods_overview_error')}>
    <Button
      text={t('try_again')}
      icon={<Refresh large tintColor={useTheme().button.primary.text} />}
      onPress={onRetry}
    />
  </Note>
);

export const NoMethodsNote = ({ onAdd }: { onAdd: () => void }) => (
  <Note text={t('payment_methods_overview_no_linked_payment_method')}>
    <Button
      text={t('payment_methods_overview_add_payment_method')}
      icon={<Add large tintColor={useTheme().button.primary.text} />}
      onPress={onAdd}
    />
  </Note>
);
