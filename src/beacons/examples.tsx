import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { BeaconInfo } from '@/backend/graphqlOperations';
import type { Example } from '@/shared/Gallery';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { BluetoothScanAnimation } from './BluetoothScanAnimation';
import type { Beacon } from './parseBeacon';
import { VehicleBeaconCard } from './VehicleBeaconCard';

const line = {
  ...UNKNOWN_LINE_OBJECT,
  numberPublic: '4',
  description: 'Station - Market - Harbour',
  destination: 'Harbour',
  colors: { backgroundColor: '#00857C', backgroundBorderColor: '#00857C', foregroundColor: '#ffffff' },
};
const info: BeaconInfo = { vehicleNumber: '2720', line, crowdedness: { id: 'some', score: 0.3 } };
const heard = (connectionStrength: number) => ({ vehicleNumber: '2720', connectionStrength }) as Beacon;

const card = (props: Partial<ComponentProps<typeof VehicleBeaconCard>>) => (
  <View style={{ width: 340 }}>
    <VehicleBeaconCard withoutMargin mode="follow_your_ride" beaconInfo={info} {...props} />
  </View>
);

export const beaconExamples: Example[] = [
  {
    name: 'VehicleBeaconCard',
    states: {
      best: card({ beacon: heard(-60) }),
      medium: card({ beacon: heard(-80) }),
      bad: card({ beacon: heard(-95) }),
      lost: card({}),
      selected: card({ beacon: heard(-60), selected: true }),
      loading: card({ beacon: heard(-60), beaconInfo: undefined }),
    },
  },
  {
    name: 'BluetoothScanAnimation',
    states: {
      'any vehicle': <BluetoothScanAnimation height={200} />,
      'of some lines': <BluetoothScanAnimation height={200} lines={[line, { ...line, numberPublic: '9' }]} />,
    },
  },
];
