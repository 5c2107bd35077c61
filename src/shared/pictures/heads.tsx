import type { ReactNode } from 'react';
import { Circle, Path, Rect, Svg } from '../vector';
import { usePaint } from './paint';
import { Bell, Phone } from './signs';
import { Bus, HeartPin, House, Tree } from './things';

/** For the top of a dialog: covers its container and is cropped at the sides. */
const Head = ({ children }: { children: ReactNode }) => {
  const paint = usePaint();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 195" preserveAspectRatio="xMidYMid slice" aria-hidden>
      <Rect width={390} height={195} fill={paint.sky} />
      {children}
    </Svg>
  );
};

export const Location = () => {
  const paint = usePaint();
  return (
    <Head>
      <Path
        d="M-10 60L150 96L210 205M150 96L400 40M210 -10L236 76L400 150"
        stroke={paint.chalk}
        strokeWidth={16}
        fill="none"
      />
      <Path d="M60 205L96 84L70 -10" stroke={paint.chalk} strokeWidth={9} fill="none" />
      <Path d="M252 96L330 132L312 178L232 160Z" fill={paint.leaf} opacity={0.45} />
      <Rect x={20} y={112} width={44} height={34} rx={6} fill={paint.far} />
      <Rect x={104} y={22} width={60} height={38} rx={6} fill={paint.far} />
      <Rect x={280} y={12} width={52} height={26} rx={6} fill={paint.far} />
      <Path
        d="M98 88L150 98L196 176"
        stroke={paint.route}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeDasharray="1 11"
        fill="none"
      />
      <Circle cx={196} cy={150} r={30} fill={paint.route} opacity={0.18} />
      <Circle cx={196} cy={150} r={12} fill={paint.light} />
      <Circle cx={196} cy={150} r={8} fill={paint.route} />
      <HeartPin x={98} y={88} scale={1.2} />
    </Head>
  );
};

export const Notifications = () => {
  const paint = usePaint();
  return (
    <Head>
      <House x={20} y={172} width={48} height={88} />
      <House x={302} y={172} width={60} height={106} />
      <Tree x={252} y={172} />
      <Rect x={-20} y={170} width={430} height={40} fill={paint.road} />
      <Bus x={-52} y={184} scale={0.8} />
      <Phone x={196} y={112} scale={1.25}>
        <Rect x={-20} y={-34} width={40} height={22} rx={5} fill={paint.light} />
        <Path d="M-14 -27H12M-14 -19H2" stroke={paint.near} strokeWidth={3.5} strokeLinecap="round" />
        <Rect x={-20} y={-6} width={40} height={22} rx={5} fill={paint.light} opacity={0.6} />
      </Phone>
      <Bell x={256} y={46} scale={1.3} turn={12} />
    </Head>
  );
};

export const Bluetooth = () => {
  const paint = usePaint();
  return (
    <Head>
      <House x={14} y={172} width={52} height={96} />
      <House x={330} y={172} width={60} height={84} />
      <Rect x={-20} y={170} width={430} height={40} fill={paint.road} />
      <Bus x={58} y={184} />
      {[34, 56, 78].map(radius => (
        <Circle
          key={radius}
          cx={304}
          cy={96}
          r={radius}
          fill="none"
          stroke={paint.route}
          strokeWidth={4}
          opacity={1.1 - radius / 90}
        />
      ))}
      <Phone x={304} y={100}>
        <Path
          d="M-9 -9L9 9L0 18V-18L9 -9L-9 9"
          stroke={paint.route}
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </Phone>
    </Head>
  );
};
