import { ChevronDown, ChevronUp } from '@/shared/icons';
import { InfoBlue } from '@/shared/moreIcons';
import { Ticket } from '@/products/Ticket';

/** Tells that there is more to read. */
export const InfoRow = ({ text, isExpanded }: { text: string; isExpanded: boolean }) => {
  const Chevron = isExpanded ? ChevronUp : ChevronDown;
  return (
    <Ticket.BodyItem>
      <InfoBlue large style={{ marginRight: 8 }} />
      <Ticket.BodyItemText light>{text}</Ticket.BodyItemText>
      <Chevron large style={{ marginLeft: 8 }} />
    </Ticket.BodyItem>
  );
};
