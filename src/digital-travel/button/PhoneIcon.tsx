import { useTheme } from 'styled-components/native';
import { Circle, G, Path, Rect } from '@/shared/vector';

interface Props {
  /** The horizontal centre. */
  x: number;
  y: number;
  scale?: number;
  opacity?: number;
}

/** A phone with a check mark, 20 × 28, as a part of larger pictures. */
export const PhoneIcon = ({ x, y, scale = 1, opacity }: Props) => {
  const { font, digitalTravelCard } = useTheme();
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`} opacity={opacity}>
      <Rect
        x={-8}
        y={-13}
        width={15}
        height={26}
        rx={2.5}
        fill="none"
        stroke={font.defaultColor}
        strokeWidth={1.8}
      />
      <Path d="M-2.5 -10.5h4" stroke={font.defaultColor} strokeWidth={1.4} strokeLinecap="round" />
      <Circle cx={7} cy={8} r={6.5} fill={digitalTravelCard.border} />
      <Path
        d="M4 8.2l2.2 2.2l4 -4.4"
        fill="none"
        stroke="#ffffff"
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
};
