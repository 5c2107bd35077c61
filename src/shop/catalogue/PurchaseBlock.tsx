import { View } from 'react-native';
import styled from 'styled-components/native';
import type { BuyableProduct } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { TicketText } from '@/ticketCard/CardParts';
import { localPriceFormatterCents } from '@/ticketCard/priceFormatters';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { OrderLimit } from '../OrderLimit';
import { ProductCounter } from '../ProductCounter';
import { countedName, startCase } from './startCase';

export interface Numbers {
  tickets: number;
  travellers: number;
}

interface Props {
  ticket: BuyableProduct;
  numbers: Numbers;
  setNumbers: (numbers: Numbers) => void;
  isDisabled: boolean;
  isBuying: boolean;
  onBuy: () => void;
}

const Row = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: space-between;
  gap: 12px;
`;

/** The number of tickets and travellers, the price, and the button. */
export const PurchaseBlock = ({ ticket, numbers, setNumbers, isDisabled, isBuying, onBuy }: Props) => {
  const { productInfo, orderAmountLimit, minTravellersLimit, maxTravellersLimit } = ticket;
  const { tickets, travellers } = numbers;
  const name = getPropertyForLanguage(productInfo?.name) || '';
  const limit = orderAmountLimit?.limit ?? 0;
  const reason = getPropertyForLanguage(orderAmountLimit?.reason);
  const price = localPriceFormatterCents((productInfo?.price ?? 0) * travellers * tickets);
  const isGroup = minTravellersLimit !== maxTravellersLimit;
  const isSoldOut = limit < 1;

  const total = (
    <TicketText XL bold>
      {price}
    </TicketText>
  );
  const chooser = isGroup ? (
    <>
      <TicketText bold>{t('ticket_details_amount_of_travellers')}</TicketText>
      <Row>
        <ProductCounter
          ticketName={name}
          value={travellers}
          min={minTravellersLimit ?? 1}
          max={Math.max(1, maxTravellersLimit ?? 1)}
          onChange={chosen => setNumbers({ ...numbers, travellers: chosen })}
          isDisabled={isDisabled}
        />
        {total}
      </Row>
      {isSoldOut && <OrderLimit>{reason}</OrderLimit>}
    </>
  ) : limit > 1 ? (
    <>
      <Row>
        <ProductCounter
          ticketName={name}
          value={tickets}
          max={limit}
          onChange={chosen => setNumbers({ ...numbers, tickets: chosen })}
          isDisabled={isDisabled}
        />
        {total}
      </Row>
      {tickets >= limit && <OrderLimit>{reason}</OrderLimit>}
    </>
  ) : isSoldOut ? (
    <OrderLimit>{reason}</OrderLimit>
  ) : (
    total
  );

  const label = isGroup
    ? t('acc_buy_products_buy_button_group_label', {
        ticketName: startCase(name),
        personAmount: travellers,
        price,
      })
    : t('acc_buy_products_buy_button_label', {
        ticketsAmount: tickets,
        ticketName: countedName(name, tickets),
        price,
      });
  return (
    <View style={{ paddingTop: 8, gap: 16 }}>
      {chooser}
      <Button
        text={t('buy_now')}
        accessibilityLabel={label}
        accessibilityHint={t('acc_buy_products_buy_button_hint')}
        accessibilityElementsHidden={isSoldOut}
        importantForAccessibility={isSoldOut ? 'no-hide-descendants' : undefined}
        disabled={isDisabled}
        loading={isBuying}
        onPress={onBuy}
      />
    </View>
  );
};
