import { Pressable, type SwitchProps } from 'react-native';
import styled from 'styled-components/native';
import { colors } from './theme';

const Track = styled(Pressable)<{ $isOn: boolean }>`
  width: 46px;
  height: 28px;
  padding: 3px;
  border-radius: 14px;
  background-color: ${({ theme, $isOn }) => ($isOn ? theme.switch.true : colors.neutral500)};
  transition-property: background-color;
  transition-duration: 150ms;
`;

// Dark on yellow and light on grey, so that both positions are seen without the colours.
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
 * The browser has no switch of its own. With a label it is a control for itself; without one it belongs to a row that
 * is a switch already, and only the pointer finds it.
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
