import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';

interface Props extends Pick<SafeTouchableProps, 'accessibilityLabel' | 'accessibilityHint' | 'onPress'> {
  /** A line's badge or a stop's icon. */
  sign: ReactNode;
  name?: string | null;
  isBold?: boolean;
  /** Why it is listed. */
  reason?: string | null;
  /** The lower edge: a separator, rounded corners at the end of a card, or nothing. */
  edge: 'separator' | 'round' | 'none';
}

const Row = styled(SafeTouchable)`
  margin: 0 16px;
  padding: 12px 16px;
  flex-direction: row;
  align-items: center;
  gap: 12px;
  background-color: ${({ theme }) => theme.card.background};
  border-bottom-color: ${({ theme }) => theme.separator};
  outline-offset: -4px;
`;

const edges: Record<Props['edge'], ViewStyle> = {
  separator: { borderBottomWidth: 1 },
  round: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  none: {},
};

/** A line or stop in an expanded section. */
export const ListRow = ({ sign, name, isBold = true, reason, edge, ...touchable }: Props) => (
  <Row accessibilityRole="button" {...touchable} style={edges[edge]}>
    {sign}
    <View style={{ flex: 1, gap: 4 }}>
      <Text bold={isBold}>{name}</Text>
      {reason ? <Text small>{reason}</Text> : null}
    </View>
    <ArrowRight large />
  </Row>
);
