import type { ReactNode } from 'react';
import styled from 'styled-components/native';

interface Props {
  /** Called with the height that the screen's scrolling content must leave free. */
  onHeightChanged?: (height: number) => void;
  children?: ReactNode;
}

const Container = styled.View`
  position: absolute;
  left: 0;
  right: 0;
  bottom: 0;
`;

/** Places banners at the bottom of a screen, above its content. */
export const AbsoluteBannerContainer = ({ onHeightChanged, children }: Props) => (
  <Container onLayout={({ nativeEvent }) => onHeightChanged?.(nativeEvent.layout.height)}>
    {children}
  </Container>
);
