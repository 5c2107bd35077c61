import styled, { useTheme } from 'styled-components/native';
import type { ProductHistoryItem, ProductUsageYear } from '@/backend/graphqlOperations';
import { ArrowRight, ExpiryWarning } from '@/shared/icons';
import { memoised } from '@/shared/memoised';
import { GreenChecked, Tag, UncheckedGray } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { fillsRow } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { localPriceFormatterCents } from '@/ticketCard/priceFormatters';
import { Ticket } from '@/ticketCard/Ticket';
import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent, getPropertyForLanguage, t, type TextKey } from '@/utils/translate';

interface Props {
  ticket: ProductHistoryItem;
  isSelected: boolean;
  /** Selects or deselects the ticket for the export. */
  onPress: (id: string, isWanted: boolean) => void;
  onShowUsage: (usage: ProductUsageYear[]) => void;
}

const ExpiredBadge = styled.View`
  position: absolute;
  right: 0;
  bottom: -16px;
  flex-direction: row;
  align-items: center;
  gap: 6px;
  padding: 6px 12px;
  border-top-left-radius: 12px;
  border-bottom-right-radius: 12px;
  background-color: ${({ theme }) => theme.ticketComponent.default.historicalExpiredBadge};
`;

const wraps = { flexWrap: 'wrap' } as const;

const Row = ({ label, value, spoken = value }: { label: TextKey; value: string; spoken?: string }) => (
  <Ticket.BodyItem accessibilityLabel={`${t(label)}: ${spoken}`} style={wraps}>
    <Text bold color="ticketComponent.default.text" style={{ marginRight: 6 }}>
      {t(label)}
    </Text>
    <Ticket.BodyItemText style={fillsRow}>{value}</Ticket.BodyItemText>
  </Ticket.BodyItem>
);

const MomentRow = ({ label, moment }: { label: TextKey; moment: string }) => (
  <Row
    label={label}
    value={format(moment, 'dd/MM/yyyy - HH:mm')}
    spoken={format(moment, 'd MMMM yyyy H:mm', { locale: getLocaleForCurrent() })}
  />
);

/** The ticket has expired with rides left. Not for tickets that were passed on. */
const isWasted = ({ nrOfTicketsLeft, expires, sentAt }: ProductHistoryItem) =>
  (nrOfTicketsLeft ?? 0) > 0 && Date.parse(expires ?? '') < Date.now() && !sentAt;

const Checkbox = ({
  name,
  isSelected,
  onPress,
}: {
  name: string;
  isSelected: boolean;
  onPress: () => void;
}) => {
  const Mark = isSelected ? GreenChecked : UncheckedGray;
  return (
    <SafeTouchable
      accessible
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      accessibilityState={{ checked: isSelected }}
      accessibilityHint={t(
        isSelected ? 'acc_product_history_checkbox_unselect' : 'acc_product_history_checkbox_select',
      )}
      onPress={onPress}
    >
      <Mark large />
    </SafeTouchable>
  );
};

/** A ticket that was bought, received or passed on. */
export const HistoricalTicket = memoised(({ ticket, isSelected, onPress, onShowUsage }: Props) => {
  const theme = useTheme();
  const { id, productInfo, purchaseTs, sentAt, receivedAt, campaign, travellers, salesChannel, usage } =
    ticket;
  const name = (productInfo?.name && getPropertyForLanguage(productInfo.name)) || '';
  const campaignName = campaign && getPropertyForLanguage(campaign);
  const price = salesChannel === 'support' ? 0 : (ticket.price ?? 0);
  const toggle = () => onPress(id, !isSelected);

  return (
    <Ticket
      isCollapsed={false}
      nbOfCardsInBackground={productInfo?.nrOfTickets ?? 0}
      name={null}
      onPress={toggle}
    >
      <Ticket.Header>
        <Ticket.HeaderTitle>{name}</Ticket.HeaderTitle>
        <Ticket.HeaderRight>
          <Checkbox name={name} isSelected={isSelected} onPress={toggle} />
        </Ticket.HeaderRight>
      </Ticket.Header>
      <Ticket.Seperator />
      <Ticket.Body>
        {!receivedAt && purchaseTs && <MomentRow label="ticket_history_purchase_label" moment={purchaseTs} />}
        {sentAt && <MomentRow label="ticket_history_passed_on_label" moment={sentAt} />}
        {receivedAt && <MomentRow label="ticket_history_received_label" moment={receivedAt} />}
        {campaignName && (
          <Ticket.BodyItem
            accessibilityLabel={`${t('ticket_history_campaign_key')}: ${campaignName}`}
            style={wraps}
          >
            <Text bold color="ticketComponent.default.text" style={{ marginRight: 6 }}>
              {t('ticket_history_campaign_key')}
            </Text>
            <Tag small tintColor={theme.ticketComponent.default.text} style={{ marginRight: 4 }} />
            <Ticket.BodyItemText style={fillsRow}>{campaignName}</Ticket.BodyItemText>
          </Ticket.BodyItem>
        )}
        {(travellers ?? 1) > 1 && (
          <Row label="ticket_details_amount_of_travellers" value={String(travellers)} />
        )}
        <Row label="ticket_history_price_label" value={localPriceFormatterCents(price)} />
        {usage?.length ? (
          <SafeTouchable
            accessible
            accessibilityRole="button"
            accessibilityLabel={t('ticket_history_show_usage')}
            onPress={() => onShowUsage(usage)}
            style={{
              alignSelf: 'flex-start',
              flexDirection: 'row',
              alignItems: 'center',
              padding: 16,
              paddingBottom: 4,
            }}
          >
            <Text bold color="ticketComponent.default.showUsageLabel">
              {t('ticket_history_show_usage').toUpperCase()}
            </Text>
            <ArrowRight medium tintColor={theme.ticketComponent.default.showUsageLabel} />
          </SafeTouchable>
        ) : null}
        {isWasted(ticket) && (
          <ExpiredBadge>
            <Text bold color="ticketComponent.default.historicalExpiredTextColor">
              {t('expired')}
            </Text>
            <ExpiryWarning medium />
          </ExpiredBadge>
        )}
      </Ticket.Body>
    </Ticket>
  );
});
