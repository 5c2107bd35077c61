import styled from 'styled-components/native';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { SettingsSwitch } from '@/shared/SettingsSwitch';
import { Text } from '@/shared/Text';
import { getPropertyForLanguage } from '@/utils/translate';

interface Props {
  productInfo: ProductInfo;
  selected: boolean;
  onValueChange: (selected: boolean) => void;
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
  margin-bottom: 8px;
  padding: 8px 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

export const ProductSwitch = ({ productInfo: { name }, selected, onValueChange }: Props) => {
  const words = (name && getPropertyForLanguage(name)) || '';
  return (
    <Row>
      <Text style={{ flex: 1 }}>{words}</Text>
      <SettingsSwitch accessibilityLabel={words} value={selected} onValueChange={onValueChange} />
    </Row>
  );
};
