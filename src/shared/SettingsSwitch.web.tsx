import type { SwitchProps } from 'react-native';
import styled from 'styled-components/native';
import { colors } from './theme';
import { PressArea } from './Touchable';

const Track = styled(PressArea)<{ $isOn: boolean }>`
  width: 46px;
  height: 28px;
  padding: 3px;
  border-radius: 14px;
  background-color: ${({ theme, $isOn }) => ($isOn ? theme.switch.true : colors.neutral500)};
  transition-property: background-color;
  transition-duration: 150ms;
`;

// Dark on yellow, light on grey: the position is visible without seeing the colours.
const Thumb = styled.View<{ $isOn: boolean }>`
  width: 22px;
  height: 22px;
  border-radius: 11px;
  background-color: ${({ $isOn }) => ($isOn ? colors.darkBlue : colors.white)};
  transform: translateX(${({ $isOn }) => ($isOn ? 18 : 0)}px);
  transition-property: transform, background-color;
  transition-duration: 150ms;
`;

/**
 * With a label it is a separate control. Without one it belongs to a row that is a switch itself, so only the mouse
 * can reach it.
 */
export const SettingsSwitch = ({
  value = false,
  onValueChange,
  disabled,
  accessibilityLabel,
}: SwitchProps) => (
  <Track
    {...(accessibilityLabel
      ? { role: 'switch', 'aria-label': accessibilityLabel, 'aria-checked': value }
      : { 'aria-hidden': true, tabIndex: -1 as const })}
    disabled={disabled}
    onPress={() => void onValueChange?.(!value)}
    $isOn={value}
  >
    <Thumb $isOn={value} />
  </Track>
);
