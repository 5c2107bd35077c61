import styled from 'styled-components/native';
import { Text } from '@/shared/Text';

const Frame = styled.View`
  padding: 4px 0 4px 12px;
  border-left-width: 4px;
  border-left-color: ${({ theme }) => theme.subscriptions.pivexCard.selected.border};
`;

/** A hint with a yellow bar on its left. */
export const Hint = ({ text }: { text: string }) => (
  <Frame>
    <Text light>{text}</Text>
  </Frame>
);
