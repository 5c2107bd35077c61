import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Card } from '@/shared/Card';
import { Text } from '@/shared/Text';

interface Props {
  text: string;
  accessibilityLabel?: string;
  /** Usually a button. */
  children: ReactNode;
}

const Content = styled.View`
  gap: 16px;
  padding: 24px;
`;

/** Shown instead of the list of cards. */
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
