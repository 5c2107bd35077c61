import { Platform } from 'react-native';
import styled from 'styled-components/native';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { shadow } from '@/shared/shadow';

const Circle = styled(SafeTouchable)`
  width: 44px;
  height: 44px;
  border-radius: 22px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.searchScreen.locationHoverButton.background};
`;

/** Android's screen reader would focus any view with a label. */
const unspoken: SafeTouchableProps = { accessible: false, accessibilityLabel: undefined };

/**
 * A round button over a map. Screen readers on phones skip it, like the map itself; in a browser it must be reachable
 * by keyboard.
 */
export const MapButton = ({ style, ...props }: SafeTouchableProps) => (
  <Circle
    {...props}
    style={[shadow, style]}
    {...(Platform.OS === 'web' ? { accessibilityRole: 'button' } : unspoken)}
  />
);
