import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Text } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';
import type { JourneyStep, Thresholds } from './journeyAnalyser';
import { JourneyStepCard } from './JourneyStepCard';

const labels: [keyof Thresholds, string][] = [
  ['maxTimeForSwitch', 'Max time for a new bus to be considered a "switch" instead of a "new bus" (seconds)'],
  [
    'minTimeSinceLastBeacon',
    'Min time since last beacon before we consider the user as "no longer on this bus" (seconds)',
  ],
  ['minConnectionStrength', 'Minimal connection strength to use beacon'],
];

interface Props {
  steps: JourneyStep[];
  thresholds: Thresholds;
  onChange: (thresholds: Thresholds) => void;
}

/** A lone minus sign, while a number is being typed, counts as 0. */
const numberIn = (text: string) => Number(text) || 0;

/** The vehicles in which the traveller has probably been, and the thresholds for that guess. */
export const JourneySection = ({ steps, thresholds, onChange }: Props) => {
  const { input } = useTheme();
  return (
    <View style={{ gap: 12 }}>
      {labels.map(([name, label]) => (
        <View key={name} style={{ gap: 4 }}>
          <Text small light>
            {label}
          </Text>
          <TextInput
            accessibilityLabel={label}
            containerStyle={{ padding: 12, borderRadius: 8, backgroundColor: input.background }}
            keyboardType="number-pad"
            defaultValue={String(thresholds[name])}
            onChangeText={text => onChange({ ...thresholds, [name]: numberIn(text) })}
          />
        </View>
      ))}
      {steps.map((step, index) => (
        <JourneyStepCard key={index} step={step} />
      ))}
    </View>
  );
};
