import { View } from 'react-native';
import styled from 'styled-components/native';
import { arrowKeys, tabStop } from '@/device/arrowKeys';
import { t } from '@/utils/translate';
import { accessibilityProps } from './accessibilityProps';
import { shadow } from './shadow';
import { getSwitchHeight } from './sizes';
import { columnWith, fixedLetters, isMagnified } from './styleUtil';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Tab<Id> {
  id: Id;
  title: string;
  /** By default screen readers read the title and the tab's number. */
  label?: string;
  hint?: string;
}

interface Props<Id> {
  tabs: readonly Tab<Id>[];
  selected: Id;
  onSelect: (id: Id) => void;
  /** The colour of the header above, which continues behind the upper half of the switch. */
  headerColor?: string;
  disabled?: boolean;
}

/** Height of the header behind the switch. */
export const BEHIND_SWITCH = 28;

const Strip = styled.View<{ $color: string }>`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  height: ${BEHIND_SWITCH}px;
  background-color: ${({ $color }) => $color};
`;

const Bar = styled.View`
  flex: 1;
  flex-direction: row;
  margin: 0 ${isMagnified ? 8 : 24}px;
  padding: 4px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.tabSwitch.background};
`;

const Segment = styled(Touchable)<{ $isSelected: boolean }>`
  flex: ${isMagnified ? '1 0 auto' : 1};
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme: { tabSwitch }, $isSelected }) =>
    tabSwitch.tab[$isSelected ? 'selected' : 'default'].background};
`;

/** Selects one of a few lists on a screen. */
export const TabSwitch = <Id extends string>({
  tabs,
  selected,
  onSelect,
  headerColor,
  disabled = false,
}: Props<Id>) => (
  <View>
    {headerColor && <Strip $color={headerColor} />}
    <View style={[columnWith(24), { height: getSwitchHeight() }]}>
      <Bar {...arrowKeys} role="toolbar" style={[shadow, fixedLetters]}>
        {tabs.map(({ id, title, label, hint }, index) => (
          <Segment
            key={id}
            {...tabStop(id === selected)}
            {...accessibilityProps({ accessibilityState: { selected: id === selected } })}
            accessibilityRole="button"
            accessibilityLabel={
              label ?? `${title} ${t('acc_tab', { currentTabNumber: index + 1, amountOfTabs: tabs.length })}`
            }
            accessibilityHint={hint}
            activeOpacity={0.8}
            disabled={disabled}
            style={disabled && { opacity: 0.5 }}
            onPress={() => onSelect(id)}
            $isSelected={id === selected}
          >
            <Text bold>{title}</Text>
          </Segment>
        ))}
      </Bar>
    </View>
  </View>
);
