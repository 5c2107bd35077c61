import { Fragment } from 'react';
import { View } from 'react-native';
import { useProfile } from '@/profile/useProfile';
import { asOneElement } from '@/shared/accessibilityProps';
import { Seperator } from '@/shared/codeStyles';
import { Fact } from '@/shared/Fact';
import * as icons from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { momentText } from '@/ticketCard/momentText';
import { localPriceFormatterCents } from '@/ticketCard/priceFormatters';
import { t } from '@/utils/translate';
import type { TolviaActiveTicket } from '../sdk/records';
import { useTolvia } from '../TolviaContext';

const Plain = ({ label, value = '' }: { label: string; value?: string }) => (
  <View {...asOneElement(`${label}: ${value}`)} style={{ gap: 2 }}>
    <Text small light>
      {label}
    </Text>
    <Text medium>{value}</Text>
  </View>
);

export const TicketFacts = ({ ticket }: { ticket: TolviaActiveTicket }) => {
  const { id, activatedForPto, validFrom, validUntil, price, nrOfTicketsInProduct } = ticket;
  const { walletId, isOwnWallet } = useTolvia();
  const profile = useProfile({ fetchPolicy: 'cache-only' }).data?.profile;
  const isTrain = activatedForPto === 'ZERL';
  const rows = [
    isTrain && <Fact key="class" icon={icons.Ticket} label={t('class')} value={t('second_class')} />,
    // For another account's ticket, the traveller is unknown.
    isOwnWallet && (
      <Fact
        key="holder"
        icon={icons.TicketHolder}
        label={t('ticket_details_account_label')}
        value={profile?.displayName ?? ''}
      />
    ),
    <Fact
      key="from"
      icon={icons.ValidFrom}
      label={t('ticket_details_valid_from_label')}
      value={momentText(validFrom)}
    />,
    <Fact
      key="until"
      icon={icons.ValidUntil}
      label={t('ticket_details_valid_until_label')}
      value={momentText(validUntil)}
    />,
    <Fact
      key="price"
      icon={icons.TicketPrice}
      label={t('ticket_details_price_label')}
      value={localPriceFormatterCents(price / (nrOfTicketsInProduct || 1))}
    />,
    <Plain key="wallet" label={t('tolvia_wallet_id')} value={walletId} />,
    <Plain key="contract" label={t('tolvia_contract_id')} value={id} />,
    isTrain && <Plain key="product" label={t('tolvia_product_code')} value={ticket.productCode} />,
    isTrain && <Plain key="number" label={t('ticket_number')} value={ticket.ticketNr} />,
  ];
  return rows.map(
    row =>
      row && (
        <Fragment key={row.key}>
          {row}
          <Seperator />
        </Fragment>
      ),
  );
};
