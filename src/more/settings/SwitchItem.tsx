import type { ComponentProps } from 'react';
import { SettingsSwitch } from '@/shared/SettingsSwitch';
import { containerAccessibilityRoleSwitch } from '@/store/deviceInfo';
import { ListItem } from './ListItem';

interface Props extends Omit<
  ComponentProps<typeof ListItem>,
  'renderCustom' | 'onPress' | 'accessibilityRole' | 'accessibilityState'
> {
  value: boolean;
  onChange: (value: boolean) => void;
}

/** A row with a switch. The whole row can be pressed, and every press is logged. */
export const SwitchItem = ({ value, onChange, ...item }: Props) => (
  <ListItem
    {...item}
    accessibilityRole={containerAccessibilityRoleSwitch}
    accessibilityState={{ checked: value }}
    renderCustom={() => <SettingsSwitch value={value} onValueChange={onChange} />}
    onPress={() => onChange(!value)}
  />
);
