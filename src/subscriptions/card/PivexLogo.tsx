import { View } from 'react-native';
import { Path, Rect, Svg } from '@/shared/vector';

/** The logo as printed on the cards. */
export const PivexLogo = () => (
  <View style={{ width: 65, height: 26 }}>
    <Svg width="100%" height="100%" viewBox="0 0 65 26" aria-hidden>
      <Rect width={65} height={26} rx={6} fill="#1e2123" />
      <Path
        d="M8 19V7H12A3.5 3.5 0 0 1 12 14H8M20 7V19M25 7L29.5 18.5L34 7M45.5 7H39V19H45.5M39 13H44.5M50 7L58 19M58 7L50 19"
        stroke="#ffd800"
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Svg>
  </View>
);
