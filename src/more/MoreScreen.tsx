import { useContext, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useLoggedIn } from '@/account/keychain';
import { MessageBanner } from '@/announcements/MessageBanner';
import { BUILD } from '@/config/buildConfig';
import { moreActions, moreSelectors } from '@/content/store';
import { FollowYourRideContext } from '@/follow-your-ride/FollowYourRideContext';
import { useInbox } from '@/inbox/useInbox';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useIsFocused } from '@/navigation/useIsFocused';
import { AbsoluteBannerContainer } from '@/shared/AbsoluteBannerContainer';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { useAppUpdateContext } from '@/shared/AppUpdateContext';
import { AppVersionFooter } from '@/shared/AppVersionFooter';
import { HeaderPicture } from '@/shared/HeaderPicture';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { contentOffset } from '@/shared/sizes';
import { columnWidth, columnWith } from '@/shared/styleUtil';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions } from '@/store/preferences';
import { t } from '@/utils/translate';
import { ActiveStopNotificationBanner } from './menu/ActiveStopNotificationBanner';
import { HelpItem } from './menu/HelpItem';
import { MenuItem } from './menu/MenuItem';
import { MenuPicture } from './menu/MenuPicture';
import { UnsupportedSystemNotice, UpdateNotice } from './menu/notices';

const Band = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  height: ${contentOffset + 24}px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.coloredHeader.background};
`;

const Menu = styled.View`
  flex-grow: 1;
  width: 100%;
  max-width: ${columnWidth(16)}px;
  align-self: center;
  gap: 8px;
  padding: ${contentOffset}px 16px 0;
`;

const Gap = styled.View`
  flex: 1;
`;

/** Marks new menu items as seen, which removes them from the tab's badge. */
const useNewsSeen = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { shouldUpdate, latestVersion } = useAppUpdateContext();
  useEffect(() => {
    if (isFocused) dispatch(moreActions.setPersonalTravelInformationSeen(true));
  }, [isFocused, dispatch]);
  useEffect(() => {
    if (shouldUpdate && latestVersion) {
      dispatch(preferencesActions.hasSeenUpdateMessageForVersion(latestVersion));
    }
  }, [shouldUpdate, latestVersion, dispatch]);
};

/** The menu with settings, profile and help. */
export const MoreScreen = () => {
  const navigate = useNavigate();
  const { onGoToScanVehiclesScreen } = useContext(FollowYourRideContext);
  const isLoggedIn = useLoggedIn();
  const { unreadCount } = useInbox();
  const isAirshipOn = useAppSelector(isFeatureEnabledLegacy('airship'));
  const isInboxOn = useAppSelector(isFeatureEnabledLegacy('airship_inbox'));
  // The screen reader then starts with the message.
  const hasMessage = useAppSelector(moreSelectors.getUnreadMessageCountMoreTab) > 0;
  const [bannersHeight, setBannersHeight] = useState(0);
  useNewsSeen();

  return (
    <NonCenteredSceneContainer>
      <Band>
        <HeaderPicture />
      </Band>
      <ScrollView style={{ marginBottom: bannersHeight }} contentContainerStyle={{ flexGrow: 1 }}>
        <Menu>
          <AccessibilityFocuser disabled={hasMessage}>
            <MenuItem
              image={<MenuPicture name="ride" />}
              title={t('follow_your_ride')}
              onPress={() => onGoToScanVehiclesScreen('stack')}
            />
          </AccessibilityFocuser>
          <MenuItem
            image={<MenuPicture name="bell" />}
            title={t('personal_travel_information_title')}
            showAsNew
            onPress={() => navigate(Screens.PERSONAL_TRAVEL_INFORMATION)}
          />
          {isAirshipOn && isInboxOn && (
            <MenuItem
              image={<MenuPicture name="inbox" hasNews={unreadCount > 0} />}
              title={t('inbox')}
              notifications={unreadCount}
              onPress={() => navigate(Screens.INBOX)}
            />
          )}
          <MenuItem
            image={<MenuPicture name="profile" />}
            title={t('profile')}
            onPress={() => navigate(isLoggedIn ? Screens.PROFILE : Screens.LOGIN)}
          />
          <MenuItem
            image={<MenuPicture name="settings" />}
            title={t('settings_title')}
            onPress={() => navigate(Screens.SETTINGS)}
          />
          <MenuItem
            image={<MenuPicture name="beta" />}
            title={t(BUILD === 'beta' ? 'my_beta_screen_title' : 'beta_sign_up_button')}
            accessibilityHint={t('acc_join_beta_menu_hint')}
            onPress={() => navigate(Screens.BETA)}
          />
          <Gap />
          <UpdateNotice />
          <UnsupportedSystemNotice />
          <HelpItem onPress={() => navigate(Screens.HELP_AND_CONTACT)} />
          <AppVersionFooter />
        </Menu>
      </ScrollView>
      <AbsoluteBannerContainer onHeightChanged={setBannersHeight}>
        <ActiveStopNotificationBanner />
        <MessageBanner tab="more" frame={columnWith(16)} />
      </AbsoluteBannerContainer>
    </NonCenteredSceneContainer>
  );
};
