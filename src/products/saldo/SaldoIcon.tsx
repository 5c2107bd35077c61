import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Circle, Path, Rect, Svg } from '@/shared/vector';

/** A ticket card with a magnifying glass. */
export const SaldoIcon = ({ size }: { size: number }) => {
  const { font, card } = useTheme();
  const ink = font.defaultColor;
  return (
    <View style={{ width: size, height: size }}>
      <Svg width="100%" height="100%" viewBox="0 0 40 40" aria-hidden>
        <Rect x={2} y={7} width={33} height={23} rx={4} fill="#ffd800" />
        <Rect x={2} y={12} width={33} height={5} fill="#1e2123" />
        <Circle cx={26} cy={25} r={7.5} fill={card.background} stroke={ink} strokeWidth={3} />
        <Path d="M31.5 30.5L37 36" stroke={ink} strokeWidth={4} strokeLinecap="round" />
      </Svg>
    </View>
  );
};
