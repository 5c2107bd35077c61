import type { ReactNode } from 'react';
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
  /** At the opposite edge. */
  children?: ReactNode;
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 16,
  },
  column: { gap: 16, marginLeft: 'auto' },
});

/** The buttons above the map. */
export const MapButtons = ({
  onMyLocationPressed,
  isUserLocationCentered,
  onDistanceCirclesPressed,
  areDistanceCirclesEnabled,
  disabled,
  style,
  children,
}: Props) => (
  <View pointerEvents="box-none" style={[styles.row, style]}>
    {children}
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
