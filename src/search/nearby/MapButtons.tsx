import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LocationButton } from '@/map/LocationButton';
import { DistanceCirclesButton } from '../map/DistanceCirclesButton';
import { FollowRidePill } from './FollowRidePill';

export interface MapButtonsProps {
  onMyLocationPressed: () => void;
  isUserLocationCentered: boolean;
  onDistanceCirclesPressed: () => void;
  areDistanceCirclesEnabled: boolean;
}

interface Props extends MapButtonsProps {
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  column: { gap: 16 },
});

/** The buttons that float over the map of stops. */
export const MapButtons = ({
  onMyLocationPressed,
  isUserLocationCentered,
  onDistanceCirclesPressed,
  areDistanceCirclesEnabled,
  disabled,
  style,
}: Props) => (
  <View pointerEvents="box-none" style={[styles.row, style]}>
    <FollowRidePill disabled={disabled} />
    <View pointerEvents="box-none" style={styles.column}>
      <DistanceCirclesButton
        areDistanceCirclesEnabled={areDistanceCirclesEnabled}
        onPress={onDistanceCirclesPressed}
        disabled={disabled}
      />
      <LocationButton
        isUserLocationCentered={isUserLocationCentered}
        onPress={onMyLocationPressed}
        disabled={disabled}
      />
    </View>
  </View>
);
