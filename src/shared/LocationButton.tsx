import { Platform, type AccessibilityProps, type StyleProp, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { t } from '@/utils/translate';
import { LocationArrow, LocationTarget } from './icons';
import { SafeTouchable } from './SafeTouchable';
import { shadow } from './styleUtil';

const Circle = styled(SafeTouchable)`
  width: 44px;
  height: 44px;
  border-radius: 22px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.searchScreen.locationHoverButton.background};
  ${shadow}
`;

interface Props {
  isUserLocationCentered?: boolean;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

// A phone's screen reader passes the map and its buttons by; in the browser everything can be reached with the keyboard.
const spoken = (): AccessibilityProps =>
  Platform.OS === 'web'
    ? { accessibilityRole: 'button', accessibilityLabel: t('current_location') }
    : { accessible: false };

/** Centres a map on the traveller. */
export const LocationButton = ({ isUserLocationCentered, onPress, disabled, style }: Props) => {
  const { colorUserPosition, color } = useTheme().searchScreen.locationHoverButton;
  const Arrow = Platform.OS === 'ios' ? LocationArrow : LocationTarget;
  return (
    <Circle {...spoken()} testID="location-button" disabled={disabled} onPress={onPress} style={style}>
      <Arrow
        tintColor={isUserLocationCentered ? colorUserPosition : color}
        style={{ width: 24, height: 24 }}
      />
    </Circle>
  );
};
