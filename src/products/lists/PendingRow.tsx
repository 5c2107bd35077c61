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

/** Stands for a ticket until the server lists it among those in use. */
export const ActivatingProduct = () => (
  <Pending title={t('activating_product_title')} message={t('activating_product_message')} />
);

/** Stands for a purchase until the server lists its tickets. */
export const ProcessingBoughtProduct = () => (
  <Pending title={t('processing_bought_product_title')} message={t('processing_bought_product_message')} />
);
