import type { ComponentProps, ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import styled from 'styled-components/native';
import { asCard } from '@/shared/asCard';
import { DragSurface, MoveControls } from '@/shared/MoveControls';

/** The common properties of all cards. */
export interface CardProps {
  /** The card can be moved and removed, but not opened. */
  isEditing?: boolean;
  onIncrement?: () => void;
  onDecrement?: () => void;
  bottomMargin?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
}

interface Props extends CardProps, Pick<ComponentProps<typeof MoveControls>, 'up' | 'down'> {
  minHeight?: number;
  /** A second button, placed beside the first since buttons can't be nested. */
  sign?: ReactNode;
  /** The content of the card's main button. */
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

/** The background of a card, with the controls for sorting its list. */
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
    <Body {...asCard} style={{ minHeight }}>
      <View style={{ flex: 1, justifyContent: 'center' }}>
        {children}
        {isEditing && <DragSurface />}
      </View>
      {sign}
    </Body>
  </Row>
);

/** The icon at the end of a card. */
export const Sign = ({ children }: { children: ReactNode }) => (
  <View style={{ justifyContent: 'center', paddingRight: 16 }}>{children}</View>
);
