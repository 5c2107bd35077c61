import { useEffect } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { Text } from '@/shared/Text';
import { Touchable } from '@/shared/Touchable';
import { getSwitchHeight } from '@/shared/sizes';
import { logEvent } from '@/telemetry/analytics';
import { t, type TextKey } from '@/utils/translate';

export type ProductsTab = 'products' | 'pivex';

interface Props {
  tab: ProductsTab;
  setTab: (tab: ProductsTab) => void;
}

const tabs: [tab: ProductsTab, title: TextKey][] = [
  ['products', 'products_switch_my_products'],
  ['pivex', 'products_switch_pivex'],
];

const Strip = styled.View`
  position: absolute;
  top: 0;
  width: 100%;
  height: 28px;
  background-color: ${({ theme }) => theme.coloredHeader.background};
`;

const Bar = styled.View`
  flex-direction: row;
  margin: 0 24px;
  padding: 2px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.tabSwitch.background};
`;

const Segment = styled(Touchable)<{ $isSelected: boolean }>`
  flex: 1;
  align-items: center;
  justify-content: center;
  border-radius: 10px;
  background-color: ${({ theme, $isSelected }) =>
    theme.tabSwitch.tab[$isSelected ? 'selected' : 'default'].background};
`;

/** Lies over the lower edge of the header. */
export const ProductsSwitch = ({ tab, setTab }: Props) => {
  useEffect(
    () => void logEvent(tab === 'pivex' ? 'SHOW_PRODUCTS_TAB_PIVEX' : 'SHOW_PRODUCTS_TAB_TICKETS'),
    [tab],
  );
  return (
    <View>
      <Strip />
      <Bar style={{ height: getSwitchHeight() }}>
        {tabs.map(([id, title], index) => {
          const place = t('acc_tab', { currentTabNumber: index + 1, amountOfTabs: tabs.length });
          return (
            <Segment
              key={id}
              {...accessibilityProps({ accessibilityState: { selected: id === tab } })}
              accessibilityRole="button"
              accessibilityLabel={`${t(title)} ${place}`}
              activeOpacity={0.8}
              onPress={() => setTab(id)}
              $isSelected={id === tab}
            >
              <Text bold>{t(title)}</Text>
            </Segment>
          );
        })}
      </Bar>
    </View>
  );
};
