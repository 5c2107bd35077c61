import { useWindowDimensions } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Circle, Path, Svg } from './vector';

/** In a wider window the picture is enlarged so much that the header would cut its stops. */
const WIDEST_WITH_STOPS = 600;

/** A faint pattern of lines and stops. */
export const HeaderPicture = () => {
  const { lightBackground } = useTheme().coloredHeader;
  const hasStops = useWindowDimensions().width <= WIDEST_WITH_STOPS;
  return (
    <Svg width="100%" height="100%" viewBox="0 0 375 108" preserveAspectRatio="xMaxYMin slice" aria-hidden>
      <Path
        d="M150 -10C170 40 240 20 268 52S330 96 400 74M236 -10C246 24 300 16 322 40S360 60 400 30"
        stroke={lightBackground}
        strokeWidth={9}
        strokeLinecap="round"
        opacity={0.5}
        fill="none"
      />
      {hasStops && <Circle cx={268} cy={52} r={9} fill={lightBackground} />}
      {hasStops && <Circle cx={322} cy={40} r={9} fill={lightBackground} />}
    </Svg>
  );
};
