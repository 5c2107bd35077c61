import { View } from 'react-native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { Markdown } from '@/shared/Markdown';
import { QR } from '@/shared/moreIcons';
import { useRerenderInterval } from '@/shared/sharedHooks';
import { fillsRow } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { isInLastMinute } from '@/ticketCard/activeTicketTiming';
import { Ticket } from '@/ticketCard/Ticket';
import { ValidUntilRow } from '@/ticketCard/ValidUntilRow';
import { t } from '@/utils/translate';
import { getActiveCTAForPTO, getLineColor, getNameForPTO } from '../sdk/operators';
import { OperatorLogo } from './OperatorLogo';
import type { TolviaActiveTicket } from '../sdk/records';
import { useTolvia } from '../TolviaContext';
import { timeOf } from './validity';
import { WrongAccountNotice } from './Notice';

interface Props {
  ticket: TolviaActiveTicket;
  onTicketPressed?: () => void;
}

const TransferButton = ({ ticket, canTransfer }: { ticket: TolviaActiveTicket; canTransfer: boolean }) => {
  const { activate, isActivatingContract, isIdOutOfSync, isOwnWallet } = useTolvia();
  if (!canTransfer) return <Button disabled text={t('tolvia_active_ticket_transfer_warning')} />;
  if (isIdOutOfSync) return <WrongAccountNotice />;
  return (
    <Button
      text={t('tovlia_active_ticket_transfer_button')}
      disabled={isActivatingContract || !isOwnWallet}
      loading={isActivatingContract}
      onPress={() => activate(ticket.id, ticket.tariffId)}
    />
  );
};

/** An active joint ticket: the remaining time, the transfer to another operator, and the code. */
export const TolviaActiveTicketCard = ({ ticket, onTicketPressed }: Props) => {
  const { activatedForPto: pto, name, description, validUntil } = ticket;
  const navigate = useNavigate();
  useRerenderInterval(isInLastMinute(ticket) ? 1000 : 15_000);
  const { progress, minutesLeft, canTransfer } = timeOf(ticket);
  const operator = getNameForPTO(pto);
  return (
    <Ticket isCollapsed name={name} onPress={onTicketPressed}>
      <Ticket.Header>
        <View style={{ ...fillsRow, flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <OperatorLogo pto={pto} />
          <View style={{ flex: 1 }}>
            <Text
              XL
              bold
              color="ticketComponent.default.text"
              accessibilityRole="header"
              aria-level={3}
              accessibilityLabel={name}
            >
              {name}
            </Text>
            {operator && (
              <Text small light color="ticketComponent.default.text" accessibilityLabel={operator}>
                {operator}
              </Text>
            )}
          </View>
        </View>
        <Text bold large accessibilityRole="timer" accessibilityLiveRegion="polite" style={{ marginLeft: 8 }}>
          {`${minutesLeft} min`}
        </Text>
      </Ticket.Header>
      <Ticket.Seperator progress={progress} color={getLineColor(pto)} />
      <Ticket.BodyItem>
        <View style={{ flex: 1 }}>
          <Markdown light color="ticketComponent.default.text" content={description} />
        </View>
      </Ticket.BodyItem>
      <ValidUntilRow validUntil={validUntil} />
      <Ticket.BodyFooterButtons>
        <View style={{ gap: 8, marginTop: 16 }}>
          <TransferButton ticket={ticket} canTransfer={canTransfer} />
          <Button
            type="secondary"
            icon={<QR large />}
            text={getActiveCTAForPTO(pto) ?? t('tolvia_show_qr_code')}
            onPress={() => navigate(Screens.TOLVIA_TICKET_DETAILS, { activeProduct: ticket })}
          />
        </View>
      </Ticket.BodyFooterButtons>
    </Ticket>
  );
};
