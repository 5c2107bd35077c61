import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from './Picture';
import { columnWith } from './styleUtil';
import { Text } from './Text';

export interface BusNoticeProps {
  bus: 'sleepingBus' | 'puzzledBus';
  title: string;
  /** Undefined lines are skipped. */
  lines: (string | undefined)[];
  /** For example a button. */
  children?: ReactNode;
}

const styles = StyleSheet.create({
  notice: { ...columnWith(24), alignItems: 'center', gap: 12, paddingVertical: 16, paddingHorizontal: 24 },
  bus: { width: 128, height: 128 },
  line: { textAlign: 'center' },
});

/** Explains why a list is empty, with a picture of a bus. */
export const BusNotice = ({ bus, title, lines, children }: BusNoticeProps) => (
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
