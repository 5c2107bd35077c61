import type { ReactNode } from 'react';
import { Circle, Path, Svg } from '../vector';
import { AlwaysDay } from './AlwaysDay';
import { day } from './paint';
import { Phone, Ticket } from './signs';
import { HeartPin, StopPole, Traveller, Tree } from './things';

/** A background in pale yellow, the same in both themes. */
const Band = ({ children }: { children: ReactNode }) => (
  <AlwaysDay>
    <Svg width="100%" height="100%" viewBox="0 0 327 174" aria-hidden>
      {children}
    </Svg>
  </AlwaysDay>
);

export const Login = () => (
  <Band>
    <Circle cx={164} cy={92} r={74} fill={day.glow} />
    <Path d="M30 166H297" stroke={day.road} strokeWidth={8} strokeLinecap="round" />
    <Tree x={48} y={164} />
    <StopPole x={236} y={164} scale={1.1} />
    <Traveller x={88} y={164} scale={1.35} />
    <Phone x={184} y={92} scale={1.15}>
      <Circle cy={-16} r={13} fill={day.route} />
      <Circle cy={-20} r={5} fill={day.light} />
      <Path d="M-8 -8A8 7 0 0 1 8 -8Z" fill={day.light} />
      <Path d="M-14 10H14M-14 22H14" stroke={day.light} strokeWidth={7} strokeLinecap="round" />
    </Phone>
    <HeartPin x={222} y={52} scale={0.8} />
  </Band>
);

export const TicketHistory = () => (
  <Band>
    <Circle cx={164} cy={90} r={76} fill={day.glow} />
    <Ticket x={150} y={58} turn={-12} color={day.near} />
    <Ticket x={160} y={88} turn={-4} color={day.leaf} />
    <Ticket x={172} y={120} turn={5} />
    <Circle cx={236} cy={62} r={24} fill={day.light} stroke={day.ink} strokeWidth={5} />
    <Path
      d="M236 48V63L246 69"
      stroke={day.ink}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Band>
);
