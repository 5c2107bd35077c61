import { useState } from 'react';
import styled from 'styled-components/native';
import { useLoggedIn } from '@/account/keychain';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { useProfile } from '@/marks/useProfile';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { wait } from '@/utils/wait';
import { LoginDialog } from '../LoginDialog';
import { ProfileAlert } from '../ProfileAlert';
import { usePurchaseGate, type CachedProfile } from '../purchaseGate';
import type { Purchase } from '../store';
import { RowCard } from './RowCard';

/** How a ticket is paid for. It fails with a "PaymentError" when the traveller should read why. */
interface Payment {
  startPayment: (product: ProductInfo, number: number, travellers: number) => Promise<void>;
  loading: boolean;
}

interface Props {
  purchase: Partial<Purchase>;
  payment: Payment;
}

const Notch = styled.View<{ $side: 'left' | 'right' }>`
  position: absolute;
  top: 50%;
  ${({ $side }) => $side}: -8px;
  width: 16px;
  height: 16px;
  margin-top: -8px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.screen.background};
`;

/** The traveller's usual ticket, one press away. */
export const TicketBundleRebuyCard = ({ purchase: { product, travellers = 1 }, payment }: Props) => {
  const isLoggedIn = useLoggedIn();
  const { data } = useProfile({ fetchPolicy: 'cache-only' });
  const passGates = usePurchaseGate();
  const [isBuying, setBuying] = useState(false);
  const [shown, setShown] = useState<'login' | 'profile'>();
  const [refusal, setRefusal] = useState<string>();
  if (!product) return null;
  const name = getPropertyForLanguage(product.name) || '';

  const buy = async () => {
    setBuying(true);
    try {
      // Always one: who wants more goes to the shop.
      await payment.startPayment(product, 1, travellers);
    } catch (error) {
      if (error instanceof Error && error.name === 'PaymentError') setRefusal(error.message);
    }
    setBuying(false);
  };
  const goOn = (profile: CachedProfile) => {
    setShown(undefined);
    passGates(profile, () => void buy());
  };
  const press = () => {
    void logEvent('REBUY_CARD_PRESSED', { product });
    if (!isLoggedIn) setShown('login');
    else if (data?.profile) goOn(data.profile);
    else setShown('profile');
  };
  const missProfile = async () => {
    setShown(undefined);
    await wait(500);
    setShown('profile');
  };
  const forget = () => setRefusal(undefined);

  return (
    <>
      <RowCard>
        <Text XL bold>
          {name}
        </Text>
        <Button
          text={t('rebuy_product_button', { product: name })}
          accessibilityLabel={t('rebuy_button')}
          accessibilityHint={t('acc_products_tickets_rebuy_ticket_hint', { productName: name })}
          loading={payment.loading}
          disabled={isBuying}
          onPress={press}
        />
        <Notch $side="left" />
        <Notch $side="right" />
      </RowCard>
      <LoginDialog
        visible={shown === 'login'}
        onDialogClose={() => setShown(undefined)}
        onLoginSuccess={goOn}
        onProfileError={() => void missProfile()}
      />
      <ProfileAlert
        visible={shown === 'profile'}
        onVisibleChange={isVisible => setShown(isVisible ? 'profile' : undefined)}
      />
      <Alert
        visible={Boolean(refusal)}
        title={t('adyen_refusal_modal_title')}
        description={refusal}
        cancelButtonOnPress={forget}
        actionButtonText={t('adyen_refusal_modal_generic_single_cta')}
        actionButtonOnPress={forget}
      >
        <Text large light>
          {t('buy_ticket_error_modal_extra_paragraph')}
        </Text>
      </Alert>
    </>
  );
};
