import type { ComponentProps, ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import styled from 'styled-components/native';
import { DragSurface, MoveControls } from '@/shared/MoveControls';

/** What the cards of all favorites take besides their favorite. */
export interface CardProps {
  /** It can be moved and removed, not opened. */
  isEditing?: boolean;
  onIncrement?: () => void;
  onDecrement?: () => void;
  bottomMargin?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
}

interface Props extends CardProps, Pick<ComponentProps<typeof MoveControls>, 'up' | 'down'> {
  minHeight?: number;
  /** What else can be pressed, for one button cannot hold another. */
  sign?: ReactNode;
  /** What a press opens. */
  children: ReactNode;
}

const Row = styled.View`
  flex-direction: row;
  width: 100%;
`;

const Body = styled.View`
  flex: 1;
  flex-direction: row;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** The ground of a card, and the controls that move it while its list is being arranged. */
export const CardFrame = ({
  isEditing,
  up,
  down,
  onIncrement,
  onDecrement,
  bottomMargin = 12,
  onLayout,
  minHeight,
  sign,
  children,
}: Props) => (
  <Row onLayout={onLayout} style={{ marginBottom: bottomMargin }}>
    {isEditing && <MoveControls up={up} down={down} onIncrement={onIncrement} onDecrement={onDecrement} />}
    <Body style={{ minHeight }}>
      <View style={{ flex: 1, justifyContent: 'center' }}>
        {children}
        {isEditing && <DragSurface />}
      </View>
      {sign}
    </Body>
  </Row>
);

/** At the end of a card. */
export const Sign = ({ children }: { children: ReactNode }) => (
  <View style={{ justifyContent: 'center', paddingRight: 16 }}>{children}</View>
);
