import { StyleSheet, View } from 'react-native';
import { Text } from '@/shared/Text';
import type { Beacon } from '../parseBeacon';

const styles = StyleSheet.create({
  rows: { marginTop: 12, gap: 2 },
  row: { flexDirection: 'row' },
  label: { width: 80 },
  value: { flex: 1 },
});

const ageOf = ({ timestamp }: Beacon) => {
  const seconds = Math.round((Date.now() - timestamp) / 1000);
  return `${seconds} ${seconds === 1 ? 'second' : 'seconds'} ago`;
};

/** What the beacon really sent, for developers. */
export const RawBeacon = ({ beacon }: { beacon?: Beacon }) => {
  const rows = [
    ['Line', beacon?.line],
    ['Stop', beacon?.visibleStop],
    ['Journey', beacon?.journey],
    ['Zone', beacon?.zone],
    ['Block', beacon?.block],
    ['Last seen', beacon && ageOf(beacon)],
    ['Original hex', beacon?.originalMessage],
    ['Decrypted hex', beacon?.decryptedMessage],
  ] as const;
  return (
    <View style={styles.rows}>
      {rows.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text small light style={styles.label}>
            {label}
          </Text>
          <Text small style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
};
