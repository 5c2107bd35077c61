import { Circle, Path, Rect, Svg } from '../vector';
import { usePaint } from './paint';
import { Bus, House, Traveller } from './things';

/** People at work on a bus. */
export const Builders = () => {
  const paint = usePaint();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 375 184" aria-hidden>
      <House x={14} y={166} width={46} height={92} />
      <House x={312} y={166} width={50} height={110} />
      <Rect y={164} width={375} height={20} fill={paint.road} />
      {/* A ladder against the roof, and a beam that brings the last part. */}
      <Path
        d="M262 14V164M150 14H286M182 14V44"
        stroke={paint.ink}
        strokeWidth={5}
        strokeLinecap="round"
        fill="none"
      />
      <Rect x={166} y={44} width={32} height={22} rx={5} fill={paint.route} />
      <Bus x={72} y={170} scale={0.92} />
      <Path
        d="M246 74L262 166M264 70L282 166M249 92H268M253 114H272M257 136H277"
        stroke={paint.trunk}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
      <Traveller x={42} y={168} />
      <Path d="M43 106A12 12 0 0 1 67 106Z" fill={paint.accent} />
      <Traveller x={294} y={168} />
      <Path d="M295 106A12 12 0 0 1 319 106Z" fill={paint.accent} />
      <Path d="M346 166L354 142L362 166Z" fill={paint.accent} />
      <Path d="M350 155H358" stroke={paint.light} strokeWidth={4} />
      <Circle cx={230} cy={158} r={5} fill={paint.ink} />
    </Svg>
  );
};
