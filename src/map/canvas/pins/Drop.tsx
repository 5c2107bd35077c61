import { Path, Svg } from '@/shared/vector';

const SHAPE = 'M32 59 18.5 45.4A19 19 0 1 1 45.5 45.4Z';

interface Props {
  color: string;
  edge: string;
  /** Left, top, width and height of what shows of a board of 64 × 64, whose middle is the middle of the round part. */
  board?: string;
}

/** A round ground with a tip that points down. */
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
