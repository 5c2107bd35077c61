import { Fragment } from 'react';
import { Metadata, type ActiveProduct } from '@/backend/graphqlOperations';
import { Seperator } from '@/shared/codeStyles';
import { Fact } from '@/shared/Fact';
import * as icons from '@/shared/moreIcons';
import { momentText } from '@/ticketCard/momentText';
import { localPriceFormatterCents } from '@/ticketCard/priceFormatters';
import { t } from '@/utils/translate';

interface Props {
  ticket: ActiveProduct;
  isExpired: boolean;
}

export const Facts = ({ ticket, isExpired }: Props) => {
  const { firstName, lastName, licensePlate, validFrom, validUntil, travellers, price, productInfo } = ticket;
  const isForParking = productInfo?.metadata?.includes(Metadata.LicensePlate);
  const facts = [
    <Fact
      key="holder"
      icon={icons.TicketHolder}
      label={t('ticket_details_account_label')}
      value={[firstName, lastName].filter(Boolean).join(' ')}
    />,
    isForParking && (
      <Fact
        key="plate"
        icon={icons.Car}
        label={t('park_and_ride_license_plate')}
        value={licensePlate?.toUpperCase() || '-'}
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
      color={isExpired ? 'font.redColor' : undefined}
    />,
    (travellers ?? 1) > 1 && (
      <Fact
        key="travellers"
        icon={icons.Travellers}
        label={t('ticket_details_amount_of_travellers')}
        value={String(travellers)}
      />
    ),
    <Fact
      key="price"
      icon={icons.TicketPrice}
      label={t('ticket_details_price_label')}
      value={localPriceFormatterCents(price ?? 0)}
    />,
  ];
  return facts.map(
    fact =>
      fact && (
        <Fragment key={fact.key}>
          {fact}
          <Seperator />
        </Fragment>
      ),
  );
};
