import { useState, type ReactNode } from 'react';
import { ApolloProvider } from '@apollo/client/react';
import { View } from 'react-native';
import { getApolloClient } from '@/backend/apollo';
import type { BuyableProduct, ProductInfo } from '@/backend/graphqlOperations';
import { ExpiryWarning } from '@/shared/icons';
import { InfoBlue, ValidUntil } from '@/shared/moreIcons';
import { Button } from '@/shared/Button';
import type { Specimen } from '@/shared/Gallery';
import { BuyableTicket } from './shop/BuyableTicket';
import { LinkPaymentMethodCard } from './methods/LinkPaymentMethodCard';
import { TicketBundleRebuyCard } from './lists/TicketBundleRebuyCard';
import { NotActivatableWarning } from './bought/NotActivatableWarning';
import { PulsatingBackgroundView } from './lists/PulsatingBackgroundView';
import { SharedExpandedStateProvider } from './shop/SharedExpandedState';
import { Ticket } from './Ticket';
import { TicketsCollapsibleSection } from './TicketsCollapsibleSection';
import { TicketSkeleton } from './lists/TicketSkeleton';
import { TicketsWidget } from './TicketsWidget';
import { TicketsLeft } from './TicketsLeft';
import { Timer } from './ticket/Timer';
import { TransferedProduct } from './bought/TransferedProduct';

const nothing = () => {};

const inAllLanguages = (text: string) => ({ nl: text, fr: text, en: text });
const usualTicket: ProductInfo = { id: 'M60', name: inAllLanguages('60 minutes') };
const offer: BuyableProduct = {
  productInfo: {
    ...usualTicket,
    price: 300,
    buyableShortDescription: inAllLanguages('**60 minutes** on bus and tram'),
    buyableLongDescription: inAllLanguages('Change as often as you like.'),
    validity: inAllLanguages('60 minutes'),
  },
  orderAmountLimit: { limit: 3, reason: inAllLanguages('You can buy 3 of these a day.') },
  minTravellersLimit: 1,
  maxTravellersLimit: 1,
};
const offers: Record<string, BuyableProduct> = {
  usual: offer,
  'one left': { ...offer, orderAmountLimit: { limit: 1 } },
  'sold out': {
    ...offer,
    orderAmountLimit: { limit: 0, reason: inAllLanguages('This ticket is sold out.') },
  },
  'for a group': { ...offer, maxTravellersLimit: 5 },
  cheaper: { ...offer, promotion: { originalPrice: 400, description: inAllLanguages('Spring offer') } },
};
const refusingBank = {
  loading: false,
  startPayment: async () => {
    throw Object.assign(new Error('Your bank has refused the payment.'), { name: 'PaymentError' });
  },
};

const Bought = ({ left }: { left: number }) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <Ticket nbOfCardsInBackground={left} isCollapsed={!isOpen} onPress={() => setOpen(!isOpen)}>
      <Ticket.Header>
        <Ticket.HeaderTitle>10-ride ticket</Ticket.HeaderTitle>
        <Ticket.HeaderRight>
          <TicketsLeft boughtProduct={{ nrOfTicketsLeft: left, productInfo: { nrOfTickets: 10 } }} />
        </Ticket.HeaderRight>
      </Ticket.Header>
      <Ticket.Seperator />
      <Ticket.Body>
        <Ticket.BodyItem>
          <InfoBlue large style={{ marginRight: 8 }} />
          <Ticket.BodyItemText light>60 minutes on bus and tram</Ticket.BodyItemText>
        </Ticket.BodyItem>
        <Ticket.BodyCollapsible collapsed={!isOpen}>
          <Ticket.BodyItemText light>Change as often as you like within an hour.</Ticket.BodyItemText>
        </Ticket.BodyCollapsible>
        <Ticket.BodyItem highlight={left === 1}>
          <ValidUntil large style={{ marginRight: 8 }} />
          <Ticket.BodyItemText>To be activated until 5/3/2027 18:07</Ticket.BodyItemText>
          {left === 1 && <ExpiryWarning large />}
        </Ticket.BodyItem>
      </Ticket.Body>
      <Ticket.BodyFooterButtons>
        <Button text="Activate" onPress={nothing} />
      </Ticket.BodyFooterButtons>
    </Ticket>
  );
};

/** The client is made after this list. */
const WithAccount = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={getApolloClient()}>
    <View style={{ width: '100%' }}>{children}</View>
  </ApolloProvider>
);

const Running = () => (
  <Ticket isCollapsed>
    <Ticket.Header>
      <Ticket.HeaderTitle>60 minutes</Ticket.HeaderTitle>
    </Ticket.Header>
    <Ticket.Seperator progress={0.4} />
    <Ticket.BodyItem>
      <PulsatingBackgroundView style={{ flex: 1 }}>
        <Timer />
        <Ticket.BodyItemText color="ticketComponent.default.pulsingTextColor" style={{ marginLeft: 8 }}>
          Valid until 17:45
        </Ticket.BodyItemText>
      </PulsatingBackgroundView>
    </Ticket.BodyItem>
  </Ticket>
);

export const productSpecimens: Specimen[] = [
  {
    name: 'Ticket',
    states: {
      'one ride': <Bought left={1} />,
      'several rides': <Bought left={7} />,
      running: <Running />,
      'to come': <TicketSkeleton showButtonWhileLoading />,
    },
  },
  {
    name: 'TicketsCollapsibleSection',
    states: {
      open: (
        <TicketsCollapsibleSection title="Purchased" count={2} expanded>
          <Running />
        </TicketsCollapsibleSection>
      ),
      loading: <TicketsCollapsibleSection title="Purchased" count={0} loading expanded />,
    },
  },
  {
    name: 'TransferedProduct',
    states: {
      usual: (
        <TransferedProduct
          onShareVoucherPressed={nothing}
          isShareVoucherLoading={false}
          onRevokeVoucherPressed={nothing}
          isRevokeVoucherLoading
        />
      ),
    },
  },
  {
    name: 'NotActivatableWarning',
    states: {
      usual: (
        <View style={{ width: '100%' }}>
          <NotActivatableWarning onPress={nothing} />
        </View>
      ),
    },
  },
  {
    name: 'TicketBundleRebuyCard',
    states: {
      'asks for a login, or is refused': (
        <WithAccount>
          <TicketBundleRebuyCard purchase={{ product: usualTicket }} payment={refusingBank} />
        </WithAccount>
      ),
    },
  },
  {
    name: 'BuyableTicket',
    states: Object.fromEntries(
      Object.entries(offers).map(([state, ticket]) => [
        state,
        <WithAccount key={state}>
          <SharedExpandedStateProvider>
            <BuyableTicket ticket={ticket} onBought={nothing} />
          </SharedExpandedStateProvider>
        </WithAccount>,
      ]),
    ),
  },
  {
    name: 'LinkPaymentMethodCard',
    states: { usual: <LinkPaymentMethodCard onLinkPaymentMethodPressed={nothing} /> },
  },
  {
    name: 'TicketsWidget',
    states: {
      'of who is signed in': (
        <WithAccount>
          <TicketsWidget />
        </WithAccount>
      ),
    },
  },
];
