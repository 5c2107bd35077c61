import {
  DefaultTheme,
  findFocusedRoute,
  NavigationContainer,
  type NavigationState,
} from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { useTheme } from 'styled-components/native';
import { ConsentsProvider } from '@/consents/ConsentsContext';
import { DigitalTravelProvider } from '@/digital-travel/DigitalTravelProvider';
import { FeedbackForm } from '@/feedback/FeedbackForm';
import { Mopinion } from '@/feedback/Mopinion';
import { FollowYourRideProvider } from '@/follow-your-ride/FollowYourRideProvider';
import { linking } from '@/navigation/links';
import { navigationRef } from '@/navigation/navigation';
import { restoreNavigationState, saveNavigationState } from '@/navigation/navigationState';
import { Screens } from '@/navigation/routeNames';
import { RootStackNavigator } from '@/navigator/RootStackNavigator';
import { handleInitialNotification } from '@/notifications/notificationManager';
import { logEvent } from '@/telemetry/analytics';
import { TolviaProvider } from '@/tolvia/TolviaProvider';
import { nestProviders, type Provider } from './nestProviders';

/** Providers that use the navigation, outermost first. */
const rooms: Provider[] = [ConsentsProvider, FollowYourRideProvider, DigitalTravelProvider, TolviaProvider];

/** Logs the visible screen. Several screens of the same name in a row are logged once. */
const useScreenReport = () => {
  const lastName = useRef<string>(undefined);
  return (state?: NavigationState) => {
    const name = (state && findFocusedRoute(state)?.name) ?? '';
    if (name === lastName.current) return;
    lastName.current = name;
    void logEvent(`SCREEN_${name.toUpperCase()}`);
  };
};

const pageTitle = (options?: { title?: string }) => (options?.title ? `${options.title} – Ravelo` : 'Ravelo');

export const Navigation = () => {
  const theme = useTheme();
  const reportScreen = useScreenReport();
  const look = useMemo(
    () => ({
      ...DefaultTheme,
      dark: theme.name === 'dark',
      colors: { ...DefaultTheme.colors, background: theme.screen.background },
    }),
    [theme],
  );
  const start = () => {
    saveNavigationState(navigationRef.getRootState());
    // The first screen doesn't change the state, so it is logged here. The welcome page logs itself.
    if (navigationRef.getCurrentRoute()?.name !== Screens.ONBOARDING)
      reportScreen(navigationRef.getRootState());
    void handleInitialNotification();
  };
  const [place] = useState(restoreNavigationState);
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      initialState={place}
      theme={look}
      onReady={start}
      onStateChange={state => {
        saveNavigationState(state);
        reportScreen(state);
      }}
      documentTitle={{ formatter: pageTitle }}
    >
      {nestProviders(
        rooms,
        <>
          <RootStackNavigator />
          <Mopinion />
          <FeedbackForm />
        </>,
      )}
    </NavigationContainer>
  );
};
