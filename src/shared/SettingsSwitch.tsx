// oxlint-disable-next-line no-restricted-imports -- it gets the guard against double taps here
import { Platform, Switch, type SwitchProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { usePress } from './usePress';

export const SettingsSwitch = ({ onValueChange, ...props }: SwitchProps) => {
  const theme = useTheme();
  const look: SwitchProps = Platform.OS === 'ios' ? { trackColor: { true: theme.switch.true } } : {};
  return <Switch {...look} {...props} onValueChange={usePress(onValueChange ?? undefined)} />;
};
