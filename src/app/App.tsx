import { ApolloProvider } from '@apollo/client/react/context';
import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useColorScheme } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { ThemeProvider } from 'styled-components/native';
import { logout } from '@/account/accountApi';
import { getAccessToken, getAuth0Id, getRefreshToken, renewTokens } from '@/account/keychain';
import { getApolloClient, initApollo } from '@/backend/apollo';
import { connectBackend } from '@/backend/connections';
import { linking } from '@/navigation/links';
import { isMountedRef, navigationRef } from '@/navigation/navigation';
import { RootStackNavigator } from '@/navigator/RootStackNavigator';
import { prepareLook } from '@/shared/prepareLook';
import { getNewTheme } from '@/shared/theme';
import { loadLanguage } from '@/utils/translate';
import { persistor, store } from './store';

connectBackend({
  getAuth0Id,
  getAccessToken,
  getRefreshToken,
  renewTokens,
  logout,
  updateRecent: () => undefined,
});

const Root = () => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    isMountedRef.current = true;
    Promise.all([initApollo(), prepareLook(), loadLanguage('en')]).then(() => setIsReady(true));
  }, []);
  const scheme = useColorScheme();
  if (!isReady) return null;
  return (
    <ThemeProvider theme={getNewTheme(scheme ?? 'light')}>
      <ApolloProvider client={getApolloClient()}>
        <SafeAreaProvider>
          <NavigationContainer ref={navigationRef} linking={linking}>
            <RootStackNavigator />
          </NavigationContainer>
        </SafeAreaProvider>
      </ApolloProvider>
    </ThemeProvider>
  );
};

export const App = () => (
  <Provider store={store}>
    <PersistGate persistor={persistor}>
      <Root />
    </PersistGate>
  </Provider>
);
