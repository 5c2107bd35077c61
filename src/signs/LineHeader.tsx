import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Line } from '@/backend/graphqlOperations';
import { asOneElement } from '@/shared/accessibilityProps';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Switch } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { CrowdednessIcon } from './CrowdednessIcon';
import type { Visualisation } from './dateTimeStrings';
import { LineBox } from './LineBox';
import { logDateChoice } from './logDateChoice';
import { TimeHeader } from './TimeHeader';
import { translateVehicleType } from './vehicleTypeTranslation';

interface Props {
  /** Undefined while it loads. */
  line?: Line | null;
  showTransportType?: boolean;
  /** Adds a button for the other direction. */
  onLineDirectionSwitch?: () => void;
  /** Adds the date bar, together with `setDate`. */
  date?: Date;
  setDate?: (date: Date, visualisation: Visualisation) => void;
  initialVisualisation?: Visualisation;
  loading?: boolean;
  onRefresh?: () => void;
}

const useStyles = createStyleSheetHook('lineheader', ({ lineScreen: { header } }) => ({
  all: { width: '100%' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: header.background,
    borderBottomWidth: 1,
    borderBottomColor: header.seperator,
  },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  description: { flex: 1, marginLeft: 8 },
}));

const LineName = ({ line, showTransportType }: { line: Line; showTransportType: boolean }) => {
  const styles = useStyles();
  const label = t('acc_line_header_label', {
    vehicleType: translateVehicleType(line.travelType),
    lineNumber: line.numberPublic ?? '',
    description: line.description ?? '',
  });
  return (
    <View {...asOneElement(label)} style={styles.line}>
      {showTransportType && <CrowdednessIcon line={line} />}
      <LineBox line={line} />
      <Text bold style={styles.description}>
        {line.description}
      </Text>
    </View>
  );
};

/** The line's name and, on its own screen, buttons for the other direction and for other days. */
export const LineHeader = ({
  line,
  showTransportType = true,
  onLineDirectionSwitch,
  date,
  setDate,
  initialVisualisation,
  loading,
  onRefresh,
}: Props) => {
  const styles = useStyles();
  const { header } = useTheme();
  return (
    <View style={styles.all}>
      <View style={styles.bar}>
        {line ? (
          <LineName line={line} showTransportType={showTransportType} />
        ) : (
          <Text bold style={styles.line}>
            {t('loading_line')}
          </Text>
        )}
        {onLineDirectionSwitch && (
          <Switch
            large
            tintColor={header.icon}
            accessibilityRole="button"
            accessibilityLabel={t('acc_line_change_direction_label')}
            accessibilityHint={t('acc_line_change_direction_hint')}
            onPress={onLineDirectionSwitch}
          />
        )}
      </View>
      {date && setDate && (
        <TimeHeader
          date={date}
          visualisation={initialVisualisation}
          isRefreshing={loading}
          onRefresh={onRefresh}
          setDate={(chosen, visualisation) => {
            logDateChoice('LINE', chosen, visualisation);
            setDate(chosen, visualisation);
          }}
        />
      )}
    </View>
  );
};
