import { useState, type ComponentType } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Text } from '@/shared/Text';
import { Touchable } from '@/shared/Touchable';
import { column } from '@/shared/styleUtil';
import { getSwitchHeight } from '@/shared/sizes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { Recents } from './lists/Recents';
import { getLastSelectedTab, setLastSelectedTab } from './store';
import type { RecentRoute, RouteplannerInputType, RouteplannerLocationItemData } from './types';

interface Props {
  onRecentOrFavoriteLocationSelected: (place: RouteplannerLocationItemData) => void;
  onRecentRouteSelected: (route: RecentRoute) => void;
  /** The field that a place would fill. */
  currentInputType: RouteplannerInputType;
  /** The list of favorites. Its cards lead back to the planner by its parameters. */
  Favorites: ComponentType;
}

/** Goes on behind the upper part of the switch, which so sits on the header's edge. */
const HeaderStrip = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  height: 28px;
  background-color: ${({ theme }) => theme.routeplanner.header.background};
`;

const Lists = styled.View`
  position: absolute;
  top: ${() => getSwitchHeight() - 8}px;
  bottom: 0;
  left: 0;
  right: 0;
`;

const Bar = styled.View`
  flex: 1;
  flex-direction: row;
  margin: 0 24px;
  padding: 4px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.tabSwitch.background};
`;

const Tab = styled(Touchable)<{ $isSelected: boolean }>`
  flex: 1;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme: { tabSwitch }, $isSelected }) =>
    tabSwitch.tab[$isSelected ? 'selected' : 'default'].background};
`;

const tabs = [
  {
    tab: 'RECENTS',
    name: 'routeplanner_recents',
    label: 'acc_routeplanner_recents_tab_label',
    hint: 'acc_routeplanner_recents_tab_hint',
  },
  {
    tab: 'FAVORITES',
    name: 'routeplanner_favorites',
    label: 'acc_routeplanner_favorites_tab_label',
    hint: 'acc_routeplanner_favorites_tab_hint',
  },
] as const;

/** What can be chosen without typing, below the planner's fields. */
export const RecentsFavorites = ({
  onRecentOrFavoriteLocationSelected,
  onRecentRouteSelected,
  currentInputType,
  Favorites,
}: Props) => {
  const remembered = useAppSelector(getLastSelectedTab);
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState(remembered);
  return (
    <View style={{ flex: 1 }}>
      <HeaderStrip />
      <Lists>
        {shown === 'FAVORITES' ? (
          <Favorites />
        ) : (
          <Recents
            onRecentLocationPressed={onRecentOrFavoriteLocationSelected}
            onRecentRoutePressed={onRecentRouteSelected}
            currentInputType={currentInputType}
          />
        )}
      </Lists>
      <View style={[column, { height: getSwitchHeight() }]}>
        <Bar>
          {tabs.map(({ tab, name, label, hint }) => (
            <Tab
              key={tab}
              accessibilityRole="button"
              accessibilityState={{ selected: tab === shown }}
              accessibilityLabel={t(label)}
              accessibilityHint={t(hint)}
              onPress={() => {
                setShown(tab);
                dispatch(setLastSelectedTab(tab));
              }}
              $isSelected={tab === shown}
            >
              <Text bold>{t(name)}</Text>
            </Tab>
          ))}
        </Bar>
      </View>
    </View>
  );
};
