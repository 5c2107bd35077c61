import type { ComponentProps } from 'react';
import { ChevronDown, ChevronUp } from '@/shared/icons';
import { InfoBlue } from '@/shared/moreIcons';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { Text } from '@/shared/Text';
import { Ticket } from './Ticket';

/** Texts on a ticket have its own colour. */
export const TicketText = (props: ComponentProps<typeof Text>) => (
  <Text color="ticketComponent.default.text" {...props} />
);

/** What a ticket is, in a line that also tells whether there is more to read. */
export const ShortDescription = ({ text, isExpanded }: { text?: string | null; isExpanded: boolean }) => {
  const Chevron = isExpanded ? ChevronUp : ChevronDown;
  return (
    <Ticket.BodyItem>
      <InfoBlue large style={{ marginRight: 8 }} />
      <PartialBoldText light color="ticketComponent.default.text" content={text} style={{ flex: 1 }} />
      <Chevron large style={{ marginLeft: 8 }} />
    </Ticket.BodyItem>
  );
};
