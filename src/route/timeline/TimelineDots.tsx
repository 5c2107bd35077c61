import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { useComponentDimensions } from '@/shared/dialogLayout';

const DOT = 4;
const GAP = 2;

const Dots = styled.View`
  align-items: center;
  overflow: hidden;
`;

const Dot = styled.View`
  width: ${DOT}px;
  height: ${DOT}px;
  margin-top: ${GAP}px;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.routeplanner.dottedColor};
`;

/** A dotted line for steps without a vehicle, as high as the row. */
export const TimelineDots = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const [size, measure] = useComponentDimensions();
  const count = Math.floor(Math.ceil(size?.height ?? 0) / (DOT + GAP));
  return (
    <Dots style={style} onLayout={measure}>
      {Array.from({ length: count }, (_, index) => (
        <Dot key={index} />
      ))}
    </Dots>
  );
};
