import { StyleSheet, View } from 'react-native';
import { SignalLost } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  icon: { width: 20, height: 20 },
  words: { flex: 1 },
});

/** Explains that the vehicle isn't in range, so the next stop comes from the server and may be late. */
export const NotHeard = () => (
  <View style={styles.row}>
    <SignalLost style={styles.icon} />
    <Text small light style={styles.words}>
      {t('widget_follow_ride_not_heard')}
    </Text>
  </View>
);
