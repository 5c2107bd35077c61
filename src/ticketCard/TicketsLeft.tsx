import styled from 'styled-components/native';
import type { BoughtProduct } from '@/backend/graphqlOperations';
import { asOneElement } from '@/shared/accessibilityProps';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  boughtProduct: Pick<BoughtProduct, 'nrOfTicketsLeft'> & {
    productInfo?: { nrOfTickets?: number | null } | null;
  };
}

/** A number at the top of a ticket. */
export const TicketBadge = styled.View`
  min-height: 32px;
  padding: 0 8px;
  flex-direction: row;
  align-items: center;
  gap: 4px;
  border-radius: 4px;
  border: 1px solid ${({ theme }) => theme.ticketComponent.default.amountLeft};
`;

/** The rides left on a ticket for several rides, for example "3/10". */
export const TicketsLeft = ({ boughtProduct: { nrOfTicketsLeft, productInfo } }: Props) => {
  const all = productInfo?.nrOfTickets ?? 0;
  const left = nrOfTicketsLeft ?? 0;
  if (all <= 1 || left < 1) return null;
  const spoken = t('acc_products_tickets_remaining', { remainingAmount: left, maxAmount: all });
  return (
    <TicketBadge {...asOneElement(spoken)} accessibilityLiveRegion="polite">
      <Text large bold>
        {`${left}/${all}`}
      </Text>
    </TicketBadge>
  );
};
