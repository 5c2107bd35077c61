import type { ImageStyle, StyleProp } from 'react-native';
import type { Transport } from '@/backend/graphqlOperations';
import {
  Bicycle,
  Bus,
  BusCrowdedness,
  Subway,
  Train,
  Tram,
  TramCrowdedness,
  type Icon,
} from '@/shared/icons';

interface Props {
  travelType?: Transport;
  /** A side view, which leaves room for the crowd in front of it. */
  forCrowdedness?: boolean;
  style?: StyleProp<ImageStyle>;
}

const icons: Partial<Record<string, Icon>> = {
  TRAIN: Train,
  TRAM: Tram,
  METRO: Subway,
  BIKE: Bicycle,
  SHARED_BIKE_SCOOTER: Bicycle,
};

const runsOnRails = (travelType: string) => ['TRAIN', 'TRAM', 'METRO'].includes(travelType);

export const TravelTypeIcon = ({ travelType = 'BUS', forCrowdedness = false, style }: Props) => {
  const SideView = runsOnRails(travelType) ? TramCrowdedness : BusCrowdedness;
  const Vehicle = forCrowdedness ? SideView : (icons[travelType] ?? Bus);
  return <Vehicle style={[{ width: 24, height: 24 }, style]} />;
};
