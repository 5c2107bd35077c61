import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { FollowActive, FollowInactive } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { t } from '@/utils/translate';
import type { Bell } from './alarmAt';

interface Props {
  bell: Bell;
  stopName: string;
  onPress: () => void;
}

const styles = StyleSheet.create({
  column: { width: 48, minHeight: 44, alignItems: 'center', paddingTop: 9 },
  icon: { width: 24, height: 24 },
});

/** Switches the stop alarm on or off. */
export const AlarmBell = ({ bell, stopName, onPress }: Props) => {
  const { iconOverride } = useTheme().followYourRide;
  if (bell === 'none') return <View style={styles.column} />;
  const isOn = bell === 'on';
  const Icon = isOn ? FollowActive : FollowInactive;
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t(isOn ? 'acc_follow_your_ride_tap_to_stop' : 'acc_follow_your_ride_tap_to_start', {
        stopName,
      })}
      accessibilityHint={t(
        isOn ? 'acc_follow_your_ride_tap_to_stop_hint' : 'acc_follow_your_ride_tap_to_start_hint',
      )}
      onPress={onPress}
      style={styles.column}
    >
      <Icon tintColor={iconOverride} style={styles.icon} />
    </SafeTouchable>
  );
};
