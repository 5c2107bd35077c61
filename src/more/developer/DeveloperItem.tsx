import type { ReactNode } from 'react';
import { SettingsSwitch } from '@/shared/SettingsSwitch';
import { ListItem } from '../settings/ListItem';
import { Value } from '../settings/SettingsTexts';

export interface DeveloperRow {
  id: string;
  text: string;
  /** Shows an arrow, for rows that open a screen. */
  leadsOn?: boolean;
  onPress?: () => void;
  /** The current value. */
  value?: string;
  /** Adds a switch; then only the switch can be pressed. */
  toggle?: { value: boolean; onChange: (value: boolean) => void };
  end?: ReactNode;
}

export const DeveloperItem = ({ row, isLast }: { row: DeveloperRow; isLast: boolean }) => {
  const { id, text, leadsOn, onPress, value, toggle, end } = row;
  return (
    <ListItem
      id={id}
      text={text}
      showChevron={leadsOn}
      onPress={onPress}
      renderCustom={() => {
        if (toggle) return <SettingsSwitch value={toggle.value} onValueChange={toggle.onChange} />;
        return value ? <Value>{value}</Value> : end;
      }}
      showBottomSeparator={!isLast}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    />
  );
};
