import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import { ClickableCard } from '@/shared/Card';
import { ArrowRight } from '@/shared/icons';
import { Text } from '@/shared/Text';

interface Props {
  icon?: ReactElement;
  text: string;
  accessibilityHint?: string;
  onPress: () => void;
}

const Card = styled(ClickableCard)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

/** A frequent question or a way to contact the operator. */
export const HelpCard = ({ icon, text, accessibilityHint, onPress }: Props) => (
  <Card
    accessibilityRole="button"
    accessibilityLabel={text}
    accessibilityHint={accessibilityHint}
    onPress={onPress}
  >
    {icon}
    <Text bold={Boolean(icon)} style={{ flex: 1 }}>
      {text}
    </Text>
    <ArrowRight large />
  </Card>
);
