import { View } from 'react-native';
import { PlainCard } from '@/shared/Card';
import { Text } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import type { JourneyStep } from './journeyAnalyser';
import { Rows } from './Rows';

export const JourneyStepCard = ({ step: { type, timestamp, beacon } }: { step: JourneyStep }) => (
  <View style={{ marginBottom: 12 }}>
    <PlainCard>
      <Text bold>{type}</Text>
      <Rows
        rows={[
          ['Timestamp', format(timestamp, 'HH:mm:ss')],
          ...(beacon
            ? ([
                ['Vehicle', beacon.vehicleNumber],
                ['Stop', beacon.visibleStop],
              ] as const)
            : []),
        ]}
      />
    </PlainCard>
  </View>
);
