import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { Line, Svg } from '@/shared/vector';

interface Props {
  /** The part of the validity that has passed, from 0 to 1; without it the line is dashed. */
  progress?: number | null;
  color?: string;
}

const Row = styled.View`
  height: 24px;
  justify-content: center;
`;

const Notch = styled.View<{ $side: 'left' | 'right' }>`
  position: absolute;
  top: 4px;
  ${({ $side }) => $side}: -8px;
  width: 16px;
  height: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.screen.background};
`;

const Bar = styled.View`
  flex-direction: row;
  height: 5px;
  margin: 0 8px;
`;

const hidden = accessibilityProps({ accessibilityElementsHidden: true });

/** The line between two notches, which can show the remaining time. */
export const TicketSeperatorLine = ({ progress, color }: Props) => {
  const { dashColor, timeLeft } = useTheme().ticketComponent.default;
  // May exceed 1 for a moment, until the lists are updated.
  const past = Math.min(1, Math.max(0, progress ?? 0));
  return (
    <Row {...hidden}>
      {progress === undefined || progress === null ? (
        <View style={{ height: 1, marginHorizontal: 16 }}>
          <Svg aria-hidden width="100%" height={1}>
            <Line
              x1="0"
              y1="0.5"
              x2="100%"
              y2="0.5"
              stroke={dashColor}
              strokeWidth={1}
              strokeDasharray="6 4"
            />
          </Svg>
        </View>
      ) : (
        <Bar>
          <View style={{ flex: past, backgroundColor: color ?? timeLeft.past }} />
          <View style={{ flex: 1 - past, backgroundColor: timeLeft.left }} />
        </Bar>
      )}
      <Notch $side="left" />
      <Notch $side="right" />
    </Row>
  );
};
