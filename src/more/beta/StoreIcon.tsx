import { Path, Svg } from '@/shared/vector';
import { colors } from '@/shared/theme';

export const StoreIcon = () => (
  <Svg width={48} height={48} viewBox="0 0 48 48" aria-hidden>
    <Path
      d="M17 14V11A7 7 0 0 1 31 11V14"
      stroke={colors.opstap300}
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M7 14H41L38.5 39A4 4 0 0 1 34.5 43H13.5A4 4 0 0 1 9.5 39Z" fill={colors.opstap300} />
    <Path d="M20 21.5V35.5L32 28.5Z" fill={colors.white} />
  </Svg>
);
