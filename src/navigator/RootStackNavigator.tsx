import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { followOwnLinks } from '@/navigation/links';
import { Screens, Stacks } from '@/navigation/routeNames';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { FadePreset } from './FadePreset';
import { ModalNavigator, sheets } from './ModalNavigator';
import { PermissionsNavigator } from './PermissionsNavigator';
import { screens } from './screens';
import { ScreensContext } from './ScreensContext';
import { Screen, Stack } from './Stack';
import { TabBarProvider } from './TabBarProvider';

const fading: StackNavigationOptions = { headerShown: false, ...FadePreset };
const modal: StackNavigationOptions = { presentation: 'modal', animation: 'default' };
const closable: StackNavigationOptions = { headerLeft: () => <CloseModalButton /> };
const closableModal = { ...modal, ...closable };
const askingModal = { ...modal, gestureEnabled: false };
const sheet = { ...modal, headerShown: false };

const options = {
  [Screens.ONBOARDING]: fading,
  [Screens.MAIN]: fading,
  [Screens.ADD_FAVORITE]: closableModal,
  [Screens.PRODUCTS_HISTORY_FILTER]: closableModal,
  [Screens.PRODUCTS_HISTORY_PDF]: modal,
  [Screens.PRODUCTS_HISTORY_USAGE]: modal,
  [Screens.LOGIN_MODAL]: closable,
  [Screens.HOME_PICKER]: closableModal,
  [Screens.DEVICE_CONSENTS]: askingModal,
  [Screens.ACCOUNT_CONSENTS]: askingModal,
  [Screens.AIRSHIP_MESSAGE_MODAL]: closableModal,
  [Screens.TOLVIA_TICKET_DETAILS]: closableModal,
  [Screens.TICKET_DETAILS]: closableModal,
  [Screens.DIGITAL_TRAVEL_DETAILS]: closableModal,
  [Screens.ROUTE_OPTIONS]: closableModal,
};

/** The outermost stack: the welcome page, the tabs, and everything above them. */
export const RootStackNavigator = () => {
  useEffect(followOwnLinks, []);
  return (
    <ScreensContext value={screens}>
      <TabBarProvider>
        <Stack id="root" first={Screens.ONBOARDING} options={options}>
          <Screen name={Stacks.PERMISSIONS} component={PermissionsNavigator} options={sheet} />
          {Object.keys(sheets).map(name => (
            <Screen key={name} name={name} component={ModalNavigator} options={sheet} />
          ))}
        </Stack>
      </TabBarProvider>
    </ScreensContext>
  );
};
