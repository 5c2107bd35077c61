import { useState, type ComponentType } from 'react';
import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { getSwitchHeight } from '@/shared/sizes';
import { TabSwitch } from '@/shared/TabSwitch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { Recents } from './Recents';
import { getLastSelectedTab, setLastSelectedTab } from '../store';
import type { RecentRoute, RouteplannerInputType, RouteplannerLocationItemData } from '../types';

interface Props {
  onRecentOrFavoriteLocationSelected: (place: RouteplannerLocationItemData) => void;
  onRecentRouteSelected: (route: RecentRoute) => void;
  /** The field that a chosen place is for. */
  currentInputType: RouteplannerInputType;
  /** The list of favorites. Its cards set the planner's parameters. */
  Favorites: ComponentType;
}

/** Placed behind the tab switch, which comes first for screen readers. */
const Lists = styled.View`
  position: absolute;
  top: ${() => getSwitchHeight() - 8}px;
  bottom: 0;
  left: 0;
  right: 0;
  z-index: -1;
`;

/** Recent places, routes and favorites, below the planner's fields. */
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
    <View style={{ flex: 1, zIndex: 0 }}>
      <TabSwitch
        headerColor={useTheme().routeplanner.header.background}
        tabs={[
          {
            id: 'RECENTS',
            title: t('routeplanner_recents'),
            label: t('acc_routeplanner_recents_tab_label'),
            hint: t('acc_routeplanner_recents_tab_hint'),
          },
          {
            id: 'FAVORITES',
            title: t('routeplanner_favorites'),
            label: t('acc_routeplanner_favorites_tab_label'),
            hint: t('acc_routeplanner_favorites_tab_hint'),
          },
        ]}
        selected={shown}
        onSelect={tab => {
          setShown(tab);
          dispatch(setLastSelectedTab(tab));
        }}
      />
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
    </View>
  );
};
