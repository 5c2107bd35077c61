import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Card } from '@/shared/Card';
import { Text } from '@/shared/Text';

interface Props {
  text: string;
  accessibilityLabel?: string;
  /** What can be done about it. */
  children: ReactNode;
}

const Content = styled.View`
  gap: 16px;
  padding: 24px;
`;

/** Stands where the cards would be. */
export const MessageCard = ({ text, accessibilityLabel, children }: Props) => (
  <Card>
    <Content>
      <Text large accessibilityLabel={accessibilityLabel} style={{ textAlign: 'center' }}>
        {text}
      </Text>
      {children}
    </Content>
  </Card>
);
