import { StyleSheet, View } from 'react-native';
import { Card } from '@/shared/Card';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginHorizontal: '15%', marginVertical: 12 },
  icon: { width: 24, height: 24, borderRadius: 4 },
  words: { flex: 1, height: 24, borderRadius: 4 },
  line: { width: 36, height: 24, borderRadius: 4 },
  rule: { height: 1 },
  buttons: { flexDirection: 'row', gap: 8, padding: 12 },
  button: { flex: 1, height: 50, borderRadius: 8 },
});

/** Placeholder with the size of the card for a traveller on board. */
export const BoardingSkeleton = () => (
  <Card>
    <SkeletonPlaceholder>
      <View style={styles.row}>
        <View style={styles.icon} />
        <View style={styles.words} />
        <View style={styles.icon} />
        <View style={styles.line} />
      </View>
      <View style={styles.rule} />
      <View style={styles.buttons}>
        <View style={styles.button} />
        <View style={styles.button} />
      </View>
    </SkeletonPlaceholder>
  </Card>
);
