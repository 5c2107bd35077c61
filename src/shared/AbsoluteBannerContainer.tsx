import type { ReactNode } from 'react';
import styled from 'styled-components/native';

interface Props {
  /** The room that the screen leaves free under its scrolling content. */
  onHeightChanged?: (height: number) => void;
  children?: ReactNode;
}

const Container = styled.View`
  position: absolute;
  left: 0;
  right: 0;
  bottom: 0;
`;

/** Holds banners at the bottom edge of a screen, over its content. */
export const AbsoluteBannerContainer = ({ onHeightChanged, children }: Props) => (
  <Container onLayout={({ nativeEvent }) => onHeightChanged?.(nativeEvent.layout.height)}>
    {children}
  </Container>
);
