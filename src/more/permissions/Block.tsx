import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { PlainCard } from '@/shared/Card';
import { Row } from '@/shared/layout';
import { CircularCheck } from '@/shared/moreIcons';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';

interface Props {
  title: string;
  description: string;
  isGranted?: boolean;
  /** Replaces the title for screen readers. */
  label?: string;
  hint?: string;
  /** A button, if there is something to do. */
  children?: ReactNode;
}

export const Blocks = styled.View`
  width: 90%;
  max-width: ${columnWidth()}px;
  gap: 16px;
`;

const Container = styled(PlainCard)`
  gap: 12px;
`;

const Title = styled(Row)`
  gap: 8px;
`;

export const Block = ({ title, description, isGranted, label = title, hint, children }: Props) => (
  <Container>
    <Title accessible accessibilityRole="header" accessibilityLabel={label} accessibilityHint={hint}>
      <Text bold>{title}</Text>
      {isGranted && <CircularCheck />}
    </Title>
    <Text light>{description}</Text>
    {children}
  </Container>
);
