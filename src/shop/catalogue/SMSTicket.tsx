import { useContext } from 'react';
import { View } from 'react-native';
import { getConfig } from '@/config/remoteConfig';
import { getSMSTickets } from '@/config/remoteConfigGetters';
import { openURL } from '@/device/links';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { Button } from '@/shared/Button';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { ShortDescription, TicketText, TitlePrice } from '@/ticketCard/CardParts';
import { localPriceFormatter } from '@/ticketCard/priceFormatters';
import { Ticket } from '@/ticketCard/Ticket';
import { t } from '@/utils/translate';
import { useSharedExpandedState } from './SharedExpandedState';
import { messageLink, smsTicketOf, type SmsTicketType } from './smsTicket';

/** A ticket by text message, paid with the phone bill: opens a prepared message. */
export const SMSTicket = ({ type }: { type: SmsTicketType }) => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const { isExpanded: isOpen, setIsExpanded } = useSharedExpandedState(type);
  const ticket = smsTicketOf(getSMSTickets(getConfig()), type, language);
  if (!ticket) return null;

  const isExpanded = isOpen || screenReaderEnabled;
  const price = localPriceFormatter(ticket.price);
  const write = () => {
    void logEvent('BUY_SMS_TICKET');
    // Not all tablets can send text messages.
    openURL(messageLink(ticket)).catch(() => undefined);
  };
  return (
    <Ticket
      isCollapsed={!isExpanded}
      name={`${ticket.name}, ${price}`}
      onPress={() => setIsExpanded(!isOpen)}
    >
      <Ticket.Header>
        <Ticket.HeaderTitle>{ticket.name}</Ticket.HeaderTitle>
        <Ticket.HeaderRight>
          <TitlePrice price={price} />
        </Ticket.HeaderRight>
      </Ticket.Header>
      <Ticket.Seperator />
      <Ticket.Body>
        <ShortDescription text={ticket.shortDescription} isExpanded={isExpanded} />
        <Ticket.BodyCollapsible collapsed={!isExpanded}>
          <View style={{ paddingTop: 8, gap: 16 }}>
            <PartialBoldText light color="ticketComponent.default.text" content={ticket.description} />
            <TicketText XL bold>
              {price}
            </TicketText>
            <Button text={t('send_sms_text')} onPress={write} />
          </View>
        </Ticket.BodyCollapsible>
      </Ticket.Body>
    </Ticket>
  );
};
