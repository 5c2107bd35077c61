import { Circle, G, Path, Rect, Svg } from '../vector';
import { usePaint } from './paint';
import { Bus, House } from './things';

const stars = [
  [60, 90, 4],
  [120, 40, 3],
  [310, 250, 4],
  [340, 60, 3],
  [50, 240, 3],
  [250, 40, 5],
];

const smoke = [
  [66, 452, 38],
  [108, 424, 30],
  [146, 450, 36],
  [92, 392, 17],
  [78, 366, 9],
];

/** A bus that takes off. */
export const Update = () => {
  const paint = usePaint();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 460" preserveAspectRatio="xMidYMid slice" aria-hidden>
      <Rect x={-200} y={-200} width={800} height={900} fill={paint.sky} />
      <Circle cx={300} cy={110} r={46} fill={paint.glow} />
      {stars.map(([x, y, r]) => (
        <Circle key={`${x}`} cx={x} cy={y} r={r} fill={paint.body} />
      ))}
      <House x={-10} y={460} width={70} height={110} />
      <House x={66} y={460} width={56} height={70} isNear />
      <House x={250} y={460} width={60} height={90} isNear />
      <House x={316} y={460} width={84} height={140} />
      {smoke.map(([x, y, r]) => (
        <Circle key={`${x}`} cx={x} cy={y} r={r} fill={paint.chalk} />
      ))}
      <G transform="translate(118 326) rotate(-38)">
        <Path
          transform="translate(9 0)"
          d="M-6 -66L-58 -54L-30 -46L-72 -32L-30 -24L-52 -12L-4 -20Z"
          fill={paint.accent}
        />
        <Path transform="translate(9 0)" d="M-4 -58L-36 -44L-22 -38L-44 -30L-4 -24Z" fill={paint.body} />
        <Bus x={0} y={0} scale={1.1} />
      </G>
    </Svg>
  );
};
