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

/** A setting that is on or off. A press on the row does the same as one on its switch, and is counted. */
export const SwitchItem = ({ value, onChange, ...item }: Props) => (
  <ListItem
    {...item}
    accessibilityRole={containerAccessibilityRoleSwitch}
    accessibilityState={{ checked: value }}
    renderCustom={() => <SettingsSwitch value={value} onValueChange={onChange} />}
    onPress={() => onChange(!value)}
  />
);
