import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Button } from '@/shared/Button';
import { PlainCard } from '@/shared/Card';
import { Row } from '@/shared/layout';
import { Text } from '@/shared/Text';

interface Props {
  title: string;
  description: string;
  /** To the right of the description. */
  icon?: ReactNode;
  button?: { text: string; hint: string; onPress: () => void };
}

const Card = styled(PlainCard)`
  gap: 12px;
`;

/** A step of the instructions for joining or leaving the programme. */
export const Step = ({ title, description, icon, button }: Props) => (
  <Card>
    <Text bold>{title}</Text>
    <Row style={{ gap: 16 }}>
      <Text light style={{ flex: 1 }}>
        {description}
      </Text>
      {icon}
    </Row>
    {button && <Button text={button.text} accessibilityHint={button.hint} onPress={button.onPress} />}
  </Card>
);
