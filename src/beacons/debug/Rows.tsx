import { StyleSheet, View } from 'react-native';
import { Text } from '@/shared/Text';

const styles = StyleSheet.create({
  rows: { gap: 2 },
  row: { flexDirection: 'row' },
  label: { flexShrink: 0 },
  // Long hexadecimal texts can't be wrapped otherwise.
  value: { flex: 1, minWidth: 0 },
});

interface Props {
  rows: readonly (readonly [label: string, value?: string | number])[];
  labelWidth?: number;
}

/** A table of labels and values. */
export const Rows = ({ rows, labelWidth = 108 }: Props) => (
  <View style={styles.rows}>
    {rows.map(([label, value]) => (
      <View key={label} style={styles.row}>
        <Text small light style={[styles.label, { width: labelWidth }]}>
          {label}
        </Text>
        <Text small style={styles.value}>
          {value}
        </Text>
      </View>
    ))}
  </View>
);
