import { Circle, Path, Rect, Svg } from '../vector';
import { usePaint } from './paint';
import { Bus, HeartPin, House, StopPole, Traveller, Tree } from './things';

/** A bus on its way to the stop, and the journey above the roofs. */
export const Welcome = () => {
  const paint = usePaint();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 360 320" preserveAspectRatio="xMidYMid meet" aria-hidden>
      <Circle cx={180} cy={160} r={150} fill={paint.sky} />
      <Circle cx={262} cy={92} r={34} fill={paint.glow} />
      <House x={44} y={270} width={44} height={96} />
      <House x={96} y={270} width={58} height={138} />
      <House x={210} y={270} width={50} height={118} />
      <House x={268} y={270} width={46} height={84} />
      <House x={150} y={270} width={66} height={104} isNear />
      <Path
        d="M74 118C110 40 180 130 222 72S276 60 288 84"
        stroke={paint.route}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray="1 10"
        fill="none"
      />
      <Circle cx={74} cy={118} r={8} fill={paint.route} />
      <Circle cx={74} cy={118} r={3.5} fill={paint.light} />
      <HeartPin x={290} y={88} />
      <Tree x={4} y={270} />
      <Tree x={326} y={270} scale={0.9} />
      <Rect y={268} width={360} height={30} rx={15} fill={paint.road} />
      <Path
        d="M24 290H336"
        stroke={paint.line}
        strokeWidth={3}
        strokeLinecap="round"
        strokeDasharray="16 14"
      />
      <Bus x={34} y={284} />
      <StopPole x={252} y={270} />
      <Traveller x={286} y={270} />
    </Svg>
  );
};
