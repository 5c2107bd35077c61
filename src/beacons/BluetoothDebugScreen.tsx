import { useContext, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { allowSleep, keepAwake } from '@/device/keepAwake';
import type { ScreenProps } from '@/navigation/navigation';
import { Button } from '@/shared/Button';
import { ChevronDown, ChevronUp } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';
import { BluetoothContext } from './BluetoothContext';
import { BeaconCard } from './debug/BeaconCard';
import { journeyAnalyser, type JourneyStep } from './debug/journeyAnalyser';
import { JourneySection } from './debug/JourneySection';

const PERIOD = 500;

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
});

interface SectionProps {
  title: string;
  isFirstOpen: boolean;
  children: ReactNode;
}

const Section = ({ title, isFirstOpen, children }: SectionProps) => {
  const [isOpen, setIsOpen] = useState(isFirstOpen);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <View>
      <SafeTouchable
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <Text large bold>
          {title}
        </Text>
        <Chevron />
      </SafeTouchable>
      {isOpen && children}
    </View>
  );
};

/** For developers: everything that is received. A scan started here continues until it is stopped here. */
export const BluetoothDebugScreen = ({ navigation }: ScreenProps<'Bluetooth'>) => {
  const { beacons, isScanning, startScanning, stopScanning } = useContext(BluetoothContext);
  const [thresholds, setThresholds] = useState({
    maxTimeForSwitch: 60,
    minTimeSinceLastBeacon: 30,
    minConnectionStrength: -75,
  });
  const [steps, setSteps] = useState<JourneyStep[]>([]);
  const [pinned, setPinned] = useState<string[]>([]);

  useLayoutEffect(() => navigation.setOptions({ title: 'Bluetooth' }), [navigation]);
  useEffect(() => {
    keepAwake('bluetooth');
    journeyAnalyser.start();
    return () => {
      journeyAnalyser.stop();
      allowSleep('bluetooth');
    };
  }, []);
  useEffect(() => {
    const timer = setInterval(() => setSteps(journeyAnalyser.getJourney(thresholds)), PERIOD);
    return () => clearInterval(timer);
  }, [thresholds]);

  const last = steps.at(-1);
  const currentVehicle = last?.type === 'ON_BUS' ? last.beacon?.vehicleNumber : undefined;
  const isPinned = ({ vehicleNumber }: { vehicleNumber: string }) => pinned.includes(vehicleNumber);
  const ordered = [...beacons.filter(isPinned), ...beacons.filter(beacon => !isPinned(beacon))];
  const togglePin = (vehicleNumber: string) =>
    setPinned(numbers =>
      numbers.includes(vehicleNumber)
        ? numbers.filter(number => number !== vehicleNumber)
        : [...numbers, vehicleNumber],
    );
  const stop = () => {
    journeyAnalyser.clear();
    void stopScanning('BLE_DEBUG');
  };

  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={styles.content}>
        {isScanning ? (
          <Button text="Stop bluetooth" type="secondary" onPress={stop} />
        ) : (
          <Button text="Start bluetooth" onPress={() => void startScanning('BLE_DEBUG')} />
        )}
        {isScanning && !beacons.length && <Text>Scanning...</Text>}
        <Section title="My Journey" isFirstOpen={false}>
          <JourneySection steps={steps} thresholds={thresholds} onChange={setThresholds} />
        </Section>
        <Section title="Beacons" isFirstOpen>
          {!ordered.length && <Text>No beacons found.</Text>}
          {ordered.map(beacon => (
            <BeaconCard
              key={beacon.vehicleNumber}
              beacon={beacon}
              isPinned={isPinned(beacon)}
              isCurrentVehicle={beacon.vehicleNumber === currentVehicle}
              onPress={togglePin}
            />
          ))}
        </Section>
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
