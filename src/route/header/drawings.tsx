import { useTheme } from 'styled-components/native';
import { mdiSwapVertical } from '@/shared/moreGlyphs';
import { colors } from '@/shared/theme';
import { Circle, G, Path, Svg } from '@/shared/vector';

/** The field that contains the current location. */
type Indicated = 'departure' | 'arrival' | undefined;

const ends = [
  { end: 'departure', y: 6 },
  { end: 'arrival', y: 62 },
] as const;

const useInk = () => (useTheme().name === 'light' ? colors.darkBlue : colors.neutral250);

/** The line between the icons of the two fields. */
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
            <Circle cx={8} cy={y} r={6} fill={colors.white} />
            <Circle cx={8} cy={y} r={4} fill={colors.interaction300} />
          </G>
        ) : (
          <Circle key={end} cx={8} cy={y} r={4} fill="none" stroke={ink} strokeWidth={2} />
        ),
      )}
    </Svg>
  );
};

export const SwitchDrawing = () => {
  const isLight = useTheme().name === 'light';
  const [ground, arrows] = isLight ? [colors.darkBlue, colors.yellow] : [colors.yellow, colors.darkBlue];
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" aria-hidden>
      <Circle cx={16} cy={16} r={16} fill={ground} />
      <G transform="translate(5.8 5.8) scale(0.85)">
        <Path d={mdiSwapVertical} fill={arrows} />
      </G>
    </Svg>
  );
};

/** A bus that drives along the upper field. */
export const HeaderDecoration = () => {
  const isLight = useTheme().name === 'light';
  const [body, panes] = isLight ? [colors.darkBlue, colors.yellow] : [colors.yellow, colors.darkBlue];
  return (
    <Svg width={51} height={62} viewBox="0 0 51 62" aria-hidden>
      <Path d="M7 46H41A4 4 0 0 1 45 50V59H4V49A3 3 0 0 1 7 46Z" fill={body} />
      <Path
        d="M8 49H15V53.5H8ZM17.5 49H24.5V53.5H17.5ZM27 49H34V53.5H27ZM36.5 49H41L43 53.5H36.5Z"
        fill={panes}
      />
      <Circle cx={13} cy={59} r={3} fill={body} stroke={panes} strokeWidth={1} />
      <Circle cx={36} cy={59} r={3} fill={body} stroke={panes} strokeWidth={1} />
    </Svg>
  );
};
