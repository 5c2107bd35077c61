import { useState } from 'react';
import { Button } from '@/shared/Button';
import type { Example } from '@/shared/Gallery';
import { ExpiryWarning } from '@/shared/icons';
import { InfoBlue, ValidUntil } from '@/shared/moreIcons';
import { PulsatingBackgroundView } from './parts/PulsatingBackgroundView';
import { Timer } from './parts/Timer';
import { Ticket } from './Ticket';
import { TicketsCollapsibleSection } from './TicketsCollapsibleSection';
import { TicketSkeleton } from './TicketSkeleton';
import { TicketsLeft } from './TicketsLeft';

const Bought = ({ left }: { left: number }) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <Ticket
      nbOfCardsInBackground={left}
      isCollapsed={!isOpen}
      name="10-ride ticket"
      onPress={() => setOpen(!isOpen)}
    >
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
        <Button text="Activate" onPress={() => {}} />
      </Ticket.BodyFooterButtons>
    </Ticket>
  );
};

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

export const ticketExamples: Example[] = [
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
];
