import { View } from 'react-native';
import { ageOf } from '../debug/ageOf';
import { Rows } from '../debug/Rows';
import type { Beacon } from '../parseBeacon';

/** For developers: the raw frame. */
export const RawBeacon = ({ beacon }: { beacon?: Beacon }) => (
  <View style={{ marginTop: 12 }}>
    <Rows
      labelWidth={80}
      rows={[
        ['Line', beacon?.line],
        ['Stop', beacon?.visibleStop],
        ['Journey', beacon?.journey],
        ['Zone', beacon?.zone],
        ['Block', beacon?.block],
        ['Last seen', beacon && ageOf(beacon.timestamp)],
        ['Original hex', beacon?.originalMessage],
        ['Decrypted hex', beacon?.decryptedMessage],
      ]}
    />
  </View>
);
