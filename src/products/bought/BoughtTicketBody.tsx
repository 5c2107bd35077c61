import type { ReactNode } from 'react';
import type { BoughtProduct } from '@/backend/graphqlOperations';
import { ChevronDown, ChevronUp, ExpiryWarning, type Icon } from '@/shared/icons';
import { Markdown } from '@/shared/Markdown';
import { InfoBlue, TicketReceived, ValidUntil, Voucher } from '@/shared/moreIcons';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { Ticket } from '@/ticketCard/Ticket';
import { getDescriptionsByType } from '@/ticketCard/ticketTexts';
import { getPropertyForLanguage } from '@/utils/translate';
import { getExpiryText, getTransferredOnText } from './boughtTicketTexts';

interface RowProps {
  image: Icon;
  text: string;
  spoken?: string;
  highlight?: boolean;
  children?: ReactNode;
}

const besideText = { marginRight: 8 };

const Row = ({ image: Picture, text, spoken, highlight = false, children }: RowProps) => (
  <Ticket.BodyItem accessibilityLabel={spoken} highlight={highlight}>
    <Picture large style={besideText} />
    <Ticket.BodyItemText light={!highlight} bold={highlight}>
      {text}
    </Ticket.BodyItemText>
    {children}
  </Ticket.BodyItem>
);

/** The type of ticket and its validity. */
export const BoughtTicketBody = ({ ticket, isExpanded }: { ticket: BoughtProduct; isExpanded: boolean }) => {
  const { productInfo, campaignName, isCloseToExpiry } = ticket;
  const { shortDescription, longDescription } = productInfo
    ? getDescriptionsByType(productInfo, 'bought')
    : { shortDescription: '', longDescription: '' };
  const receivedOn = getTransferredOnText(ticket);
  const Chevron = isExpanded ? ChevronUp : ChevronDown;
  return (
    <>
      <Ticket.BodyItem>
        <InfoBlue large style={besideText} />
        <PartialBoldText
          light
          content={shortDescription}
          color="ticketComponent.default.text"
          style={{ flex: 1 }}
        />
        <Chevron large />
      </Ticket.BodyItem>
      <Ticket.BodyCollapsible collapsed={!isExpanded}>
        <Markdown light content={longDescription} />
      </Ticket.BodyCollapsible>
      {receivedOn && (
        <Row
          image={TicketReceived}
          text={receivedOn}
          spoken={getTransferredOnText(ticket, { forScreenReader: true })}
        />
      )}
      {campaignName && <Row image={Voucher} text={getPropertyForLanguage(campaignName) || ''} />}
      <Row
        image={ValidUntil}
        text={getExpiryText(ticket)}
        spoken={getExpiryText(ticket, { forScreenReader: true })}
        highlight={isCloseToExpiry}
      >
        {isCloseToExpiry && <ExpiryWarning large />}
      </Row>
    </>
  );
};
