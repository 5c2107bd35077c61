import { StyleSheet, View } from 'react-native';
import type { Line } from '@/backend/graphqlOperations';
import { Text } from '@/shared/Text';
import { LineBox } from '@/signs/LineBox';
import { translateVehicleType } from '@/signs/vehicleTypeTranslation';
import { t } from '@/utils/translate';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  destination: { flex: 1 },
});

export const lineLabel = ({ travelType, numberPublic, description }: Line) =>
  t('acc_line_header_label', {
    vehicleType: translateVehicleType(travelType),
    lineNumber: numberPublic ?? '',
    description: description ?? '',
  });

export const LineHeader = ({ line }: { line: Line }) => (
  <View
    accessible
    accessibilityRole="header"
    aria-level={3}
    accessibilityLabel={lineLabel(line)}
    style={styles.row}
  >
    <LineBox line={line} accessible={false} showState={false} showFavorite={false} />
    <Text bold numberOfLines={2} style={styles.destination}>
      {line.destination || line.description}
    </Text>
  </View>
);
