import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Text } from '@/shared/Text';

const Card = styled.View`
  padding: 16px;
  gap: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** Shown instead of an empty list, optionally with a button. */
export const EmptyCard = ({ text, children }: { text: string; children?: ReactNode }) => (
  <Card>
    <Text bold>{text}</Text>
    {children}
  </Card>
);
