import { useTheme } from 'styled-components/native';
import { mdiSwapVertical } from '@/shared/moreGlyphs';
import { colors } from '@/shared/theme';
import { Circle, G, Path, Svg } from '@/shared/vector';

/** Which field stands for wherever the traveller is. */
export type Indicated = 'departure' | 'arrival' | undefined;

const ends = [
  { end: 'departure', y: 6 },
  { end: 'arrival', y: 62 },
] as const;

const useInk = () => (useTheme().name === 'light' ? colors.darkBlue : colors.neutral250);

/** From the departure field down to the arrival field. */
export const Indicator = ({ indicated }: { indicated: Indicated }) => {
  const ink = useInk();
  return (
    <Svg width={16} height={68} viewBox="0 0 16 68" aria-hidden>
      {[20, 27, 34, 41, 48].map(y => (
        <Circle key={y} cx={8} cy={y} r={1.5} fill={ink} opacity={0.5} />
      ))}
      {ends.map(({ end, y }) =>
        end === indicated ? (
          <G key={end}>
            <Circle cx={8} cy={y} r={6} fill={colors.interaction300} opacity={0.25} />
            <Circle cx={8} cy={y} r={4} fill={colors.interaction300} />
          </G>
        ) : (
          <Circle key={end} cx={8} cy={y} r={4} fill="none" stroke={ink} strokeWidth={2} />
        ),
      )}
    </Svg>
  );
};

export const SwitchDrawing = () => (
  <Svg width={32} height={32} viewBox="0 0 32 32" aria-hidden>
    <Circle cx={16} cy={16} r={16} fill={colors.yellow} />
    <G transform="translate(5.8 5.8) scale(0.85)">
      <Path d={mdiSwapVertical} fill={colors.darkBlue} />
    </G>
  </Svg>
);

/** Decorates the header: a way that winds up to a pin. */
export const HeaderDecoration = () => {
  const color = useTheme().name === 'light' ? colors.neutral250 : colors.grey450;
  return (
    <Svg width={51} height={62} viewBox="0 0 51 62" aria-hidden>
      <Path
        d="M6 58C30 58 40 50 28 42S8 34 30 26"
        stroke={color}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray="1 8"
        fill="none"
      />
      <Path
        d="M36 26C30 19 26 15 26 10.5A10 10 0 0 1 46 10.5C46 15 42 19 36 26ZM36 7A3.5 3.5 0 1 0 36 14A3.5 3.5 0 1 0 36 7Z"
        fill={color}
        fillRule="evenodd"
      />
    </Svg>
  );
};
