import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import type { StopPassage } from '@/backend/graphqlOperations';
import { CrowdednessIcon } from './CrowdednessIcon';
import { LineBox } from './LineBox';
import { asOneElement } from '@/shared/accessibilityProps';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { fillsRow, isMagnified } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { getStopAccessibilityLabel } from './departureAccessibilityLabels';
import { isCancelled, isDeparted, isSkipped } from './departures';
import { dimmed } from './departure/dimmed';
import { PassageInformation } from './departure/PassageInformation';
import { decorative } from './decorative';

export interface DepartureProps {
  departure: StopPassage;
  /** Without it the row can't be pressed. */
  onPress?: (departure: StopPassage) => void;
  /** Opens alternatives when the stop isn't served. */
  onSolutionsPress?: (departure: StopPassage) => void;
  hideDebug?: boolean;
  accessible?: boolean;
  importantForAccessibility?: ViewProps['importantForAccessibility'];
  /** Makes the crowdedness icon pulsate, until it was pressed once. */
  pulsate?: boolean;
}

interface Props extends DepartureProps {
  isCrowdSilent?: boolean;
  chips: ReactNode;
  time: ReactNode;
  besideDestination?: ReactNode;
  besideDescription?: ReactNode;
}

/** Dims departures that can no longer be taken. */
export const rowOpacity = (departure: StopPassage) =>
  isSkipped(departure) || isDeparted(departure) ? 0.5 : 1;
export const timeOpacity = (departure: StopPassage) => (isDeparted(departure) ? 0.5 : 1);

const useStyles = createStyleSheetHook('departurerow', ({ card, separator }) => ({
  card: { width: '100%', borderRadius: 8, backgroundColor: card.background },
  // Visible through the pressed row.
  shade: { position: 'absolute', inset: 1, borderRadius: 8, backgroundColor: separator },
  touchable: {
    position: 'absolute',
    inset: 0,
    borderRadius: 8,
    backgroundColor: card.background,
    // Inside the row, since a list can clip what is outside.
    outlineOffset: -3,
  },
  content: { gap: 4, paddingTop: 12, paddingHorizontal: 12, paddingBottom: 4 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    alignContent: 'center',
    minHeight: 28,
    flexWrap: 'wrap',
  },
  destination: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  // The height of a row with a planned time, so that all rows are equally high.
  description: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 8,
    minHeight: 21,
  },
  chips: {
    ...fillsRow,
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 4,
    marginRight: 8,
    ...(isMagnified && { flexBasis: 'auto' }),
  },
  time: { marginLeft: 'auto' },
  text: { flex: 1 },
}));

/**
 * The common layout of both kinds of rows. The touchable is below the texts, since the row contains other buttons.
 */
export const DepartureRow = ({
  departure,
  onPress,
  onSolutionsPress,
  hideDebug = false,
  accessible = true,
  importantForAccessibility = 'auto',
  pulsate = false,
  isCrowdSilent = false,
  chips,
  time,
  besideDestination,
  besideDescription,
}: Props) => {
  const styles = useStyles();
  const showsRecord = useAppSelector(isFeatureEnabledLegacy('show_departure_debug_view')) && !hideDebug;
  const { line, occupancy } = departure;
  const opacity = rowOpacity(departure);
  const label = getStopAccessibilityLabel(departure);

  return (
    <View style={styles.card}>
      <View>
        {onPress ? (
          <>
            <View style={styles.shade} />
            <SafeTouchable
              accessible={accessible}
              importantForAccessibility={importantForAccessibility}
              accessibilityRole="button"
              accessibilityLabel={label}
              accessibilityHint={t(
                isCancelled(departure)
                  ? 'acc_formatted_stop_departure_cancelled_hint'
                  : 'acc_formatted_stop_departure_click_hint',
              )}
              activeOpacity={0.7}
              delayPressIn={100}
              disableTimeInMs={1000}
              onPress={() => onPress(departure)}
              style={styles.touchable}
            />
          </>
        ) : (
          <View {...(accessible && asOneElement(label))} style={styles.touchable} />
        )}
        <View pointerEvents="box-none" style={styles.content}>
          <View pointerEvents="box-none" style={styles.line}>
            <View {...(isCrowdSilent && decorative)}>
              <CrowdednessIcon
                line={line}
                occupancy={occupancy}
                opacity={opacity}
                cancelled={isSkipped(departure)}
                pulsate={pulsate}
                enableTooltipOnPress={!!onPress}
              />
            </View>
            {line && (
              // The badge passes its style to two nested views, which would dim it twice.
              <View {...decorative} style={dimmed(opacity)}>
                <LineBox
                  line={line}
                  cancelled={isSkipped(departure)}
                  showFavorite={false}
                  showState={false}
                />
              </View>
            )}
            <View pointerEvents="box-none" style={styles.chips}>
              {chips}
            </View>
            <View {...decorative} style={styles.time}>
              {time}
            </View>
          </View>
          <View {...decorative} style={styles.destination}>
            <Text bold numberOfLines={2} style={[styles.text, dimmed(opacity)]}>
              {line?.destination}
            </Text>
            {besideDestination}
          </View>
          <View {...decorative} style={styles.description}>
            <Text small light numberOfLines={1} style={[styles.text, dimmed(opacity)]}>
              {line?.description}
            </Text>
            {besideDescription}
          </View>
        </View>
      </View>
      <PassageInformation
        departure={departure}
        opacity={opacity}
        onSolutionsPress={onSolutionsPress && (() => onSolutionsPress(departure))}
      />
      {showsRecord && <Text mini>{JSON.stringify(departure, null, 2)}</Text>}
    </View>
  );
};
