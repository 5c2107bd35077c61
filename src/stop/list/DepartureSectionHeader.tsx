import { View } from 'react-native';
import { asOneElement } from '@/shared/accessibilityProps';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import type { SectionHeaderItem } from './items';

const useStyles = createStyleSheetHook('departuresectionheader', ({ separator }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  line: { flex: 1, height: 1, backgroundColor: separator },
}));

export const DepartureSectionHeader = ({ header: { from } }: { header: SectionHeaderItem }) => {
  const styles = useStyles();
  const isNow = from === 'now';
  const timestamp = isNow ? t('now') : `${from}${t('hour')}`;
  return (
    <View {...asOneElement(t('acc_departures_from', { timestamp }))} style={styles.header}>
      <Text small color="font.subtileColor">
        {isNow ? t('now').toUpperCase() : `${from}:00`}
      </Text>
      <View style={styles.line} />
    </View>
  );
};
