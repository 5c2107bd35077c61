import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { MessageBanner } from '@/announcements/MessageBanner';
import { moreActions, type MessageTab } from '@/content/store';
import { FollowYourRideWidget } from '@/follow-your-ride/FollowYourRideWidget';
import { useNavigate } from '@/navigation/navigation';
import { Screens, type ScreenName } from '@/navigation/routeNames';
import { useIsFocused } from '@/navigation/useIsFocused';
import { AbsoluteBannerContainer } from '@/shared/AbsoluteBannerContainer';
import { PlainCard } from '@/shared/Card';
import * as icons from '@/shared/icons';
import { Row } from '@/shared/layout';
import * as moreIcons from '@/shared/moreIcons';
import { Picture } from '@/shared/Picture';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Subtitle, Text } from '@/shared/Text';
import { notchSize } from '@/shared/sizes';
import { useAppDispatch } from '@/store/hooks';
import { t, type TextKey } from '@/utils/translate';
import { titleOf } from '../titles';

type ScreenWithoutParams = (typeof Screens)[
  'INBOX' | 'PERMISSIONS' | 'FAVORITE_STOPS' | 'FAVORITE_LINES' | 'FAVORITE_LOCATIONS' | 'FAVORITE_ROUTES'];

/** An item with a screen opens it. */
type Item = [icon: icons.Icon, text: TextKey, screen?: ScreenWithoutParams];

const favorites: Item[] = [
  [icons.DefaultStop, 'favorite_stops_list_title', Screens.FAVORITE_STOPS],
  [icons.Bus, 'favorite_lines_list_title', Screens.FAVORITE_LINES],
  [moreIcons.LocationMarker, 'favorite_locations_list_title', Screens.FAVORITE_LOCATIONS],
  [moreIcons.RoutePlanner, 'favorite_routes_list_title', Screens.FAVORITE_ROUTES],
];

const contents: Partial<Record<ScreenName, Item[]>> = {
  [Screens.HOME]: favorites,
  [Screens.FAVORITES]: favorites,
  [Screens.SEARCH]: [
    [moreIcons.Search, 'search_placeholder'],
    [moreIcons.LocationMarker, 'nearby_stops_title'],
    [moreIcons.History, 'routeplanner_recents'],
  ],
  [Screens.ROUTEPLANNER]: [
    [moreIcons.RoutePlanner, 'route_title'],
    [icons.Favorite, 'favorite_routes_list_title', Screens.FAVORITE_ROUTES],
    [moreIcons.Bell, 'departure_alert_time'],
  ],
  [Screens.MY_PRODUCTS]: [
    [moreIcons.BuyTickets, 'buy_tickets_button'],
    [moreIcons.Ticket, 'my_tickets'],
    [moreIcons.TicketHolder, 'my_subscriptions_section'],
  ],
  [Screens.MORE_SCREEN]: [
    [moreIcons.User, 'profile'],
    [moreIcons.Mail, 'inbox', Screens.INBOX],
    [moreIcons.Settings, 'permissions', Screens.PERMISSIONS],
    [moreIcons.FAQ, 'help_and_contact'],
  ],
};

const Street = styled(Picture)`
  height: 260px;
  margin: ${notchSize + 24}px 24px 0;
`;

const Sheet = styled(PlainCard)`
  max-width: 528px;
  align-self: center;
  margin: -8px 0 24px;
  padding: 24px;
  gap: 16px;
`;

const Disc = styled.View`
  width: 40px;
  height: 40px;
  margin-right: 16px;
  border-radius: 20px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.screen.background};
`;

const Words = styled(Text)`
  flex: 1;
`;

const tabs: Partial<Record<ScreenName, MessageTab>> = {
  [Screens.HOME]: 'favorites',
  [Screens.FAVORITES]: 'favorites',
  [Screens.SEARCH]: 'search',
  [Screens.ROUTEPLANNER]: 'routeplanner',
  [Screens.MY_PRODUCTS]: 'products',
  [Screens.MORE_SCREEN]: 'more',
};

const Entry = ({ item: [Icon, text, screen] }: { item: Item }) => {
  const theme = useTheme();
  const navigate = useNavigate();
  const content = (
    <Row>
      <Disc>
        <Icon large tintColor={theme.font.defaultColor} />
      </Disc>
      <Words medium>{t(text)}</Words>
      {screen && <icons.ArrowRight large />}
    </Row>
  );
  if (!screen) return content;
  return (
    <SafeTouchable accessibilityRole="button" onPress={() => navigate(screen)}>
      {content}
    </SafeTouchable>
  );
};

/** The More tab announces its own news, which are no news any more once it was looked at. */
const useNewsSeen = (tab?: MessageTab) => {
  const dispatch = useAppDispatch();
  const isSeen = useIsFocused() && tab === 'more';
  useEffect(() => {
    if (isSeen) dispatch(moreActions.setPersonalTravelInformationSeen(true));
  }, [isSeen, dispatch]);
};

/** Says what a tab will hold while its own screens are still to come. */
export const PreviewScreen = ({ route }: { route: { name: ScreenName } }) => {
  const [bannerRoom, setBannerRoom] = useState(0);
  const tab = tabs[route.name];
  useNewsSeen(tab);
  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={{ paddingBottom: bannerRoom }}>
        <Street name="welcome" />
        <Row content="center" style={{ paddingHorizontal: 16 }}>
          <Sheet>
            <Subtitle bold accessibilityRole="header">
              {titleOf(route.name)}
            </Subtitle>
            <Text color="font.subtileColor">{t('preview_description')}</Text>
            {contents[route.name]?.map(item => (
              <Entry key={item[1]} item={item} />
            ))}
          </Sheet>
        </Row>
        {route.name === Screens.HOME && <FollowYourRideWidget />}
      </ScrollView>
      <AbsoluteBannerContainer onHeightChanged={setBannerRoom}>
        {tab && <MessageBanner tab={tab} />}
      </AbsoluteBannerContainer>
    </NonCenteredSceneContainer>
  );
};
