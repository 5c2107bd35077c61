import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/shared/Picture';
import { Text } from '@/shared/Text';

interface Props {
  bus: 'sleepingBus' | 'puzzledBus';
  title: string;
  lines: (string | false | undefined)[];
  children?: ReactNode;
}

const styles = StyleSheet.create({
  notice: { width: '100%', alignItems: 'center', gap: 12, paddingVertical: 16, paddingHorizontal: 24 },
  bus: { width: 128, height: 128 },
  line: { textAlign: 'center' },
});

/** Why there is nothing to list, with a bus that feels the same. */
export const BusNotice = ({ bus, title, lines, children }: Props) => (
  <View style={styles.notice}>
    <Picture name={bus} style={styles.bus} />
    <Text bold large style={styles.line}>
      {title}
    </Text>
    {lines.map(
      line =>
        line && (
          <Text key={line} light style={styles.line}>
            {line}
          </Text>
        ),
    )}
    {children}
  </View>
);
