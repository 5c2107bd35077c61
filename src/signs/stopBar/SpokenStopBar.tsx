import { View } from 'react-native';
import type { Badge as BadgeRecord, Line, Stop } from '@/backend/graphqlOperations';
import { asOneElement } from '@/shared/accessibilityProps';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { LineBoxRow } from '../LineBoxRow';
import { AccessibilityIcons } from '../AccessibilityIcons';
import { Badge } from '../Badge';
import { getBadgesAccessibilityLabel } from '../badges';
import { SAMPLE_STOP } from '../sampleStop';
import { StopIcon } from '../StopIcon';
import { getAccessibleOptionsLabel } from '../stopLabels';
import { barStyles as styles } from './barStyles';

interface Props {
  title?: string | null;
  stop?: Stop | null;
  description: string;
  badges: BadgeRecord[];
  onOpenAllLines: (lines: Line[]) => void;
}

/** The bar with a screen reader: nothing is truncated, so it can't be expanded. */
export const SpokenStopBar = ({ title, stop, description, badges, onOpenAllLines }: Props) => {
  const name = t('acc_stop_card_label_stop', { description: title ?? '' });
  return (
    <>
      <View
        accessible
        accessibilityRole="header"
        accessibilityLabel={`${name} ${getAccessibleOptionsLabel(stop?.accessibility)}`}
        style={styles.title}
      >
        <StopIcon large stop={stop ?? SAMPLE_STOP} />
        <Text large bold style={styles.name}>
          {title}
        </Text>
        <AccessibilityIcons showTooltipOnTap={false} accessibilityOptions={stop?.accessibility} />
      </View>
      <Text light>{description}</Text>
      {badges.length > 0 && (
        <View {...asOneElement(getBadgesAccessibilityLabel(badges))} style={styles.badges}>
          {badges.map(badge => (
            <Badge key={badge.label?.nl} accessible={false} badge={badge} />
          ))}
        </View>
      )}
      {stop && (
        <LineBoxRow
          accessible
          showAll
          pressToOpenAllLines
          onOpenAllLines={onOpenAllLines}
          lines={stop.lines}
          accessibilityMaxLines={5}
          accessibilityHint={t('acc_stop_header_open_all_lines')}
        />
      )}
    </>
  );
};
