import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from '../vector';
import { usePaint } from './paint';

interface Place {
  x: number;
  y: number;
  scale?: number;
  turn?: number;
}

/** Positioned by its centre. */
const Hanging = ({ x, y, scale = 1, turn = 0, children }: Place & { children: ReactNode }) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>{children}</G>
);

const faces = {
  happy: 'M-16 -14V-18M16 -14V-18',
  asleep: 'M-21 -17Q-16 -11 -11 -17M11 -17Q16 -11 21 -17',
  puzzled: 'M-16 -13V-17M16 -13V-17M-21 -25L-12 -26M10 -29L21 -26',
};

/** A bus from the front. */
export const BusFace = ({ mood, ...place }: Place & { mood: keyof typeof faces }) => {
  const paint = usePaint();
  return (
    <Hanging {...place}>
      <Rect x={-48} y={-22} width={96} height={20} rx={6} fill={paint.ink} />
      <Rect x={-30} y={32} width={14} height={16} rx={5} fill={paint.ink} />
      <Rect x={16} y={32} width={14} height={16} rx={5} fill={paint.ink} />
      <Rect x={-39} y={-46} width={78} height={86} rx={17} fill={paint.body} />
      <Path d="M-39 14H39V23A17 17 0 0 1 22 40H-22A17 17 0 0 1 -39 23Z" fill={paint.shade} />
      <Rect x={-20} y={-41} width={40} height={8} rx={4} fill={paint.ink} />
      <Rect x={-32} y={-30} width={64} height={32} rx={9} fill={paint.glass} />
      <Path d={faces[mood]} stroke={paint.ink} strokeWidth={4} strokeLinecap="round" fill="none" />
      <Circle cx={-26} cy={20} r={6} fill={paint.light} />
      <Circle cx={26} cy={20} r={6} fill={paint.light} />
      <Path
        d={mood === 'happy' ? 'M-8 18Q0 26 8 18' : 'M-6 21H6'}
        stroke={paint.ink}
        strokeWidth={3.5}
        strokeLinecap="round"
        fill="none"
      />
    </Hanging>
  );
};

export const Phone = ({ children, ...place }: Place & { children?: ReactNode }) => {
  const paint = usePaint();
  return (
    <Hanging {...place}>
      <Rect x={-31} y={-56} width={62} height={112} rx={12} fill={paint.ink} />
      <Rect x={-26} y={-51} width={52} height={102} rx={8} fill={paint.screen} />
      <Rect x={-8} y={-47} width={16} height={4} rx={2} fill={paint.ink} />
      {children}
    </Hanging>
  );
};

export const TravelCard = (place: Place) => {
  const paint = usePaint();
  return (
    <Hanging {...place}>
      <Rect x={-40} y={-25} width={80} height={50} rx={7} fill={paint.body} />
      <Rect x={-40} y={-14} width={80} height={9} fill={paint.ink} />
      <Rect x={-32} y={3} width={14} height={11} rx={2.5} fill={paint.light} />
      <Path d="M-10 6H14M-10 13H4" stroke={paint.shade} strokeWidth={4} strokeLinecap="round" />
    </Hanging>
  );
};

/** Without `words` there is room for an icon. */
export const Ticket = ({ color, words = true, ...place }: Place & { color?: string; words?: boolean }) => {
  const paint = usePaint();
  return (
    <Hanging {...place}>
      <Path
        d="M-44 -25H44A5 5 0 0 1 49 -20V-8A8 8 0 0 0 49 8V20A5 5 0 0 1 44 25H-44A5 5 0 0 1 -49 20V8A8 8 0 0 0 -49 -8V-20A5 5 0 0 1 -44 -25Z"
        fill={color ?? paint.body}
      />
      <Path d="M20 -18V18" stroke={paint.light} strokeWidth={3} strokeLinecap="round" strokeDasharray="1 7" />
      {words && (
        <Path d="M-34 -10H6M-34 1H-4M-34 12H-14" stroke={paint.ink} strokeWidth={4} strokeLinecap="round" />
      )}
    </Hanging>
  );
};

export const Bell = (place: Place) => {
  const paint = usePaint();
  return (
    <Hanging {...place}>
      <Circle cy={17} r={6} fill={paint.ink} />
      <Path d="M-20 14C-14 8 -15 0 -15 -4A15 15 0 0 1 15 -4C15 0 14 8 20 14Z" fill={paint.body} />
      <Circle cx={14} cy={-14} r={8} fill={paint.accent} />
    </Hanging>
  );
};

/** Radio waves towards the right. */
export const Waves = (place: Place) => {
  const paint = usePaint();
  return (
    <Hanging {...place}>
      <Path
        d="M0 -8A12 12 0 0 1 0 8M9 -16A24 24 0 0 1 9 16M18 -24A36 36 0 0 1 18 24"
        stroke={paint.route}
        strokeWidth={5}
        strokeLinecap="round"
        fill="none"
      />
    </Hanging>
  );
};
