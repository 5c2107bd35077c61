import type { ReactNode } from 'react';
import { Circle, Path, Rect, Svg } from '../vector';
import { AlwaysDay } from './AlwaysDay';
import { usePaint } from './paint';
import { BusFace, Phone, Ticket, TravelCard, Waves } from './signs';

/** A small picture on a round background. */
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

/** For payment cards of other operators. */
export const Store = () => {
  const paint = usePaint();
  return (
    <Round>
      <Rect x={28} y={52} width={72} height={52} fill={paint.chalk} />
      <Rect x={36} y={66} width={24} height={38} rx={3} fill={paint.ink} />
      <Rect x={66} y={66} width={28} height={22} rx={3} fill={paint.glass} />
      <Path d="M30 32H98L106 54H22Z" fill={paint.body} />
      <Path d="M43.6 32H57.2L55.6 54H38.8ZM70.8 32H84.4L89.2 54H72.4Z" fill={paint.shade} />
      <TravelCard x={84} y={96} scale={0.6} turn={-8} />
    </Round>
  );
};

/** With an open door and a lowered flag. */
export const EmptyLetterbox = () => {
  const paint = usePaint();
  return (
    <Round>
      <Path d="M24 114H104" stroke={paint.road} strokeWidth={6} strokeLinecap="round" />
      <Rect x={62} y={82} width={9} height={32} fill={paint.trunk} />
      <Path d="M42 34H88A19 19 0 0 1 107 53V86H42Z" fill={paint.body} />
      <Path d="M42 76H107V86H42Z" fill={paint.shade} />
      <Path d="M23 53A19 19 0 0 1 61 53V86H23Z" fill={paint.shade} />
      <Path d="M28 54A14 14 0 0 1 56 54V81H28Z" fill={paint.ink} />
      <Path d="M23 86H61L55 97H17Z" fill={paint.body} />
      <Path d="M76 60H98" stroke={paint.accent} strokeWidth={5} strokeLinecap="round" />
      <Rect x={90} y={57} width={11} height={15} rx={2} fill={paint.accent} />
      <Circle cx={76} cy={60} r={3.5} fill={paint.ink} />
    </Round>
  );
};

/** For a pale yellow background, the same in both themes. */
export const Voucher = () => (
  <AlwaysDay>
    <Round>
      <Ticket x={64} y={66} turn={-12} words={false} />
      <Writing d="M42 84L62 56M44 64V64.5M60 77V77.5" width={8} />
    </Round>
  </AlwaysDay>
);

export const LightBulb = () => {
  const paint = usePaint();
  return (
    <Round>
      <Path
        d="M64 26A26 26 0 0 0 49 73C52 76 54 79 54 83H74C74 79 76 76 79 73A26 26 0 0 0 64 26Z"
        fill={paint.body}
      />
      <Path d="M56 58L64 64L72 58M64 64V82" stroke={paint.shade} strokeWidth={4} fill="none" />
      <Rect x={54} y={86} width={20} height={6} rx={3} fill={paint.near} />
      <Rect x={57} y={95} width={14} height={6} rx={3} fill={paint.near} />
      <Writing d="M24 52H30M98 52H104M34 24L38 28M94 24L90 28" />
    </Round>
  );
};
