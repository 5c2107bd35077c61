import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Text } from '@/shared/Text';

const Card = styled.View`
  padding: 16px;
  gap: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** Says that a list holds nothing, and perhaps what to do about it. */
export const EmptyCard = ({ text, children }: { text: string; children?: ReactNode }) => (
  <Card>
    <Text bold>{text}</Text>
    {children}
  </Card>
);
