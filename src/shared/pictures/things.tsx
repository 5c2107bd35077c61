import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from '../vector';
import { usePaint } from './paint';

interface Place {
  x: number;
  y: number;
  scale?: number;
}

/** Positioned by the lower left corner, so that scenes can place it on the ground. */
const Standing = ({ x, y, scale = 1, children }: Place & { children: ReactNode }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>{children}</G>
);

interface HouseProps extends Place {
  width: number;
  height: number;
  isNear?: boolean;
}

export const House = ({ width, height, isNear, ...place }: HouseProps) => {
  const paint = usePaint();
  const columns = Math.floor((width - 10) / 16);
  const rows = Math.floor((height - 18) / 22);
  const margin = (width - columns * 16 + 8) / 2;
  const panes = Array.from({ length: columns * rows }, (_, index) => index);
  return (
    <Standing {...place}>
      <Rect y={-height} width={width} height={height} rx={6} fill={isNear ? paint.near : paint.far} />
      {panes.map(index => (
        <Rect
          key={index}
          x={margin + (index % columns) * 16}
          y={14 - height + Math.floor(index / columns) * 22}
          width={8}
          height={11}
          rx={2}
          fill={paint.pane}
          opacity={index % 3 ? 0.35 : 0.9}
        />
      ))}
    </Standing>
  );
};

export const Tree = (place: Place) => {
  const paint = usePaint();
  return (
    <Standing {...place}>
      <Rect x={13} y={-26} width={5} height={26} rx={2} fill={paint.trunk} />
      <Circle cx={15.5} cy={-38} r={15} fill={paint.leaf} />
      <Circle cx={20} cy={-43} r={6} fill={paint.line} opacity={0.25} />
    </Standing>
  );
};

const wheels = [42, 152];

export const Bus = (place: Place) => {
  const paint = usePaint();
  return (
    <Standing {...place}>
      <Rect y={-84} width={194} height={74} rx={14} fill={paint.body} />
      <Path d="M0 -32H194V-24A14 14 0 0 1 180 -10H14A14 14 0 0 1 0 -24Z" fill={paint.shade} />
      {[12, 48, 84].map(x => (
        <Rect key={x} x={x} y={-72} width={30} height={28} rx={5} fill={paint.glass} />
      ))}
      <Rect x={120} y={-72} width={24} height={58} rx={5} fill={paint.ink} />
      <Rect x={123} y={-69} width={8} height={52} rx={3} fill={paint.glass} />
      <Rect x={133} y={-69} width={8} height={52} rx={3} fill={paint.glass} />
      <Path d="M152 -72H180A14 14 0 0 1 194 -58V-40H157A5 5 0 0 1 152 -45Z" fill={paint.glass} />
      <Rect x={186} y={-28} width={8} height={9} rx={3} fill={paint.light} />
      {wheels.map(x => (
        <G key={x}>
          <Circle cx={x} cy={-11} r={13} fill={paint.ink} />
          <Circle cx={x} cy={-11} r={5} fill={paint.line} />
        </G>
      ))}
    </Standing>
  );
};

export const StopPole = (place: Place) => {
  const paint = usePaint();
  return (
    <Standing {...place}>
      <Rect x={13} y={-104} width={5} height={104} rx={2} fill={paint.ink} />
      <Rect x={4} y={-74} width={23} height={30} rx={4} fill={paint.line} />
      <Path d="M8 -67H23M8 -60H23M8 -53H17" stroke={paint.road} strokeWidth={2.5} strokeLinecap="round" />
      <Circle cx={15.5} cy={-98} r={15} fill={paint.body} />
      <Path
        d="M9 -104A2 2 0 0 1 11 -106H20A2 2 0 0 1 22 -104V-93H20.5V-91H18V-93H13V-91H10.5V-93H9ZM11 -103V-98.5H20V-103Z"
        fill={paint.ink}
        fillRule="evenodd"
      />
    </Standing>
  );
};

export const Traveller = (place: Place) => {
  const paint = usePaint();
  return (
    <Standing {...place}>
      <Path d="M9 -22V-2M17 -22V-2" stroke={paint.ink} strokeWidth={6} strokeLinecap="round" />
      <Path d="M3 -46A10 10 0 0 1 23 -46V-20H3Z" fill={paint.coat} />
      <Path
        d="M18 -42L27 -36L32 -42"
        stroke={paint.coat}
        strokeWidth={5.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Rect x={30} y={-51} width={6} height={10} rx={1.5} fill={paint.ink} />
      <Circle cx={13} cy={-64} r={8.5} fill={paint.skin} />
      <Path d="M4.5 -65A8.5 8.5 0 0 1 21 -68C16 -66 12 -68 10 -69C10 -66 8 -63 4.5 -62Z" fill={paint.ink} />
    </Standing>
  );
};

/** Positioned by its tip. */
export const HeartPin = (place: Place) => {
  const paint = usePaint();
  return (
    <Standing {...place}>
      <Path d="M0 0C-9 -13 -17 -20 -17 -30A17 17 0 0 1 17 -30C17 -20 9 -13 0 0Z" fill={paint.accent} />
      <Path
        d="M0 -20C-5 -24 -9 -27 -9 -32A5 5 0 0 1 0 -35A5 5 0 0 1 9 -32C9 -27 5 -24 0 -20Z"
        fill={paint.light}
      />
    </Standing>
  );
};
