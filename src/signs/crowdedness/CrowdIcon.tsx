import type { ImageStyle, StyleProp } from 'react-native';
import { CrowdednessBusy, CrowdednessLow, CrowdednessMax, CrowdednessModerate } from '@/shared/icons';
import { getIconSizeRatios, getOccupancyFromScore } from '../crowdednessUtil';

const icons = {
  'many-available': CrowdednessLow,
  'some-available': CrowdednessModerate,
  'only-standing': CrowdednessBusy,
  full: CrowdednessMax,
};

/** The scale in a departure row. */
export const SMALL_CROWD = 0.65;

/** The size of the icon for a score. */
export const crowdSize = (score: number, scale = SMALL_CROWD) => {
  const { width, height } = getIconSizeRatios(score);
  return { width: width * scale, height: height * scale };
};

interface Props {
  score: number;
  scale?: number;
  style?: StyleProp<ImageStyle>;
}

export const CrowdIcon = ({ score, scale, style }: Props) => {
  const Icon = icons[getOccupancyFromScore(score)];
  return <Icon style={[crowdSize(score, scale), style]} />;
};
