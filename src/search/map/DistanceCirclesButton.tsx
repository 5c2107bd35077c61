import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { MapButton } from '@/map/MapButton';
import { Walk } from '@/shared/moreIcons';
import { t } from '@/utils/translate';

interface Props {
  areDistanceCirclesEnabled: boolean;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Switches the circles of walking distance on the map on and off. */
export const DistanceCirclesButton = ({ areDistanceCirclesEnabled, ...props }: Props) => {
  const { colorUserPosition, color } = useTheme().searchScreen.locationHoverButton;
  return (
    <MapButton
      accessibilityLabel={t('acc_distance_circles')}
      accessibilityState={{ selected: areDistanceCirclesEnabled }}
      {...props}
    >
      <Walk
        tintColor={areDistanceCirclesEnabled ? colorUserPosition : color}
        style={{ width: 24, height: 24 }}
      />
    </MapButton>
  );
};
