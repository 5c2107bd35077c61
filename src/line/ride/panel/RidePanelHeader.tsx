import { isToday } from 'date-fns/isToday';
import { View, type ViewProps } from 'react-native';
import type { Line, RidesTimetable } from '@/backend/graphqlOperations';
import { AnimatedRefresh } from '@/shared/AnimatedRefresh';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { timeOf } from '@/signs/departures';
import { format } from '@/utils/dateUtils';
import { withColon } from '@/utils/grammar';
import { getLocaleForLanguage, t } from '@/utils/translate';
import { CrowdednessIcon } from '@/signs/CrowdednessIcon';
import { LineBox } from '@/signs/LineBox';
import { translateVehicleType } from '@/signs/vehicleTypeTranslation';
import type { RideContent } from '../useRideTimetable';
import { TrackingNotice } from './TrackingNotice';

interface Props {
  line?: Line | null;
  ride?: RidesTimetable | null;
  isLoading: boolean;
  content: RideContent;
  onPressLine: (line: Line, timestamp?: string) => void;
  onRefresh: () => void;
  onLayout: ViewProps['onLayout'];
}

const useStyles = createStyleSheetHook('ridepanelheader', ({ rideScreen, routeplanner, departure }) => ({
  header: {
    gap: 8,
    paddingTop: 4,
    paddingBottom: 16,
    paddingHorizontal: 16,
    backgroundColor: rideScreen.header.background,
    borderBottomWidth: 1,
    borderBottomColor: rideScreen.header.seperator,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  destination: { flex: 1, marginLeft: 8 },
  label: { borderRadius: 4, padding: 4 },
  day: {
    color: routeplanner.routeResult.day.text,
    backgroundColor: routeplanner.routeResult.day.background,
  },
  cancelled: {
    color: departure.realtimeStatus.cancelled.text,
    backgroundColor: departure.realtimeStatus.cancelled.background,
  },
}));

const labelOf = (line: Line, vehicleNumber?: string | null) => {
  const values = {
    vehicleType: translateVehicleType(line.travelType),
    lineNumber: line.numberPublic ?? '',
    description: line.description ?? '',
  };
  return vehicleNumber
    ? t('acc_line_header_label_with_vehicle_number', { ...values, vehicleNumber })
    : t('acc_line_header_label', values);
};

/** The date if it isn't today, the line, the destination and the vehicle. */
export const RidePanelHeader = ({
  line,
  ride,
  isLoading,
  content,
  onPressLine,
  onRefresh,
  onLayout,
}: Props) => {
  const styles = useStyles();
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const showsVehicleNumber = useAppSelector(preferencesSelectors.areVehicleNumbersVisible);
  const vehicleNumber = showsVehicleNumber && line && content !== 'failed' ? ride?.vehicleNumber : undefined;
  const firstTime = timeOf('departure', ride?.passages?.[0]?.planned);
  const day =
    firstTime &&
    !isToday(firstTime) &&
    format(firstTime, 'cccccc dd/MM/yyyy', { locale: getLocaleForLanguage(language) });

  // The error message below is enough.
  if (!line && !ride && content === 'failed') return null;
  const destination = (
    <Text bold style={styles.destination}>
      {ride?.destination ?? line?.destination}
    </Text>
  );
  return (
    <View onLayout={onLayout} style={styles.header}>
      {(day || ride?.isRideCancelled) && (
        <View style={styles.row}>
          {day && (
            <Text small medium maxFontSizeMultiplier={2} style={[styles.label, styles.day]}>
              {day}
            </Text>
          )}
          {ride?.isRideCancelled && (
            <Text small bold style={[styles.label, styles.cancelled]}>
              {t('departure_cancelled')}
            </Text>
          )}
        </View>
      )}
      {content === 'loading' ? (
        <Text bold>{t('loading_line')}</Text>
      ) : (
        <View style={styles.row}>
          {line ? (
            <SafeTouchable
              accessibilityRole="button"
              accessibilityLabel={labelOf(line, vehicleNumber)}
              accessibilityHint={t('acc_rit_dienstregeling_cta_hint')}
              onPress={() => onPressLine(line, firstTime)}
              style={styles.line}
            >
              <CrowdednessIcon line={line} occupancy={ride?.crowdedness} enableTooltipOnPress={false} />
              <LineBox accessible={false} line={line} />
              {destination}
            </SafeTouchable>
          ) : (
            destination
          )}
          <SafeTouchable
            accessibilityRole="button"
            accessibilityLabel={t('refresh')}
            hitSlop={12}
            onPress={onRefresh}
          >
            <AnimatedRefresh large loading={isLoading} />
          </SafeTouchable>
        </View>
      )}
      {ride?.hasNoLiveTracking && content !== 'failed' && <TrackingNotice type="no-tracking" line={line} />}
      {vehicleNumber && <Text small light>{`${withColon(t('vehicle_number'))} ${vehicleNumber}`}</Text>}
    </View>
  );
};
