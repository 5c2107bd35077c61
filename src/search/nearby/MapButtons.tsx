import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LocationButton } from '@/map/LocationButton';
import { DistanceCirclesButton } from '../map/DistanceCirclesButton';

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

const styles = StyleSheet.create({ buttons: { position: 'absolute', right: 16, gap: 16 } });

/** The buttons that float over the map of stops. */
export const MapButtons = ({
  onMyLocationPressed,
  isUserLocationCentered,
  onDistanceCirclesPressed,
  areDistanceCirclesEnabled,
  disabled,
  style,
}: Props) => (
  <View pointerEvents="box-none" style={[styles.buttons, style]}>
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
);
