import { useTheme } from 'styled-components/native';
import { Path, Rect, Svg } from '@/shared/vector';

export const EmptyCardPicture = () => {
  const isDark = useTheme().name === 'dark';
  const ink = isDark ? '#14171a' : '#1e2123';
  return (
    <Svg width="100%" height="100%" viewBox="0 0 80 60" aria-hidden>
      <Rect x={2} y={6} width={76} height={48} rx={7} fill={isDark ? '#e9bf00' : '#ffd800'} />
      <Rect x={2} y={14} width={76} height={8} fill={ink} />
      <Rect
        x={12}
        y={29}
        width={56}
        height={17}
        rx={4}
        fill="none"
        stroke={ink}
        strokeWidth={2}
        strokeDasharray="5 4"
      />
      <Path d="M36 33.5L44 41.5M44 33.5L36 41.5" stroke={ink} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
};
