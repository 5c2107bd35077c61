import { ApolloProvider } from '@apollo/client/react/context';
import type { PropsWithChildren } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { getApolloClient } from '@/backend/apollo';
import { BluetoothProvider } from '@/beacons/BluetoothProvider';
import { VehicleEventSourceProvider } from '@/line/VehicleEventSource';
import { NearbyStopsProvider } from '@/search/NearbyStops';
import { AccessibilityProvider } from '@/shared/AccessibilityContext';
import { ModalManagerProvider } from '@/shared/ModalManager';
import { SafeArea } from '@/shared/SafeArea';
import type { Theme } from '@/shared/theme';
import { StopPassagesProvider } from '@/signs/StopPassages';
import { GeneralErrorBoundary } from './errors/GeneralErrorBoundary';
import { nestProviders, type Provider } from './nestProviders';
import { AppUpdateProvider } from './update/AppUpdateProvider';

/** Outermost first. */
const rooms: Provider[] = [
  ModalManagerProvider,
  NearbyStopsProvider,
  StopPassagesProvider,
  VehicleEventSourceProvider,
  BluetoothProvider,
];

export const Providers = ({ theme, children }: PropsWithChildren<{ theme: Theme }>) => (
  <AppUpdateProvider>
    <ThemeProvider theme={theme}>
      <ApolloProvider client={getApolloClient()}>
        <SafeArea style={{ backgroundColor: theme.screen.background }}>
          <AccessibilityProvider>
            <GeneralErrorBoundary>{nestProviders(rooms, children)}</GeneralErrorBoundary>
          </AccessibilityProvider>
        </SafeArea>
      </ApolloProvider>
    </ThemeProvider>
  </AppUpdateProvider>
);
