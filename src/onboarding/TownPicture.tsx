import { useTheme } from 'styled-components/native';
import { colors } from '@/shared/theme';
import { Circle, G, Path, Rect, Svg } from '@/shared/vector';

const day = {
  sky: colors.lagoon100,
  sun: colors.fire300,
  cloud: colors.white,
  far: '#bfe4e8',
  wall: [colors.pale200, colors.orange200, colors.fire100, colors.pale300],
  roof: colors.orange400,
  window: colors.lagoon200,
  tree: colors.olive300,
  trunk: colors.olive400,
  pavement: colors.pale300,
  road: colors.interaction400,
  mark: colors.white,
  bus: colors.yellow,
  trim: colors.darkBlue,
  glass: '#eafafc',
  coat: colors.lagoon400,
  skin: colors.orange200,
};

const night: typeof day = {
  ...day,
  sky: '#262d3d',
  sun: colors.pale200,
  cloud: '#343d52',
  far: '#30394c',
  wall: ['#4a536b', '#59506a', '#515a70', '#434c63'],
  roof: '#39415a',
  window: colors.fire200,
  tree: '#3f5a50',
  trunk: '#2f433c',
  pavement: '#59617a',
  road: '#1b2030',
  mark: '#7d86a0',
  glass: '#fff3c4',
};

const rows = [0, 1, 2];

/** A house on the pavement, with its gable and rows of windows. */
const House = ({ x, width, height, wall, look }: HouseProps) => {
  const top = 432 - height;
  const columns = width > 50 ? [0.2, 0.5, 0.8] : [0.3, 0.7];
  return (
    <G>
      <Rect x={x} y={top} width={width} height={height} fill={wall} />
      <Path
        d={`M${x - 4} ${top}L${x + width / 2} ${top - width * 0.5}L${x + width + 4} ${top}z`}
        fill={look.roof}
      />
      {rows.map(row =>
        columns.map(column => (
          <Rect
            key={`${row} ${column}`}
            x={x + width * column - 5}
            y={top + 12 + row * 28}
            width={10}
            height={15}
            rx={2}
            fill={look.window}
          />
        )),
      )}
    </G>
  );
};

interface HouseProps {
  x: number;
  width: number;
  height: number;
  wall?: string;
  look: typeof day;
}

const Tree = ({ x, look }: { x: number; look: typeof day }) => (
  <G>
    <Rect x={x - 2.5} y={392} width={5} height={42} fill={look.trunk} />
    <Path d={`M${x} 340c15 0 25 12 25 28s-11 28-25 28-25-12-25-28 10-28 25-28z`} fill={look.tree} />
  </G>
);

const Bus = ({ look }: { look: typeof day }) => (
  <G>
    <Path
      d="M74 386a18 18 0 0 1 18-18h186c16 0 24 8 27 24l6 38v28a8 8 0 0 1-8 8H82a8 8 0 0 1-8-8z"
      fill={look.bus}
    />
    <Rect x={74} y={444} width={237} height={8} fill={look.trim} />
    {[86, 128, 210].map(x => (
      <Rect key={x} x={x} y={382} width={36} height={32} rx={5} fill={look.glass} />
    ))}
    <Path d="M252 382h25c9 0 13 5 15 14l4 22h-44z" fill={look.glass} />
    <Rect x={170} y={380} width={34} height={78} rx={4} fill={look.trim} />
    <Rect x={173} y={384} width={13} height={70} rx={2} fill={look.glass} />
    <Rect x={188} y={384} width={13} height={70} rx={2} fill={look.glass} />
    {[104, 146, 228].map((x, index) => (
      <G key={x}>
        <Circle cx={x} cy={398} r={6} fill={look.skin} />
        <Path d={`M${x - 10} 414a10 9 0 0 1 20 0z`} fill={index === 1 ? look.roof : look.coat} />
      </G>
    ))}
    <Rect x={300} y={430} width={12} height={8} rx={4} fill={colors.white} />
    {[118, 262].map(x => (
      <G key={x}>
        <Circle cx={x} cy={466} r={17} fill={look.trim} />
        <Circle cx={x} cy={466} r={7} fill={colors.neutral300} />
      </G>
    ))}
  </G>
);

const BusStop = ({ look }: { look: typeof day }) => (
  <G>
    <Rect x={343} y={346} width={4} height={96} fill={look.trim} />
    <Rect x={329} y={334} width={32} height={32} rx={8} fill={look.bus} />
    <Path
      d="M338 343h14a2 2 0 0 1 2 2v10h-18v-10a2 2 0 0 1 2-2zm0 3v5h14v-5zm0 9h4v3h-4zm10 0h4v3h-4z"
      fill={look.trim}
    />
  </G>
);

/** A bus calls at a stop in town, by day or by night. The street stays in view whatever the shape of the picture. */
export const TownPicture = () => {
  const look = useTheme().name === 'dark' ? night : day;
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 520" preserveAspectRatio="xMidYMax slice" aria-hidden>
      <Rect x={-400} y={-800} width={1190} height={1320} fill={look.sky} />
      <Circle cx={286} cy={232} r={34} fill={look.sun} />
      <Path
        d="M48 214a14 14 0 0 1 14-14 20 20 0 0 1 38-5 15 15 0 0 1 20 19zM196 150a11 11 0 0 1 11-11 16 16 0 0 1 30-4 12 12 0 0 1 16 15z"
        fill={look.cloud}
      />
      <Path
        d="M-400 432V330h430v-34h34v-26h24v26h26v48h40v-66h12v-22h8v22h12v66h36v-30h44v-22h32v60h40v-36h44v22h408v94z"
        fill={look.far}
      />
      <House x={6} width={52} height={104} wall={look.wall[0]} look={look} />
      <House x={62} width={44} height={118} wall={look.wall[1]} look={look} />
      <House x={110} width={56} height={98} wall={look.wall[2]} look={look} />
      <House x={212} width={48} height={112} wall={look.wall[3]} look={look} />
      <House x={264} width={54} height={100} wall={look.wall[1]} look={look} />
      <Tree x={189} look={look} />
      <Tree x={374} look={look} />
      <Rect x={-400} y={430} width={1190} height={16} fill={look.pavement} />
      <Rect x={-400} y={446} width={1190} height={80} fill={look.road} />
      <Path
        d="M-400 500H790"
        stroke={look.mark}
        strokeWidth={4}
        strokeDasharray="26 20"
        strokeLinecap="round"
      />
      <BusStop look={look} />
      <Bus look={look} />
    </Svg>
  );
};
