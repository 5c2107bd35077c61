import { useContext, useState } from 'react';
import { View } from 'react-native';
import type { BuyableProduct } from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { Markdown } from '@/shared/Markdown';
import { memoised } from '@/shared/memoised';
import { ValidUntil } from '@/shared/moreIcons';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { useAppSelector } from '@/store/hooks';
import { ShortDescription, TicketText } from '@/ticketCard/CardParts';
import { localPriceFormatterCents } from '@/ticketCard/priceFormatters';
import { Ticket } from '@/ticketCard/Ticket';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { useSharedExpandedState } from './SharedExpandedState';
import { PurchaseBlock, type Numbers } from './PurchaseBlock';
import { productsSelectors } from '../store';
import { useGatedPurchase } from '../useGatedPurchase';
import { usePayment } from '../usePayment';

interface Props {
  ticket: BuyableProduct;
  /** Called after the payment. */
  onBought: () => void;
}

const isForGroup = ({ minTravellersLimit, maxTravellersLimit }: BuyableProduct) =>
  minTravellersLimit !== maxTravellersLimit;

const priceOf = (ticket: BuyableProduct) =>
  localPriceFormatterCents(
    (ticket.productInfo?.price ?? 0) * (isForGroup(ticket) ? 1 : (ticket.minTravellersLimit ?? 1)),
  );

// The title's label already contains the price.
const inTitle = {
  ...accessibilityProps({ accessibilityElementsHidden: true }),
  importantForAccessibility: 'no',
} as const;

const Header = ({ ticket }: { ticket: BuyableProduct }) => {
  const { productInfo, promotion } = ticket;
  const price = priceOf(ticket);
  const offer = getPropertyForLanguage(promotion?.description);
  const before = promotion?.originalPrice;
  return (
    <Ticket.Header>
      <Ticket.HeaderTitle>{getPropertyForLanguage(productInfo?.name)}</Ticket.HeaderTitle>
      <Ticket.HeaderRight>
        <TicketText bold {...inTitle}>
          {isForGroup(ticket) ? `${price} ${t('per_person_abbreviation')}` : price}
        </TicketText>
      </Ticket.HeaderRight>
      {(offer || before != null) && (
        <View
          style={{
            width: '100%',
            flexDirection: 'row',
            flexWrap: 'wrap',
            justifyContent: 'space-between',
            columnGap: 8,
          }}
        >
          <TicketText small light style={{ flexShrink: 1 }}>
            {offer}
          </TicketText>
          {before != null && (
            <TicketText small light {...inTitle}>
              {`${t('instead_of')} ${localPriceFormatterCents(before)}`}
            </TicketText>
          )}
        </View>
      )}
    </Ticket.Header>
  );
};

/** A product in the shop: a press expands it, its button buys it. */
export const BuyableTicket = memoised(({ ticket, onBought }: Props) => {
  const { productInfo, orderAmountLimit, minTravellersLimit, promotion } = ticket;
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const { isExpanded: isOpen, setIsExpanded } = useSharedExpandedState(productInfo?.id ?? '');
  const { loading: isProfileLoading } = useProfile({ fetchPolicy: 'cache-only' });
  const isBuyingAny = useAppSelector(productsSelectors.getIsBuyingProduct);
  const [numbers, setNumbers] = useState<Numbers>({ tickets: 1, travellers: minTravellersLimit ?? 1 });
  const { startPayment, loading } = usePayment();
  const { press, dialogs } = useGatedPurchase({
    pay: () => startPayment(productInfo!, numbers.tickets, numbers.travellers),
    onBought,
  });
  if (!productInfo) return null;

  const isExpanded = isOpen || screenReaderEnabled;
  const validity = getPropertyForLanguage(productInfo.validity);
  return (
    <>
      <Ticket
        bannerImageAssetId={promotion?.imageId}
        nbOfCardsInBackground={productInfo.nrOfTickets ?? 0}
        isCollapsed={!isExpanded}
        name={`${getPropertyForLanguage(productInfo.name) ?? ''}, ${priceOf(ticket)}`}
        onPress={() => setIsExpanded(!isOpen)}
      >
        <Header ticket={ticket} />
        <Ticket.Seperator />
        <Ticket.Body>
          <ShortDescription
            text={getPropertyForLanguage(productInfo.buyableShortDescription)}
            isExpanded={isExpanded}
          />
          <Ticket.BodyCollapsible collapsed={!isExpanded}>
            <Markdown
              light
              color="ticketComponent.default.text"
              content={getPropertyForLanguage(productInfo.buyableLongDescription) || ''}
            />
            {validity ? (
              <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 }}>
                <ValidUntil large />
                <PartialBoldText light color="ticketComponent.default.text" content={validity} />
              </View>
            ) : null}
            <PurchaseBlock
              ticket={ticket}
              numbers={numbers}
              setNumbers={setNumbers}
              isDisabled={!orderAmountLimit?.limit || isBuyingAny || isProfileLoading}
              isBuying={loading}
              onBuy={press}
            />
          </Ticket.BodyCollapsible>
        </Ticket.Body>
      </Ticket>
      {dialogs}
    </>
  );
});
