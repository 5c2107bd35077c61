import styled from 'styled-components/native';
import { Screens } from '@/navigation/routeNames';
import { useHasScreen } from '@/navigation/useHasScreen';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { BuyTicketsButton } from '../BuyTicketsButton';

const Card = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: space-between;
  gap: 12px;
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

export const TicketBundleBuyMoreCard = ({ description }: { description?: string }) =>
  useHasScreen(Screens.BUY_PRODUCTS) && (
    <Card>
      <Text bold>{description ?? t('need_more_tickets')}</Text>
      <BuyTicketsButton />
    </Card>
  );
