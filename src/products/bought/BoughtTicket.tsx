import { useContext, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { BoughtProduct } from '@/backend/graphqlOperations';
import { useIsFocused } from '@/navigation/useIsFocused';
import { useProfile } from '@/profile/useProfile';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { memoised } from '@/shared/memoised';
import { ProfileAlert } from '@/shop/ProfileAlert';
import { usePurchaseRequirements } from '@/shop/purchaseRequirements';
import { productsSelectors } from '@/shop/store';
import { reportTicketError } from '@/shop/ticketErrors';
import { getState } from '@/store/storeRef';
import { Ticket } from '@/ticketCard/Ticket';
import { TicketsLeft } from '@/ticketCard/TicketsLeft';
import { TravellersBadge } from '@/ticketCard/TravellersBadge';
import { isOnItsWay, ridesLeftOn } from '@/transactions/outcome';
import { seeTickets, useTransactions } from '@/transactions/store';
import { getPropertyForLanguage } from '@/utils/translate';
import { useActivation } from '../activation/useActivation';
import { ActivateAlert } from './ActivateAlert';
import { ActivateButton } from './ActivateButton';
import { BoughtTicketBody } from './BoughtTicketBody';
import { ProductInformation } from './ProductInformation';
import { useBoughtProductComponents } from './useBoughtProductComponents';
import { NotActivatableWarning } from './NotActivatableWarning';

interface Props {
  ticket: BoughtProduct;
  /** Reloads the lists; called after every attempt to activate a ticket. */
  refreshTickets?: () => void;
  /** On the home screen the card can't expand: a press opens the details in a dialog. */
  source?: 'HOME' | 'MY_PRODUCTS';
}

/** A ticket that can be activated. */
export const BoughtTicket = memoised(({ ticket, refreshTickets, source = 'MY_PRODUCTS' }: Props) => {
  const { productInfo, travellers } = ticket;
  const transactions = useTransactions().filter(({ thing }) => thing === ticket.id);
  const ridesLeft = ridesLeftOn(
    ticket.id,
    ticket.nrOfTicketsLeft ?? 0,
    transactions.filter(({ progress }) => progress === 'confirmed'),
  );
  // The next ride can follow at once, but not after a lost answer.
  const isUnsettled = transactions.some(one => isOnItsWay(one) && (!one.isNoted || ridesLeft <= 0));
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const { data } = useProfile({ fetchPolicy: 'cache-only' });
  const { activate } = useActivation({ ticket, source, refreshTickets });
  const completeSteps = usePurchaseRequirements({ needsNames: true });
  const [isUnfolded, setUnfolded] = useState(false);
  const [isActivating, setActivating] = useState(false);
  const [shown, setShown] = useState<'question' | 'profile' | 'information'>();
  const isExpanded = isUnfolded || screenReaderEnabled;
  const isFocused = useIsFocused();
  // On the home screen the card may be far down, so only who presses it has certainly seen it.
  const isSeen = isFocused && (source !== 'HOME' || Boolean(shown));
  useEffect(() => {
    if (isSeen) seeTickets([ticket.id]);
  }, [isSeen, ticket.id]);
  const close = () => setShown(undefined);

  const ask = () => {
    if (isUnsettled || productsSelectors.getIsActivatingProduct(getState())) return;
    if (!data?.profile) setShown('profile');
    else if (ridesLeft > 0) completeSteps(data.profile, () => setShown('question'));
  };

  const confirm = async () => {
    close();
    if (ridesLeft <= 0) return;
    setActivating(true);
    const isDone = await activate();
    setActivating(false);
    if (!isDone) reportTicketError('activation');
  };

  const parts = useBoughtProductComponents({ boughtProduct: ticket, onActivateTicket: ask });
  const toggle = () => setUnfolded(!isUnfolded);
  const waiting = parts?.transferedProduct || <NotActivatableWarning onPress={toggle} />;

  return (
    <>
      <Ticket
        nbOfCardsInBackground={ridesLeft}
        isCollapsed={!isExpanded}
        name={getPropertyForLanguage(productInfo?.name) ?? ''}
        onPress={source === 'HOME' ? () => setShown('information') : toggle}
      >
        <Ticket.Header>
          <Ticket.HeaderTitle>{getPropertyForLanguage(productInfo?.name)}</Ticket.HeaderTitle>
          <Ticket.HeaderRight>
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
              <TicketsLeft boughtProduct={ticket} />
              <TravellersBadge travellers={travellers} />
              {parts?.boughtProductOptions}
            </View>
          </Ticket.HeaderRight>
        </Ticket.Header>
        <Ticket.Seperator />
        <Ticket.Body>
          <BoughtTicketBody ticket={ticket} isExpanded={isExpanded} />
          <View style={{ height: 10 }} />
          <Ticket.BodyFooterButtons>
            {ticket.isActivatable ? (
              <ActivateButton isActivating={isActivating || isUnsettled} onPress={ask} />
            ) : (
              waiting
            )}
          </Ticket.BodyFooterButtons>
        </Ticket.Body>
      </Ticket>
      {/* Outside the card, since a press on a dialog would also count as one on the card. */}
      {parts?.supportingComponents}
      <ActivateAlert visible={shown === 'question'} onClose={close} onConfirm={() => void confirm()} />
      <ProfileAlert
        visible={shown === 'profile'}
        onVisibleChange={isVisible => setShown(isVisible ? 'profile' : undefined)}
      />
      <ProductInformation product={productInfo} visible={shown === 'information'} onClose={close} />
    </>
  );
});
