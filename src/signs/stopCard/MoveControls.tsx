import { StyleSheet, View } from 'react-native';
import { Drag, DragDown, DragUp } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { t } from '@/utils/translate';

interface Props {
  name: string;
  onIncrement?: () => void;
  onDecrement?: () => void;
}

const styles = StyleSheet.create({
  column: { justifyContent: 'center' },
  control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

/** Move a stop up or down its list, for those who cannot drag it. */
export const MoveControls = ({ name: stop, onIncrement, onDecrement }: Props) => (
  <View style={styles.column}>
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t('acc_move_favorite_stop_up_label', { stop })}
      accessibilityHint={t('acc_move_favorite_stop_up_hint')}
      disableTimeInMs={0}
      onPress={onIncrement}
      style={styles.control}
    >
      <DragUp large />
    </SafeTouchable>
    <View style={styles.control}>
      <Drag large />
    </View>
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t('acc_move_favorite_stop_down_label', { stop })}
      accessibilityHint={t('acc_move_favorite_stop_down_hint')}
      disableTimeInMs={0}
      onPress={onDecrement}
      style={styles.control}
    >
      <DragDown large />
    </SafeTouchable>
  </View>
);
