import styled from 'styled-components/native';
import { ArrowRight, Favorite } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';

const Row = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** Opens the list of the widget's favorites. */
export const ManageRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Row accessibilityRole="button" accessibilityLabel={text} onPress={onPress}>
    <Favorite style={{ width: 24, height: 24 }} />
    <Text bold style={{ flex: 1 }}>
      {text}
    </Text>
    <ArrowRight large />
  </Row>
);
