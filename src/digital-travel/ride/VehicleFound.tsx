import { StyleSheet, View } from 'react-native';
import type { BeaconInfo } from '@/backend/graphqlOperations';
import type { Beacon } from '@/beacons/parseBeacon';
import { VehicleBeaconCard } from '@/beacons/VehicleBeaconCard';
import { Button } from '@/shared/Button';
import { t } from '@/utils/translate';

interface Props {
  beacon: Beacon;
  /** Undefined while it loads. */
  beaconInfo?: BeaconInfo;
  isSending: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

const styles = StyleSheet.create({ room: { padding: 16, gap: 8 }, card: { marginBottom: 8 } });

/** Asks the traveller to confirm the vehicle. */
export const VehicleFound = ({ beacon, beaconInfo, isSending, onConfirm, onCancel }: Props) => (
  <View style={styles.room}>
    <View style={styles.card}>
      <VehicleBeaconCard
        selected
        withoutMargin
        mode="digital_travel"
        beacon={beacon}
        beaconInfo={beaconInfo}
      />
    </View>
    <Button
      text={t('digital_travel_ride_boarding_modal_confirm_button')}
      loading={isSending}
      disabled={!beaconInfo}
      onPress={onConfirm}
    />
    <Button type="secondary" text={t('cancel')} onPress={onCancel} />
  </View>
);
