import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { followOwnLinks } from '@/navigation/links';
import { Screens, Stacks, type ScreenName } from '@/navigation/routeNames';
import { useIsFocused } from '@/navigation/useIsFocused';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { useAfterMap } from '@/shared/startOrder';
import { FadePreset } from './FadePreset';
import { screenLayout } from './lazyScreen';
import { ModalNavigator, sheets } from './ModalNavigator';
import { PermissionsNavigator } from './PermissionsNavigator';
import { screens } from './screens';
import { ScreensContext } from './ScreensContext';
import { createStack } from './stack/createStack';
import { TabBarProvider } from './TabBarProvider';
import { titleOf } from './titles';
import { useScreenOptions } from './useScreenOptions';

const { Navigator, Screen } = createStack();

const fading: StackNavigationOptions = { headerShown: false, ...FadePreset };
const modal: StackNavigationOptions = { presentation: 'modal', animation: 'default' };
const closable: StackNavigationOptions = { headerLeft: () => <CloseModalButton /> };
const closableModal = { ...modal, ...closable };
const askingModal = { ...modal, gestureEnabled: false };
const sheet = { ...modal, headerShown: false };

/** Screens that cover the tabs. */
const covers: [ScreenName, StackNavigationOptions][] = [
  [Screens.ADD_FAVORITE, closableModal],
  [Screens.PRODUCTS_HISTORY_FILTER, closableModal],
  [Screens.PRODUCTS_HISTORY_PDF, modal],
  [Screens.PRODUCTS_HISTORY_USAGE, modal],
  [Screens.LOGIN_MODAL, closable],
  [Screens.HOME_PICKER, closableModal],
  [Screens.DEVICE_CONSENTS, askingModal],
  [Screens.ACCOUNT_CONSENTS, askingModal],
  [Screens.AIRSHIP_MESSAGE_MODAL, closableModal],
  [Screens.TOLVIA_TICKET_DETAILS, closableModal],
  [Screens.TICKET_DETAILS, closableModal],
  [Screens.DIGITAL_TRAVEL_DETAILS, closableModal],
  [Screens.ROUTE_OPTIONS, closableModal],
];

const Tabs = screens[Screens.MAIN]!;

/** If the app was opened with a sheet above the tabs, the tabs are mounted later. */
const Main = () => {
  const isWanted = useIsFocused();
  const isTime = useAfterMap();
  const [isMade, setIsMade] = useState(false);
  if (!isMade && (isWanted || isTime)) setIsMade(true);
  return isMade && <Tabs />;
};

/** The outermost stack: the welcome page, the tabs, and everything above them. */
export const RootStackNavigator = () => {
  useEffect(followOwnLinks, []);
  return (
    <ScreensContext value={screens}>
      <TabBarProvider>
        <Navigator
          initialRouteName={Screens.ONBOARDING}
          screenOptions={useScreenOptions()}
          screenLayout={screenLayout}
        >
          <Screen name={Screens.ONBOARDING} component={screens[Screens.ONBOARDING]!} options={fading} />
          <Screen name={Screens.MAIN} component={Main} options={fading} />
          {covers.map(([name, options]) => {
            const component = screens[name];
            return (
              component && (
                <Screen
                  key={name}
                  name={name}
                  component={component}
                  options={({ route }) => ({ title: titleOf(name, route.params), ...options })}
                />
              )
            );
          })}
          <Screen name={Stacks.PERMISSIONS} component={PermissionsNavigator} options={sheet} />
          {Object.entries(sheets).map(
            ([name, first]) =>
              screens[first] && <Screen key={name} name={name} component={ModalNavigator} options={sheet} />,
          )}
        </Navigator>
      </TabBarProvider>
    </ScreensContext>
  );
};
