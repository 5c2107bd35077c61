import { StyleSheet, View } from 'react-native';
import type { Transport } from '@/backend/graphqlOperations';
import { TravelTypeIcon } from '@/signs/TravelTypeIcon';
import { Bicycle, Scooter, useTravelTint } from './travelIcons';

interface Props {
  travelType?: Transport;
}

const styles = StyleSheet.create({
  pair: { width: 24, height: 24 },
  left: { position: 'absolute', left: -1, top: 0, width: 15, height: 15 },
  right: { position: 'absolute', right: -1, bottom: 0, width: 15, height: 15 },
});

/** The icon of a means of transport in the options. */
export const TransportsIcon = ({ travelType }: Props) => {
  const tintColor = useTravelTint();
  if (travelType !== 'SHARED_BIKE_SCOOTER') {
    return <TravelTypeIcon travelType={travelType} style={{ tintColor }} />;
  }
  return (
    <View style={styles.pair}>
      <Bicycle tintColor={tintColor} style={styles.left} />
      <Scooter tintColor={tintColor} style={styles.right} />
    </View>
  );
};
