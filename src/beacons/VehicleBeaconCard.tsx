import { View } from 'react-native';
import type { BeaconInfo } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { fillsRow } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { CrowdednessIcon } from '@/signs/CrowdednessIcon';
import { getAccessibleCrowdedness } from '@/signs/crowdednessUtil';
import { LineBox } from '@/signs/LineBox';
import { useAppSelector } from '@/store/hooks';
import { withColon } from '@/utils/grammar';
import { t } from '@/utils/translate';
import { CardSkeleton } from './card/CardSkeleton';
import { RawBeacon } from './card/RawBeacon';
import { signalClassOf, signals } from './card/signal';
import type { Beacon } from './parseBeacon';
import { bluetoothSelectors } from './store';
import { memoised } from '@/shared/memoised';

interface Props {
  /** Undefined for a departure whose vehicle isn't in range. */
  beacon?: Beacon;
  /** Undefined while it loads. */
  beaconInfo?: BeaconInfo;
  selected?: boolean;
  onPress?: (beacon: Beacon | undefined, beaconInfo: BeaconInfo) => void;
  mode: 'follow_your_ride' | 'digital_travel';
  withoutMargin?: boolean;
}

const useStyles = createStyleSheetHook('vehiclebeaconcard', ({ card, font, vehicleBeaconCard }) => ({
  card: {
    padding: 14,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: card.background,
    backgroundColor: card.background,
  },
  margin: { marginHorizontal: 24, marginBottom: 12 },
  selected: { borderColor: vehicleBeaconCard.border },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 30 },
  signal: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto', alignSelf: 'flex-start' },
  description: { marginTop: 8 },
  bottom: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, marginTop: 2 },
  number: { color: font.subtileColor },
}));

const labelOf = ({ line, crowdedness }: BeaconInfo, signal: keyof typeof signals) =>
  [
    t(line?.travelType === 'bus' ? 'bus' : 'tram'),
    line?.numberPublic,
    line?.description,
    t('acc_to'),
    line?.destination,
    t('acc_follow_your_ride_scanning_was_found'),
    `${getAccessibleCrowdedness(crowdedness)}.`,
    withColon(t('acc_follow_your_ride_scanning_signal_strength')),
    t(signals[signal].spoken),
  ].join(' ');

/** A vehicle nearby: its destination, crowdedness and signal strength. */
export const VehicleBeaconCard = memoised(
  ({ beacon, beaconInfo, selected = false, onPress, mode, withoutMargin = false }: Props) => {
    const styles = useStyles();
    const isDebugging = useAppSelector(bluetoothSelectors.isDebugBluetoothEnabled);
    const frame = [styles.card, !withoutMargin && styles.margin, selected && styles.selected];
    if (!beaconInfo) {
      return (
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={frame}>
          <CardSkeleton />
        </View>
      );
    }
    const { line, crowdedness } = beaconInfo;
    const signal = signalClassOf(beacon);
    const { Icon } = signals[signal];
    const vehicleNumber = beacon?.vehicleNumber || beaconInfo.vehicleNumber;
    return (
      <SafeTouchable
        accessibilityRole="button"
        accessibilityLabel={labelOf(beaconInfo, signal)}
        accessibilityHint={t(
          mode === 'digital_travel'
            ? 'acc_digital_travel_tap_to_board'
            : 'acc_follow_your_ride_tap_to_follow',
        )}
        accessibilityState={{ selected }}
        onPress={() => onPress?.(beacon, beaconInfo)}
        style={frame}
      >
        <View style={styles.top}>
          <CrowdednessIcon line={line} occupancy={crowdedness} enableTooltipOnPress={false} />
          {line && <LineBox line={line} accessible={false} />}
          <View style={styles.signal}>
            {isDebugging && beacon && <Text small>{Math.round(beacon.connectionStrength)}</Text>}
            <Icon style={{ width: 24, height: 24 }} />
          </View>
        </View>
        <Text bold style={styles.description}>
          {line?.description}
        </Text>
        <View style={styles.bottom}>
          <Text small light style={fillsRow}>{`${t('direction')} ${line?.destination ?? ''}`}</Text>
          {vehicleNumber ? <Text small light style={styles.number}>{`#${vehicleNumber}`}</Text> : null}
        </View>
        {isDebugging && <RawBeacon beacon={beacon} />}
      </SafeTouchable>
    );
  },
);
