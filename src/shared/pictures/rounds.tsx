import type { ReactNode } from 'react';
import { Circle, Path, Svg } from '../vector';
import { AlwaysDay } from './AlwaysDay';
import { usePaint } from './paint';
import { BusFace, Phone, Ticket, TravelCard, Waves } from './signs';

/** A small square picture on a round ground. */
const Round = ({ children }: { children: ReactNode }) => {
  const paint = usePaint();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 128 128" aria-hidden>
      <Circle cx={64} cy={64} r={62} fill={paint.sky} />
      {children}
    </Svg>
  );
};

const Writing = ({ d, width = 5 }: { d: string; width?: number }) => (
  <Path
    d={d}
    stroke={usePaint().route}
    strokeWidth={width}
    strokeLinecap="round"
    strokeLinejoin="round"
    fill="none"
  />
);

export const SleepingBus = () => (
  <Round>
    <BusFace x={58} y={74} scale={0.86} mood="asleep" />
    <Writing d="M92 34H104L92 48H104M108 14H116L108 24H116" />
  </Round>
);

export const PuzzledBus = () => (
  <Round>
    <BusFace x={58} y={74} scale={0.86} mood="puzzled" />
    <Writing d="M95 22A8 8 0 1 1 106 29C103 31 103 33 103 37M103 46V46.5" width={6} />
  </Round>
);

export const HappyBus = () => (
  <Round>
    <BusFace x={64} y={68} mood="happy" />
  </Round>
);

export const ScanCard = () => (
  <Round>
    <TravelCard x={48} y={86} turn={-14} />
    <Phone x={82} y={52} scale={0.74} turn={14} />
    <Waves x={56} y={52} scale={0.6} turn={-62} />
  </Round>
);

export const SearchCard = () => {
  const paint = usePaint();
  return (
    <Round>
      <TravelCard x={58} y={56} turn={-8} />
      <Path d="M92 92L108 108" stroke={paint.ink} strokeWidth={9} strokeLinecap="round" />
      <Circle cx={80} cy={80} r={18} fill={paint.glass} stroke={paint.ink} strokeWidth={6} opacity={0.95} />
    </Round>
  );
};

/** Stands in a pale yellow band, which is the same in both themes. */
export const Voucher = () => (
  <AlwaysDay>
    <Round>
      <Ticket x={64} y={66} turn={-12} words={false} />
      <Writing d="M42 84L62 56M44 64V64.5M60 77V77.5" width={8} />
    </Round>
  </AlwaysDay>
);
