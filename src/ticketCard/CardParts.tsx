import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import { ChevronDown, ChevronUp } from '@/shared/icons';
import { InfoBlue } from '@/shared/moreIcons';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { Text } from '@/shared/Text';
import { Ticket } from './Ticket';

/** A text in the tickets' own colour. */
export const TicketText = (props: ComponentProps<typeof Text>) => (
  <Text color="ticketComponent.default.text" {...props} />
);

/** The price beside the card's title. In a browser the title's own label contains it. */
export const TitlePrice = ({ price }: { price: string }) => (
  <TicketText bold aria-hidden={Platform.OS === 'web'}>
    {price}
  </TicketText>
);

/** The type of ticket, with an icon that shows whether the card can be expanded. */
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
