import { Path, Svg } from '@/shared/vector';

const SHAPE = 'M32 59 18.5 45.4A19 19 0 1 1 45.5 45.4Z';

interface Props {
  color: string;
  edge: string;
  /** The view box: left, top, width and height within 64 × 64 points, whose centre is that of the round part. */
  board?: string;
}

/** A map pin: a circle with a tip that points down. */
export const Drop = ({ color, edge, board = '0 0 64 64' }: Props) => (
  <Svg width="100%" height="100%" viewBox={board} aria-hidden>
    <Path
      d={SHAPE}
      fill="none"
      stroke="#000000"
      strokeOpacity={0.16}
      strokeWidth={7}
      strokeLinejoin="round"
    />
    <Path d={SHAPE} fill={color} stroke={edge} strokeWidth={3.5} strokeLinejoin="round" />
  </Svg>
);
