import { View } from 'react-native';
import styled from 'styled-components/native';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const Card = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Pending = ({ title, message }: { title: string; message: string }) => (
  <Card>
    <View style={{ flex: 1, gap: 4 }}>
      <Text bold>{title}</Text>
      <Text small light>
        {message}
      </Text>
    </View>
    <LoadingIndicator />
  </Card>
);

/** Placeholder for a ticket that is being activated. */
export const ActivatingProduct = () => (
  <Pending title={t('activating_product_title')} message={t('activating_product_message')} />
);

/** Placeholder for tickets that were bought but aren't listed yet. */
export const ProcessingBoughtProduct = () => (
  <Pending title={t('processing_bought_product_title')} message={t('processing_bought_product_message')} />
);
