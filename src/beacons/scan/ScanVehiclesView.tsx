import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Stop } from '@/backend/graphqlOperations';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { BluetoothScanAnimation } from '../BluetoothScanAnimation';
import { NotFoundButton } from './NotFoundButton';

interface Props {
  willShowNotFound: boolean;
  /** Undefined while the button is disabled. */
  onPressNotFound?: () => void;
  isDigitalTravel: boolean;
  stop?: Stop;
}

const styles = StyleSheet.create({
  room: { ...columnWith(24), flex: 1, alignItems: 'center', padding: 24, gap: 16 },
  words: { textAlign: 'center' },
  air: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  button: { alignSelf: 'stretch' },
});

/** Shown until a vehicle is found. */
export const ScanVehiclesView = ({ willShowNotFound, onPressNotFound, isDigitalTravel, stop }: Props) => {
  const [height, setHeight] = useState(0);
  const hint = isDigitalTravel
    ? 'digital_travel_scanning_for_vehicles_hint'
    : 'follow_your_ride_scanning_for_vehicles_hint';
  return (
    <View style={styles.room}>
      <View accessible accessibilityHint={t('acc_follow_your_ride_scanning_for_vehicles')}>
        <PartialBoldText large light style={styles.words} content={t(hint)} />
      </View>
      <View style={styles.air} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <BluetoothScanAnimation height={height} lines={stop?.lines} />
      </View>
      <Text accessibilityLabel={t('acc_follow_ride_scanning_for_vehicles')} style={styles.words}>
        {t('follow_ride_scanning_for_vehicles')}
      </Text>
      {(willShowNotFound || onPressNotFound) && (
        <View
          aria-hidden={!onPressNotFound}
          importantForAccessibility={onPressNotFound ? 'auto' : 'no-hide-descendants'}
          style={styles.button}
        >
          <NotFoundButton onPress={onPressNotFound} />
        </View>
      )}
    </View>
  );
};
