import { View } from 'react-native';
import type { Stop } from '@/backend/graphqlOperations';
import { LineBoxRow } from '@/signs/LineBoxRow';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Dialog } from '@/shared/Dialog';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';

interface Props {
  isVisible: boolean;
  stops?: Stop[];
  onStopPress: (stop: Stop) => void;
  cancel: () => void;
}

const useStyles = createStyleSheetHook('stoppicker', ({ separator }) => ({
  // Leaves space for the close button.
  list: { paddingHorizontal: 16, paddingTop: 40, paddingBottom: 8 },
  stop: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  divided: { borderBottomWidth: 1, borderBottomColor: separator },
  words: { flex: 1, gap: 8 },
  id: { letterSpacing: 1 },
}));

const eachNumberOnce = ({ lines }: Stop) => [
  ...new Map(lines?.map(line => [line.numberPublic, line])).values(),
];

/** Lets the traveller choose between the stops of a cluster. */
export const StopPickerModal = ({ isVisible, stops = [], onStopPress, cancel }: Props) => {
  const styles = useStyles();
  return (
    <Dialog visible={isVisible} onDialogClose={cancel}>
      <Dialog.Content>
        <View style={styles.list}>
          {stops.map((stop, index) => (
            <SafeTouchable
              key={stop.id}
              accessibilityRole="button"
              onPress={() => {
                onStopPress(stop);
                cancel();
              }}
              style={[styles.stop, index < stops.length - 1 && styles.divided]}
            >
              <View style={styles.words}>
                <Text bold>
                  {stop.name}{' '}
                  <Text small color="font.subtileColor" style={styles.id}>
                    ({stop.id})
                  </Text>
                </Text>
                <LineBoxRow lines={eachNumberOnce(stop)} />
              </View>
              <ArrowRight large />
            </SafeTouchable>
          ))}
        </View>
      </Dialog.Content>
    </Dialog>
  );
};
