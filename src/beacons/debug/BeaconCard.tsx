import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useStopQuery } from '@/backend/graphqlOperations';
import { PlainCard } from '@/shared/Card';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Bus } from '@/shared/icons';
import { Pin } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { useRerenderInterval } from '@/shared/sharedHooks';
import { Text } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import type { Beacon, BeaconUpdateState } from '../parseBeacon';
import { ageOf } from './ageOf';
import { Rows } from './Rows';

interface Props {
  beacon: Beacon;
  onPress: (vehicleNumber: string) => void;
  isPinned: boolean;
  isCurrentVehicle: boolean;
}

const useStyles = createStyleSheetHook('beaconcard', ({ beaconCard }) => ({
  card: { marginBottom: 12 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 6, borderRadius: 4, marginBottom: 12 },
  pinned: { backgroundColor: beaconCard.isPinned.background },
  current: { backgroundColor: beaconCard.currentVehicle.background },
  frame: { flexDirection: 'row', padding: 8, marginBottom: 8, borderWidth: 2, borderRadius: 8 },
  half: { flex: 1 },
}));

const stateNames: Record<BeaconUpdateState, 'unknown' | 'frozen' | 'updating'> = {
  UNKNOWN: 'unknown',
  FROZEN: 'frozen',
  UPDATING: 'updating',
};

/** For developers: all fields of a beacon. */
export const BeaconCard = ({ beacon, onPress, isPinned, isCurrentVehicle }: Props) => {
  const styles = useStyles();
  const { beaconCard } = useTheme();
  useRerenderInterval(500);
  const input = { stopId: String(beacon.visibleStop) };
  const { data, loading } = useStopQuery({ variables: { input } });
  const stopName = loading ? '…' : (data?.stop?.name ?? 'Stop not found');
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={`Vehicle ${beacon.vehicleNumber}`}
      accessibilityState={{ selected: isPinned }}
      onPress={() => onPress(beacon.vehicleNumber)}
      style={styles.card}
    >
      <PlainCard>
        <View style={styles.tags}>
          {isPinned && (
            <View style={[styles.tag, styles.pinned]}>
              <Pin small tintColor={beaconCard.isPinned.text} />
              <Text small style={{ color: beaconCard.isPinned.text }}>
                Pinned to top
              </Text>
            </View>
          )}
          {isCurrentVehicle && (
            <View style={[styles.tag, styles.current]}>
              <Bus small tintColor={beaconCard.currentVehicle.text} />
              <Text small style={{ color: beaconCard.currentVehicle.text }}>
                Current vehicle
              </Text>
            </View>
          )}
        </View>
        <View style={[styles.frame, { borderColor: beaconCard.state[stateNames[beacon.updateState]] }]}>
          <View style={styles.half}>
            <Rows
              labelWidth={64}
              rows={[
                ['Vehicle', beacon.vehicleNumber],
                ['Block', beacon.block],
                ['Journey', beacon.journey],
                ['Zone', beacon.zone],
              ]}
            />
          </View>
          <View style={styles.half}>
            <Rows
              labelWidth={84}
              rows={[
                ['Line', beacon.line],
                ['Beacon stop', beacon.beaconStop],
                ['Visible stop', beacon.visibleStop],
              ]}
            />
          </View>
        </View>
        <Rows
          rows={[
            ['Stop update', format(beacon.stopChangePerformed, 'dd/MM HH:mm:ss:SSS')],
            ['Stop', stopName],
            ['Last seen', ageOf(beacon.timestamp)],
            ['Strength', beacon.connectionStrength],
            ['Original hex', beacon.originalMessage],
            ['Decrytpted hex', beacon.decryptedMessage],
          ]}
        />
      </PlainCard>
    </SafeTouchable>
  );
};
