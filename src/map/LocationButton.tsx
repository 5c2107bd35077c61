import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { t } from '@/utils/translate';
import { LocationArrow, LocationTarget } from '@/shared/icons';
import { MapButton } from './MapButton';

interface Props {
  isUserLocationCentered?: boolean;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Centres the map on the traveller's position. */
export const LocationButton = ({ isUserLocationCentered, ...props }: Props) => {
  const { colorUserPosition, color } = useTheme().searchScreen.locationHoverButton;
  const Arrow = Platform.OS === 'ios' ? LocationArrow : LocationTarget;
  return (
    <MapButton accessibilityLabel={t('current_location')} testID="location-button" {...props}>
      <Arrow
        tintColor={isUserLocationCentered ? colorUserPosition : color}
        style={{ width: 24, height: 24 }}
      />
    </MapButton>
  );
};
