import styled, { useTheme } from 'styled-components/native';
import { Text } from '@/shared/Text';

interface Props {
  look: 'new' | 'digital';
  text: string;
  isDimmed?: boolean;
}

const Ground = styled.View`
  padding: 2px 8px;
  border-radius: 4px;
`;

/** A short text that marks a smart card or a travel pass. */
export const Tag = ({ look, text, isDimmed = false }: Props) => {
  const { newLabel, activeContainer } = useTheme().subscriptions.subscriptionCard;
  const { background, text: color } = look === 'new' ? newLabel : activeContainer;
  return (
    <Ground style={{ backgroundColor: background, opacity: isDimmed ? 0.4 : 1 }}>
      <Text small bold style={{ color }}>
        {text}
      </Text>
    </Ground>
  );
};
