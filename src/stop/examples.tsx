import { View } from 'react-native';
import type { Example } from '@/shared/Gallery';
import { FavoriteStop } from '@/shared/icons';
import { departureExamples } from './gallery/departures';
import { stopPartExamples } from './gallery/stops';
import { SAMPLE_STOP } from '@/signs/sampleStop';
import { StopIcon } from '@/signs/StopIcon';

export const stopExamples: Example[] = [
  {
    name: 'StopIcon',
    states: {
      'usual, favorite, not served, new, gone, changed': (
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <StopIcon large stop={SAMPLE_STOP} />
          <FavoriteStop large />
          <StopIcon large stop={{ ...SAMPLE_STOP, isServed: false }} />
          <StopIcon large stop={{ ...SAMPLE_STOP, isNew: true }} />
          <StopIcon large stop={{ ...SAMPLE_STOP, isRemoved: true }} />
          <StopIcon large stop={{ ...SAMPLE_STOP, isChanged: true }} />
        </View>
      ),
    },
  },
  ...departureExamples,
  ...stopPartExamples,
];
