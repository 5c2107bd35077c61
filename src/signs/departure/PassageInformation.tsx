import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { StopPassage } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Glyph } from '@/shared/Glyph';
import { mdiFlagCheckered } from '@/shared/glyphs';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { isNotServed } from '../departures';
import { dimmed } from './dimmed';
import { decorative } from '../decorative';
import { memoised } from '@/shared/memoised';

interface Props {
  departure: StopPassage;
  opacity: number;
  onSolutionsPress?: () => void;
}

const useStyles = createStyleSheetHook('passageinformation', ({ departure }) => ({
  notes: {
    alignItems: 'flex-start',
    gap: 8,
    marginTop: 8,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: departure.lastStopLabel.seperator,
  },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 28,
    paddingHorizontal: 8,
    borderRadius: 5,
  },
  bottom: { height: 8 },
  lastStop: { backgroundColor: departure.lastStopLabel.badge.background },
  diversion: { backgroundColor: departure.realtimeStatus.cancelled.background },
}));

const FinalStop = memoised(({ isTram, opacity }: { isTram: boolean; opacity: number }) => {
  const styles = useStyles();
  const color = useTheme().departure.lastStopLabel.badge.text;
  return (
    <View style={[styles.note, styles.lastStop, dimmed(opacity)]}>
      <Glyph name={mdiFlagCheckered} size={14} color={color} />
      <Text small bold style={{ color }}>
        {t('passage_last_stop_label', { vehicleType: t(isTram ? 'tram' : 'bus') })}
      </Text>
    </View>
  );
});

/** A button that opens alternatives; without `onPress` only a text, which the row's label contains. */
const Diversion = ({ onPress }: { onPress?: () => void }) => {
  const styles = useStyles();
  const { text: color } = useTheme().departure.realtimeStatus.cancelled;
  if (!onPress) {
    return (
      <View {...decorative} style={[styles.note, styles.diversion]}>
        <Text small bold style={{ color }}>
          {t('acc_formatted_stop_departure_not_served')}
        </Text>
      </View>
    );
  }
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t('stop_trip_status_diversion')}
      accessibilityHint={t('acc_stop_trip_status_diversion_hint')}
      onPress={onPress}
      style={[styles.note, styles.diversion]}
    >
      <Text small bold style={{ color }}>
        {t('stop_trip_status_diversion')}
      </Text>
      <ArrowRight small tintColor={color} />
    </SafeTouchable>
  );
};

/** Notices about a departure, such as a diversion. */
export const PassageInformation = ({ departure, opacity, onSolutionsPress }: Props) => {
  const styles = useStyles();
  if (!departure.isLastStop && !isNotServed(departure)) return <View style={styles.bottom} />;
  return (
    <View style={styles.notes}>
      {departure.isLastStop && <FinalStop isTram={departure.line?.travelType === 'tram'} opacity={opacity} />}
      {isNotServed(departure) && <Diversion onPress={onSolutionsPress} />}
    </View>
  );
};
