import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BluetoothScanAnimation } from '@/beacons/BluetoothScanAnimation';
import { Button } from '@/shared/Button';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { plainText } from '@/shared/plainText';
import { t } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';
import type { BoardableTrip } from '../DigitalTravelContext';

interface Props {
  trips: BoardableTrip[];
  /** Undefined until the search has taken long enough. */
  onPressNotFound?: () => void;
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', padding: 16, gap: 16 },
  words: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});

/** Shown until the vehicle is found. */
export const VehicleSearch = ({ trips, onPressNotFound }: Props) => {
  // Reduces the animation on narrow phones.
  const room = useWindowDimensions().width - 80;
  return (
    <View style={styles.room}>
      <PartialBoldText
        light
        style={styles.words}
        content={t('digital_travel_ride_boarding_modal_description')}
      />
      <BluetoothScanAnimation
        height={Math.min(300, room)}
        lines={trips.map(({ line }) => line).filter(isPresent)}
      />
      <Button
        wide
        type="secondary"
        text={t('digital_travel_ride_boarding_modal_vehicle_not_found')}
        accessibilityLabel={t('scan_vehicles_vehicle_not_found_button')}
        accessibilityHint={plainText(t('digital_travel_vehicle_not_found_modal_description'))}
        disabled={!onPressNotFound}
        onPress={onPressNotFound}
        style={styles.button}
      />
    </View>
  );
};
