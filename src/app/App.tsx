import { ActivityIndicator, View } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { ThemeProvider } from 'styled-components/native';
import { ENABLE_CODEPUSH } from '@/config/buildConfig';
import { keepSplash } from '@/device/splash';
import { followUpdates } from '@/device/updates';
import { followLostAlarm } from '@/follow-your-ride/lostAlarm';
import { InAppNotification } from '@/notifications/InAppNotification';
import { init as initNotifications } from '@/notifications/notificationManager';
import { OnTop } from '@/shared/OnTop';
import { Effects } from './effects/Effects';
import { Navigation } from './Navigation';
import { PersistGateLoader } from './PersistGateLoader';
import { Providers } from './Providers';
import { injectDependencies } from './start/injectDependencies';
import { useAppTheme } from './start/useAppTheme';
import { useStart } from './start/useStart';
import { persistor, store } from './store';
import { ForceUpdate } from './update/ForceUpdate';
import { mayRestart } from './update/mayRestart';

keepSplash();
injectDependencies();
initNotifications();
followLostAlarm();
if (ENABLE_CODEPUSH) followUpdates(15 * 60 * 1000, () => mayRestart(store.getState()));

const Root = () => {
  const theme = useAppTheme();
  const { isBooted, hasWords, mustUpdate } = useStart();
  const room = { flex: 1, backgroundColor: theme.screen.background };
  if (!hasWords) return isBooted ? <ActivityIndicator color={theme.font.defaultColor} style={room} /> : null;
  if (mustUpdate) {
    return (
      <ThemeProvider theme={theme}>
        <ForceUpdate />
      </ThemeProvider>
    );
  }
  if (!isBooted) return null;
  return (
    <Providers theme={theme}>
      <View role="main" style={room}>
        <OnTop content={<InAppNotification />}>
          <Navigation />
          <Effects />
        </OnTop>
      </View>
    </Providers>
  );
};

export const App = () => (
  <Provider store={store}>
    <PersistGate persistor={persistor} loading={<PersistGateLoader />}>
      <Root />
    </PersistGate>
  </Provider>
);
