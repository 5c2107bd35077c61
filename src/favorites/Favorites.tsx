import { useContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { MessageBanner } from '@/announcements/MessageBanner';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import type { Screens } from '@/navigation/routeNames';
import { AbsoluteBannerContainer } from '@/shared/AbsoluteBannerContainer';
import { HeaderPicture } from '@/shared/HeaderPicture';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { getImageHeight, getSwitchOffset } from '@/shared/sizes';
import { TabBarContext } from '@/shared/TabBarContext';
import { TabSwitch } from '@/shared/TabSwitch';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { FavoriteLines } from './FavoriteLines';
import { FavoriteStops } from './FavoriteStops';
import { addFavorite } from './lists/addFavorite';

type Tab = 'stops' | 'lines';

interface HeaderProps {
  children?: ReactNode;
  tab: Tab;
  setTab: (tab: Tab) => void;
}

/** The header picture, with the tab switch over its lower edge. */
const FavoritesHeader = ({ children, tab, setTab }: HeaderProps) => {
  const { coloredHeader } = useTheme();
  const { showTabBar } = useContext(TabBarContext);
  const height = getImageHeight();
  return (
    <>
      <View style={{ height, overflow: 'hidden', backgroundColor: coloredHeader.background }}>
        <HeaderPicture />
      </View>
      {children}
      <View style={[styles.switch, { top: height - getSwitchOffset() }]}>
        <TabSwitch
          // While a list is being sorted, the tabs can't be changed.
          disabled={!showTabBar}
          tabs={[
            { id: 'stops', title: t('favorites_switch_my_stops') },
            { id: 'lines', title: t('favorites_switch_my_lines') },
          ]}
          selected={tab}
          onSelect={next => {
            setTab(next);
            void logEvent('PRESS_SWITCH_STARTSCREEN', { tab: next });
          }}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  switch: { position: 'absolute', left: 0, right: 0 },
});

/** The first tab if widgets are switched off: favorite stops and lines. */
export const Favorites = ({ route: { params }, navigation }: ScreenProps<typeof Screens.FAVORITES>) => {
  const navigate = useNavigate();
  const [tab, setTab] = useState<Tab>('stops');
  const [bannerRoom, setBannerRoom] = useState(0);

  const { type, action } = params ?? {};
  const [wanted, setWanted] = useState<Tab>();
  if (type !== wanted) {
    setWanted(type);
    if (type) setTab(type);
  }
  const addToWanted = useEffectEvent(() => {
    const add = type && { stops: addFavorite.stop, lines: addFavorite.line }[type];
    if (action !== 'new' || !add) return;
    add(navigate);
    // Handled once, so that the search doesn't open again after it was closed.
    navigation.setParams({ type: undefined, action: undefined });
  });
  useEffect(() => addToWanted(), [type, action]);

  return (
    <NonCenteredSceneContainer style={{ paddingBottom: bannerRoom }}>
      <FavoritesHeader tab={tab} setTab={setTab}>
        {tab === 'stops' && <FavoriteStops />}
        {tab === 'lines' && <FavoriteLines />}
      </FavoritesHeader>
      <AbsoluteBannerContainer onHeightChanged={setBannerRoom}>
        <MessageBanner tab="favorites" />
      </AbsoluteBannerContainer>
    </NonCenteredSceneContainer>
  );
};
