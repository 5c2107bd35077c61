import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Loop } from '@/shared/Loop';
import { Circle, Line, Svg } from '@/shared/vector';

const SIZE = 32;
const board = { width: SIZE, height: SIZE, viewBox: `0 0 ${SIZE} ${SIZE}` };
const hand = { x1: 16, y1: 16, x2: 16, strokeWidth: 1.6, strokeLinecap: 'round' } as const;

/** An animated clock, whose hand takes three seconds for a round. */
export const Timer = () => {
  const { background, text } = useTheme().ticketComponent.default;
  return (
    <View aria-hidden style={{ padding: 2, borderRadius: 6, backgroundColor: background }}>
      <Svg {...board}>
        <Circle cx={16} cy={16} r={9} fill="none" stroke={text} strokeWidth={2} />
        <Circle cx={16} cy={16} r={1.4} fill={text} />
        <Line {...hand} x2={19.5} y2={16} stroke={text} />
      </Svg>
      <Loop turn={[0, 360]} duration={3000} style={{ position: 'absolute', top: 2, left: 2 }}>
        <Svg {...board}>
          <Line {...hand} y2={10.5} stroke={text} />
        </Svg>
      </Loop>
    </View>
  );
};
