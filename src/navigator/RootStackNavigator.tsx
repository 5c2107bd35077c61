import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { followOwnLinks } from '@/navigation/links';
import { Screens, Stacks, type ScreenName, type StackName } from '@/navigation/routeNames';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { FadePreset } from './FadePreset';
import { screenLayout } from './lazyScreen';
import { MainNavigator } from './MainNavigator';
import { ModalNavigator } from './ModalNavigator';
import { screens } from './screens';
import { TabBarProvider } from './TabBarProvider';
import { titleOf } from './titles';
import { useScreenOptions } from './useScreenOptions';

const { Navigator, Screen } = createStackNavigator();

const fading: StackNavigationOptions = { headerShown: false, animation: 'default', ...FadePreset };
const modal: StackNavigationOptions = { presentation: 'modal' };
const closable: StackNavigationOptions = { headerLeft: () => <CloseModalButton /> };
const closableModal = { ...modal, ...closable };
const askingModal = { ...modal, gestureEnabled: false };

/** Each covers the tabs until it is closed. */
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

/** Sheets with a history of their own, each with the screen that it opens at. */
const sheets: [StackName, ScreenName][] = [
  [Stacks.STOP_MODAL, Screens.STOP_MODAL],
  [Stacks.LINE_MODAL, Screens.LINE_MODAL],
  [Stacks.LINES_MODAL, Screens.LINES_MODAL],
  [Stacks.RIDE_MODAL, Screens.RIDE_MODAL],
  [Stacks.DETOUR_V2_MODAL, Screens.DETOUR_V2_MODAL],
  [Stacks.FAQ_ANSWER_MODAL, Screens.FAQ_ANSWER_MODAL],
  [Stacks.SCAN_VEHICLES_MODAL, Screens.SCAN_VEHICLES],
  [Stacks.FAVORITE_STOPS_WIDGET_SETTINGS, Screens.FAVORITE_STOPS_WIDGET_SETTINGS],
  [Stacks.FAVORITE_LINES_WIDGET_SETTINGS, Screens.FAVORITE_LINES_WIDGET_SETTINGS],
  [Stacks.FAVORITE_LOCATIONS_WIDGET_SETTINGS, Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS],
  [Stacks.FAVORITE_ROUTES_WIDGET_SETTINGS, Screens.FAVORITE_ROUTES_WIDGET_SETTINGS],
  [Stacks.NEARBY_STOPS_WIDGET_SETTINGS, Screens.NEARBY_STOPS_WIDGET_SETTINGS],
];

/** The outermost stack: the welcome page, the tabs, and everything that lies over them. */
export const RootStackNavigator = () => {
  useEffect(followOwnLinks, []);
  return (
    <TabBarProvider>
      <Navigator
        initialRouteName={Screens.ONBOARDING}
        screenOptions={useScreenOptions()}
        screenLayout={screenLayout}
      >
        <Screen name={Screens.ONBOARDING} component={screens[Screens.ONBOARDING]!} options={fading} />
        <Screen name={Screens.MAIN} component={MainNavigator} options={fading} />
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
        {sheets
          .filter(([, first]) => screens[first])
          .map(([name, first]) => (
            <Screen
              key={name}
              name={name}
              component={ModalNavigator}
              initialParams={{ screen: first }}
              options={{ ...modal, headerShown: false }}
            />
          ))}
      </Navigator>
    </TabBarProvider>
  );
};
