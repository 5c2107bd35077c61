import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { forceTokenRefresh } from '@/account/keychain';
import { useResendVerificationEmailMutation } from '@/backend/graphqlOperations';
import { useIsFocused } from '@/navigation/useIsFocused';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { t } from '@/utils/translate';
import { useProfile } from './useProfile';

/** In milliseconds. E-mails take a while to arrive. */
const UNTIL_NEXT_LETTER = 30_000;

interface Props {
  style?: StyleProp<ViewStyle>;
  /** "widget": for the home screen, without a title and at full width. */
  mode?: 'products' | 'widget';
}

const Container = styled.View<{ $withoutMargin: boolean }>`
  gap: 12px;
  margin: 0 ${({ $withoutMargin }) => ($withoutMargin ? 0 : 24)}px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const useVerificationEmail = () => {
  const [send, { loading }] = useResendVerificationEmailMutation();
  const [isSent, setSent] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [canSendAgain, setCanSendAgain] = useState(false);

  useEffect(() => {
    if (!isSent || canSendAgain) return;
    const timer = setTimeout(() => setCanSendAgain(true), UNTIL_NEXT_LETTER);
    return () => clearTimeout(timer);
  }, [isSent, canSendAgain]);

  const sendLetter = async () => {
    setFailed(false);
    setCanSendAgain(false);
    try {
      await send();
      setSent(true);
    } catch {
      setFailed(true);
    }
  };
  return { sendLetter, isSending: loading, isSent, hasFailed, canSendAgain };
};

/** Refetches the profile; the parent hides the card when the address is confirmed. */
const useCheck = () => {
  const { refetch } = useProfile();
  const isFocused = useIsFocused();
  const [isChecking, setChecking] = useState(isFocused);
  const check = useLatestCallback(async () => {
    setChecking(true);
    await forceTokenRefresh().catch(() => undefined);
    await refetch().catch(() => undefined);
    setChecking(false);
  });
  useEffect(() => {
    if (isFocused) void check();
  }, [isFocused, check]);
  return { check, isChecking };
};

/** Asks travellers to confirm their e-mail address, which is needed to board and to link a smart card. */
export const VerifyEmailCard = ({ style, mode = 'products' }: Props) => {
  const isWidget = mode === 'widget';
  const { sendLetter, isSending, isSent, hasFailed, canSendAgain } = useVerificationEmail();
  const { check, isChecking } = useCheck();
  return (
    <Container style={style} $withoutMargin={isWidget}>
      {!isWidget && (
        <Text large bold accessibilityRole="header">
          {t('subscriptions_verify_email_card_title')}
        </Text>
      )}
      <Text light>
        {t(
          isWidget
            ? 'widget_digital_travel_not_confirmed_description'
            : 'subscriptions_verify_email_card_description',
        )}
      </Text>
      {isSent && <Text bold>{t('subscriptions_verify_email_card_resend_success')}</Text>}
      {!isSent && !isWidget && <Text bold>{t('subscriptions_verify_email_card_resend_title')}</Text>}
      {!isSent && (
        <Button
          text={t('subscriptions_verify_email_card_resend_button')}
          loading={isSending}
          onPress={() => void sendLetter()}
        />
      )}
      <Button
        type={isSent ? 'primary' : 'secondary'}
        text={t('subscriptions_verify_email_card_check_verify')}
        loading={isChecking}
        onPress={() => void check()}
      />
      {isSent && canSendAgain && (
        <Button
          type="secondary"
          text={t('subscriptions_verify_email_card_resend_button')}
          loading={isSending}
          onPress={() => void sendLetter()}
        />
      )}
      {hasFailed && (
        <Text color="font.redColor" accessibilityRole="alert">
          {t('subscriptions_verify_email_card_resend_failed')}
        </Text>
      )}
    </Container>
  );
};
