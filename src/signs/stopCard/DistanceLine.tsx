import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Stop } from '@/backend/graphqlOperations';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { Pulse } from '@/shared/Pulse';
import { t } from '@/utils/translate';

interface Props {
  /** In metres. */
  distance: number;
  /** By default the distance is from the traveller. */
  from?: Stop | null;
}

const distanceText = (distance: number, from?: Stop | null) => {
  if (from) {
    const stopName = from.name ?? '';
    return distance === 0
      ? t('nearby_stop_same_location_as_stop_label', { stopName })
      : t('nearby_stop_distance_from_stop_label', { distance, stopName });
  }
  return distance === 0
    ? t('nearby_stop_same_location_label')
    : t('nearby_stop_distance_from_location_label', { distance });
};

export const DistanceLine = ({ distance, from }: Props) => {
  const { blueDot } = useTheme();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, marginLeft: from ? 0 : 4 }}>
      {!from && <Pulse size={12} color={blueDot.backgroundColor} duration={2000} />}
      <PartialBoldText small content={distanceText(distance, from)} />
    </View>
  );
};
