import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/navigation/navigation';
import { Button } from '@/shared/Button';
import { PlainCard } from '@/shared/Card';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { format } from '@/utils/dateUtils';
import { Rows } from './debug/Rows';
import { bluetoothActions, bluetoothSelectors } from './store';
import { useTripContext } from './useTripContext';

const styles = StyleSheet.create({ content: { padding: 16, gap: 12 } });

/** For developers: the vehicles that were nearby at recorded moments. */
export const TripContextDebug = ({ navigation }: ScreenProps<'TripContextDebug'>) => {
  const dispatch = useAppDispatch();
  const scans = useAppSelector(bluetoothSelectors.getDebugTripContextScans);
  const { captureTripContext } = useTripContext();
  const [isCapturing, setIsCapturing] = useState(false);

  useLayoutEffect(() => navigation.setOptions({ title: 'Trip contexts' }), [navigation]);

  const capture = async () => {
    setIsCapturing(true);
    await captureTripContext({ fromDebugScreen: true }).catch(() => undefined);
    setIsCapturing(false);
  };

  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={styles.content}>
        <Button text="Capture context" loading={isCapturing} onPress={() => void capture()} />
        <Button
          text="Clear contexts"
          type="secondary"
          onPress={() => dispatch(bluetoothActions.resetDebugTripContext())}
        />
        {!scans.length && <Text>No trip contexts</Text>}
        {scans.map(({ vehicleNumbers, duration, timestamp }, index) => (
          // Newest first, but numbered from the oldest, so that the keys are stable.
          <PlainCard key={scans.length - index}>
            <Rows
              labelWidth={124}
              rows={[
                ['Vehicle numbers:', JSON.stringify(vehicleNumbers)],
                ['Duration:', `${duration}ms`],
                ['Date/time:', format(timestamp, 'dd/MM/yyyy HH:mm:ss')],
              ]}
            />
          </PlainCard>
        ))}
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
