import { Circle, Path, Rect, Svg } from '../vector';
import { AlwaysDay } from './AlwaysDay';
import { day, usePaint } from './paint';
import { Phone, TravelCard } from './signs';

export const PaymentMethods = () => (
  <AlwaysDay>
    <Svg width="100%" height="100%" viewBox="0 0 327 214" aria-hidden>
      <Circle cx={164} cy={110} r={84} fill={day.glow} />
      <TravelCard x={120} y={84} scale={1.3} turn={-14} />
      <TravelCard x={132} y={134} scale={1.3} turn={6} />
      <Phone x={210} y={108} scale={1.15} turn={8}>
        <Circle r={16} fill={day.leaf} />
        <Path
          d="M-8 1L-2 7L9 -6"
          stroke={day.light}
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </Phone>
    </Svg>
  </AlwaysDay>
);

export const Done = () => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100" aria-hidden>
    <Circle cx={50} cy={50} r={48} fill={day.leaf} />
    <Path
      d="M29 52L44 67L72 36"
      stroke={day.light}
      strokeWidth={10}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);

export const TownHall = () => {
  const paint = usePaint();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 40 40" aria-hidden>
      <Circle cx={20} cy={20} r={20} fill={paint.sky} />
      <Path d="M20 5V11" stroke={paint.ink} strokeWidth={1.5} />
      <Path d="M20 5H27L25 7L27 9H20Z" fill={paint.accent} />
      <Path d="M8 18L20 10L32 18Z" fill={paint.body} />
      <Path d="M12 19V28M20 19V28M28 19V28" stroke={paint.shade} strokeWidth={4} />
      <Rect x={7} y={28} width={26} height={3.5} rx={1} fill={paint.ink} />
    </Svg>
  );
};
