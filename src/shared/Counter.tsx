import styled from 'styled-components/native';
import { Text } from './Text';

interface Props {
  count: number;
  /** For new items, or those that need attention. */
  isHighlighted?: boolean;
}

const Box = styled.View<{ $look: 'highlight' | 'default' }>`
  min-width: 24px;
  min-height: 24px;
  margin-left: 8px;
  padding: 0 4px;
  align-items: center;
  justify-content: center;
  border-radius: 4px;
  background-color: ${({ theme, $look }) => theme.ticketsGroup.counter[$look].background};
`;

/** The number of items below a title. */
export const Counter = ({ count, isHighlighted = false }: Props) => {
  const look = isHighlighted ? 'highlight' : 'default';
  return (
    <Box $look={look}>
      <Text bold color={`ticketsGroup.counter.${look}.text`}>
        {count}
      </Text>
    </Box>
  );
};
