import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import type { SheetIndex } from './Sheet';
import { SheetFollower } from './SheetFollower';
import { leftTilt, rightTilt } from './sheet/tilt';

interface Props {
  animatedIndex: SheetIndex;
  style?: StyleProp<ViewStyle>;
  /** Floats above the sheet: the buttons of its screen. */
  renderTop?: () => ReactNode;
  renderHeader?: () => ReactNode;
}

/** Reaches a point below its room, or a screen between two dots would show a line of the ground there. */
const Grip = styled.View`
  height: 29px;
  margin-bottom: -1px;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
  background-color: ${({ theme }) => theme.route.panel.header.background};
`;

const Bar = styled(SheetFollower)<{ $side: 'left' | 'right' }>`
  position: absolute;
  top: 12px;
  left: 50%;
  width: 10px;
  height: 4px;
  margin-left: -5px;
  border-radius: ${({ $side }) => ($side === 'left' ? '2px 0 0 2px' : '0 2px 2px 0')};
  background-color: #999999;
`;

/** Two bars that point to where the sheet can still go: up, both ways or down. */
export const PanelHandle = ({ animatedIndex, style, renderTop, renderHeader }: Props) => (
  <>
    {renderTop?.()}
    <Grip renderToHardwareTextureAndroid style={style}>
      <Bar $side="left" index={animatedIndex} styleAt={leftTilt} />
      <Bar $side="right" index={animatedIndex} styleAt={rightTilt} />
    </Grip>
    {renderHeader?.()}
  </>
);
