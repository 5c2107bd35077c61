import { StyleSheet, View } from 'react-native';
import { SignalLost } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  icon: { width: 20, height: 20 },
  words: { flex: 1 },
});

/** Explains why the next stop or its times may be old. */
export const Notice = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <SignalLost style={styles.icon} />
    <Text small light style={styles.words}>
      {text}
    </Text>
  </View>
);
