import styled from 'styled-components/native';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import type { Purchase } from '@/shop/store';
import { useGatedPurchase } from '@/shop/useGatedPurchase';
import { logEvent } from '@/telemetry/analytics';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { RowCard } from './RowCard';

/** Rejects with a "PaymentError" if the reason should be shown. */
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

/** Buys the traveller's most frequent ticket again, with one press. */
export const TicketBundleRebuyCard = ({ purchase: { product, travellers = 1 }, payment }: Props) => {
  const { press, dialogs } = useGatedPurchase({
    // Always one; more can be bought in the shop.
    pay: () => payment.startPayment(product!, 1, travellers),
  });
  if (!product) return null;
  const name = getPropertyForLanguage(product.name) || '';
  const buy = () => {
    void logEvent('REBUY_CARD_PRESSED', { product });
    press();
  };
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
          onPress={buy}
        />
        <Notch $side="left" />
        <Notch $side="right" />
      </RowCard>
      {dialogs}
    </>
  );
};
