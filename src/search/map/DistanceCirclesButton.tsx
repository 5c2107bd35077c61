import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Walk } from '@/shared/icons';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { shadow } from '@/shared/styleUtil';
import { t } from '@/utils/translate';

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
  areDistanceCirclesEnabled: boolean;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** As with every button on the map: a phone's screen reader passes it by, a browser's keyboard must reach it. */
const spoken = (selected: boolean): SafeTouchableProps =>
  Platform.OS === 'web'
    ? {
        accessibilityRole: 'button',
        accessibilityLabel: t('acc_distance_circles'),
        accessibilityState: { selected },
      }
    : { accessible: false };

/** Shows on the map how far the traveller gets on foot. */
export const DistanceCirclesButton = ({ areDistanceCirclesEnabled, ...props }: Props) => {
  const { colorUserPosition, color } = useTheme().searchScreen.locationHoverButton;
  return (
    <Circle {...spoken(areDistanceCirclesEnabled)} {...props}>
      <Walk
        tintColor={areDistanceCirclesEnabled ? colorUserPosition : color}
        style={{ width: 24, height: 24 }}
      />
    </Circle>
  );
};
