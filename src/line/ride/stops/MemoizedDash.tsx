import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Line, Svg } from '@/shared/vector';
import { memoised } from '@/shared/memoised';

interface Props {
  dashGap: number;
  dashLength: number;
  dashThickness: number;
  dashColor: string;
  style?: StyleProp<ViewStyle>;
}

/** A vertical dashed line that fills its container's height. */
export const MemoizedDash = memoised(({ dashGap, dashLength, dashThickness, dashColor, style }: Props) => (
  <View style={[{ width: dashThickness }, style]}>
    <Svg aria-hidden width={dashThickness} height="100%">
      <Line
        x1={dashThickness / 2}
        x2={dashThickness / 2}
        y1="0"
        y2="100%"
        stroke={dashColor}
        strokeWidth={dashThickness}
        strokeDasharray={`${dashLength} ${dashGap}`}
      />
    </Svg>
  </View>
));
