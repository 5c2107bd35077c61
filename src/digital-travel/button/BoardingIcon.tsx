import { useTheme } from 'styled-components/native';
import { mdiQrcode } from '@/shared/moreGlyphs';
import { Circle, Path, Svg, G } from '@/shared/vector';
import { PhoneIcon } from './PhoneIcon';

interface Props {
  /** From 0 (a phone) to 1 (a code). */
  progress: number;
  size?: number;
  /** It is too early to board. */
  isDimmed?: boolean;
}

const RADIUS = 23;
const ROUND = 2 * Math.PI * RADIUS;

const between = (from: number, to: number, progress: number) =>
  Math.max(0, Math.min(1, (progress - from) / (to - from)));

/** The button's icon: a ring is drawn around the phone, which then turns into a code. */
export const BoardingIcon = ({ progress, size = 60, isDimmed = false }: Props) => {
  const { card, font, digitalTravelCard } = useTheme();
  const ring = { cx: 24, cy: 24, r: RADIUS, fill: 'none', strokeWidth: 2 };
  return (
    <Svg width={size} height={size} viewBox="0 0 48 48" aria-hidden>
      <Circle cx={24} cy={24} r={24} fill={card.background} />
      <G opacity={isDimmed ? 0.35 : 1}>
        <Circle {...ring} stroke={card.yellowBorder} opacity={1 - between(0, 0.05, progress)} />
        {progress > 0.05 && (
          <Circle
            {...ring}
            stroke={digitalTravelCard.border}
            strokeDasharray={`${ROUND} ${ROUND}`}
            strokeDashoffset={ROUND * (1 - between(0.05, 1, progress))}
            transform="rotate(-90 24 24)"
          />
        )}
        {progress < 0.5 && <PhoneIcon x={23} y={24} scale={0.9} opacity={1 - between(0, 0.5, progress)} />}
        {progress > 0.5 && (
          <G transform="translate(11 11) scale(1.083)" opacity={between(0.5, 1, progress)}>
            <Path d={mdiQrcode} fill={font.defaultColor} />
          </G>
        )}
      </G>
    </Svg>
  );
};
