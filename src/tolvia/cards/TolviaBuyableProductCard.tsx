import { useContext, useState } from 'react';
import { View } from 'react-native';
import { useProfile } from '@/profile/useProfile';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { Button } from '@/shared/Button';
import { Markdown } from '@/shared/Markdown';
import { OrderLimit } from '@/shop/OrderLimit';
import { ProductCounter } from '@/shop/ProductCounter';
import { productsSelectors } from '@/shop/store';
import { useGatedPurchase } from '@/shop/useGatedPurchase';
import { useAppSelector } from '@/store/hooks';
import { ShortDescription, TicketText, TitlePrice } from '@/ticketCard/CardParts';
import { localPriceFormatterCents } from '@/ticketCard/priceFormatters';
import { Ticket } from '@/ticketCard/Ticket';
import { t } from '@/utils/translate';
import type { TolviaBuyableProduct } from '../sdk/records';
import { usePendingOrders } from '../orders/orders';
import { useTolvia } from '../TolviaContext';
import { mostToBuy } from './walletCapacity';
import { useTolviaCheckoutAction } from './useTolviaCheckoutAction';

interface Props {
  product: TolviaBuyableProduct;
  collapsed: boolean;
  onPress: () => void;
  onBought: () => void;
}

/** A type of joint ticket in the shop. */
export const TolviaBuyableProductCard = ({ product, collapsed, onPress, onBought }: Props) => {
  const { name, price, description } = product.productInfo;
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const { activeTickets, boughtTickets, isOwnWallet } = useTolvia();
  const pendingOrders = usePendingOrders();
  const { loading: isProfileLoading } = useProfile({ fetchPolicy: 'cache-only' });
  const isBuyingAny = useAppSelector(productsSelectors.getIsBuyingProduct);
  const { checkout, loading } = useTolviaCheckoutAction();
  const [chosen, setChosen] = useState(1);

  const most = mostToBuy({ activeTickets, boughtTickets, pendingOrders }, product.orderAmountLimit);
  const isBlocked = most === 0;
  const quantity = Math.min(chosen, most);
  const { press, dialogs } = useGatedPurchase({
    // Checked again, since the traveller may have spent a while on the steps before.
    pay: async () => {
      if (quantity > 0) await checkout(product, quantity);
    },
    onBought,
  });
  const isExpanded = !collapsed || screenReaderEnabled;
  const unitPrice = localPriceFormatterCents(price);
  const total = localPriceFormatterCents(price * quantity);

  return (
    <>
      <Ticket isCollapsed={!isExpanded} name={`${name}, ${unitPrice}`} onPress={onPress}>
        <Ticket.Header>
          <Ticket.HeaderTitle>{name}</Ticket.HeaderTitle>
          <Ticket.HeaderRight>
            <TitlePrice price={unitPrice} />
          </Ticket.HeaderRight>
        </Ticket.Header>
        <Ticket.Seperator />
        <Ticket.Body>
          <ShortDescription text={name} isExpanded={isExpanded} />
          <Ticket.BodyCollapsible collapsed={!isExpanded}>
            <Markdown light color="ticketComponent.default.text" content={description} />
            <View style={{ paddingTop: 8, gap: 16 }}>
              <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
                <ProductCounter
                  ticketName={name}
                  value={quantity}
                  max={most}
                  onChange={setChosen}
                  isDisabled={isBlocked}
                />
                <TicketText XL bold>
                  {total}
                </TicketText>
              </View>
              {isBlocked && <OrderLimit>{t('tolvia_wallet_full')}</OrderLimit>}
              <Button
                text={t('buy_now')}
                accessibilityElementsHidden={isBlocked}
                importantForAccessibility={isBlocked ? 'no-hide-descendants' : undefined}
                disabled={isProfileLoading || isBlocked || isBuyingAny || !isOwnWallet}
                loading={loading}
                onPress={press}
              />
            </View>
          </Ticket.BodyCollapsible>
        </Ticket.Body>
      </Ticket>
      {dialogs}
    </>
  );
};
