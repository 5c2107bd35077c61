import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { BeaconInfo } from '@/backend/graphqlOperations';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { PlainCard } from '@/shared/Card';
import { columnWith } from '@/shared/styleUtil';
import { t } from '@/utils/translate';
import { refreshFailedBeaconData } from '../beaconInfoCache';
import type { Beacon } from '../parseBeacon';
import type { ScanVehiclesParams } from '../scanParams';
import { VehicleBeaconCard } from '../VehicleBeaconCard';
import type { ListItem } from './items';

interface Props {
  items: ListItem[];
  hasError: boolean;
  selectedKey?: string;
  mode: ScanVehiclesParams['mode'];
  onPress: (beacon: Beacon | undefined, info: BeaconInfo) => void;
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  error: { margin: 24, marginBottom: 12 },
  gap: { height: 12 },
});

const Failure = () => (
  <View style={styles.error}>
    <PlainCard>
      <ErrorNotice
        error="follow-ride-vehicle-info"
        showIcon={false}
        showRetryIcon
        fullWidth
        retry={refreshFailedBeaconData}
        retryAccessibilityHint={t('acc_follow_ride_vehicle_info_try_again_button_hint')}
      />
    </PlainCard>
  </View>
);

export const VehicleList = ({ items, hasError, selectedKey, mode, onPress }: Props) => {
  const renderItem = useCallback(
    ({ item: { key, beacon, info }, index }: { item: ListItem; index: number }) => {
      const card = (
        <VehicleBeaconCard
          key="card"
          mode={mode}
          beacon={beacon}
          beaconInfo={info}
          selected={key === selectedKey}
          onPress={onPress}
        />
      );
      return beacon && index === 0 ? <AccessibilityFocuser>{card}</AccessibilityFocuser> : card;
    },
    [mode, selectedKey, onPress],
  );
  return (
    <FlatList
      data={items}
      renderItem={renderItem}
      ListHeaderComponent={hasError ? Failure : <View style={styles.gap} />}
      style={styles.list}
      contentContainerStyle={columnWith(24)}
    />
  );
};
