import styled from 'styled-components/native';
import type { ProductUsage } from '@/backend/graphqlOperations';
import { Text } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent } from '@/utils/translate';

const Card = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.productHistory.productUsage.background};
`;

export const HistoricalProductUsageCard = ({ usage: { activationTs } }: { usage: ProductUsage }) =>
  activationTs ? (
    <Card>
      <Text style={{ flex: 1 }}>
        {format(activationTs, 'EEEE d MMMM', { locale: getLocaleForCurrent() })}
      </Text>
      <Text>{format(activationTs, 'H:mm')}</Text>
    </Card>
  ) : null;
