import { ApolloProvider } from '@apollo/client/react/context';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { ThemeProvider } from 'styled-components/native';
import { logout } from '@/account/accountApi';
import { getAccessToken, getAuth0Id, getRefreshToken, renewTokens } from '@/account/keychain';
import { getApolloClient, initApollo } from '@/backend/apollo';
import { connectBackend } from '@/backend/connections';
import { useStopQuery, useStopTimetableQuery } from '@/backend/graphqlOperations';
import { prepareLook } from '@/shared/prepareLook';
import { Text, Title } from '@/shared/Text';
import { getNewTheme } from '@/shared/theme';
import { persistor, store } from './store';

connectBackend({
  getAuth0Id,
  getAccessToken,
  getRefreshToken,
  renewTokens,
  logout,
  updateRecent: () => undefined,
});

const Departures = ({ stopId }: { stopId: string }) => {
  const { data: stop } = useStopQuery({ variables: { input: { stopId } } });
  const { data, error } = useStopTimetableQuery({ variables: { input: { stopId } } });
  return (
    <ScrollView>
      <Title>{stop?.stop?.name}</Title>
      {error && <Text>{error.message}</Text>}
      {data?.stopTimetable?.passages?.map(({ rideId, line, planned }) => (
        <Text key={rideId}>
          {line?.numberPublic} {line?.destination} {planned?.departure}
        </Text>
      ))}
    </ScrollView>
  );
};

const Root = () => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    Promise.all([initApollo(), prepareLook()]).then(() => setIsReady(true));
  }, []);
  if (!isReady) return null;
  return (
    <ThemeProvider theme={getNewTheme('light')}>
      <ApolloProvider client={getApolloClient()}>
        <Departures stopId={window.location.pathname.slice(1)} />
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
