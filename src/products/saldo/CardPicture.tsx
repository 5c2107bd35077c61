import { useTheme } from 'styled-components/native';
import { Circle, Path, Rect, Svg } from '@/shared/vector';

const ink = '#1e2123';

/** The back of a ticket card, with its number highlighted. */
export const CardPicture = () => {
  const isDark = useTheme().name === 'dark';
  return (
    <Svg width="100%" height="100%" viewBox="0 0 342 98" aria-hidden>
      <Rect x={87} y={2} width={168} height={94} rx={10} fill={isDark ? '#e9bf00' : '#ffd800'} />
      <Rect x={87} y={16} width={168} height={16} fill={ink} />
      <Rect x={99} y={44} width={144} height={24} rx={6} fill="#ffffff" />
      <Path
        d="M107 56H129M141 56H163M175 56H197M209 56H231"
        stroke={ink}
        strokeWidth={7}
        strokeDasharray="4 2"
      />
      <Path d="M101 82H153" stroke="#ffffff" strokeWidth={5} strokeLinecap="round" />
      <Circle cx={255} cy={66} r={20} fill="none" stroke={isDark ? '#ffffff' : ink} strokeWidth={6} />
      <Path d="M270 81L284 94" stroke={isDark ? '#ffffff' : ink} strokeWidth={8} strokeLinecap="round" />
    </Svg>
  );
};
