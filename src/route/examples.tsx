import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { SuggestionType, TransportOperator, type Transport } from '@/backend/graphqlOperations';
import type { Example } from '@/shared/Gallery';
import { changing, cycled, direct, long, walked } from './gallery/journeys';
import { getProviderLogoForOperator } from './logos/getProviderLogoForOperator';
import { RouteplannerRecentRouteItem } from './lists/RouteplannerRecentRouteItem';
import { PlaceIcon } from './PlaceIcon';
import { ALL_DEFAULT_TRANSPORTS, ALL_POSSIBLE_ROUTE_TRANSPORTS } from './routeplannerConstants';
import { RouteplannerHeader } from './header/RouteplannerHeader';
import { RouteplannerLocationItem } from './lists/RouteplannerLocationItem';
import { RouteTransportTypePicker } from './RouteTransportTypePicker';
import { RoutePanelHeader } from './summary/RoutePanelHeader';
import { RouteResult } from './summary/RouteResult';
import { toggleTransport } from './toggleTransport';
import { TransportsIcon } from './icons/TransportsIcon';
import type { RecentRoute, RouteplannerLocationItemData } from './types';

const nothing = () => {};

const Beside = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }}>{children}</View>
);

/** Cards have their own margins. */
const Wide = ({ children }: { children: ReactNode }) => (
  <View style={{ alignSelf: 'stretch', marginHorizontal: -16, gap: 12 }}>{children}</View>
);

const station: RouteplannerLocationItemData = {
  id: 'station',
  title: 'Stationsplein 1, Waterstad',
  alias: 'Train, every morning',
  type: 'STATION',
  isCurrentLocation: false,
};
const market: RouteplannerLocationItemData = {
  id: 'market',
  title: 'Grote Markt 27, 9999 Waterstad aan de Oude Vaart',
  type: 'ADRES',
  isCurrentLocation: false,
};
const here: RouteplannerLocationItemData = { id: 'here', title: 'Current location', isCurrentLocation: true };
const recent = {
  id: 'r',
  departure: here,
  arrival: market,
  transports: ALL_POSSIBLE_ROUTE_TRANSPORTS,
} as RecentRoute;

const Header = () => {
  const [fields, setFields] = useState([
    { isCurrentLocation: true },
    { isCurrentLocation: false, textValue: market.title },
  ]);
  const clear = (index: number) =>
    setFields(fields.map((field, other) => (other === index ? { isCurrentLocation: false } : field)));
  return (
    <RouteplannerHeader
      departure={fields[0]!}
      arrival={fields[1]!}
      onPress={nothing}
      onClear={field => clear(field === 'DEPARTURE' ? 0 : 1)}
      onSwitch={() => setFields(fields.toReversed())}
    />
  );
};

const Picker = () => {
  const [transports, setTransports] = useState<Transport[]>(ALL_DEFAULT_TRANSPORTS);
  return (
    <View style={{ alignSelf: 'stretch' }}>
      <RouteTransportTypePicker
        selectedTransports={transports}
        onTransportPressed={transport => setTransports(toggleTransport(transports, transport))}
      />
    </View>
  );
};

export const routeExamples: Example[] = [
  {
    name: 'RouteplannerHeader',
    states: {
      'from here': (
        <Wide>
          <Header />
        </Wide>
      ),
    },
  },
  {
    name: 'RouteResult',
    states: {
      'direct, with changes, too long': (
        <Wide>
          {[direct, changing, long].map(route => (
            <RouteResult key={route.id} route={route} showDay={false} onPress={nothing} />
          ))}
        </Wide>
      ),
      'on foot, by bicycle on another day, disrupted': (
        <Wide>
          <RouteResult route={walked} showDay={false} onPress={nothing} />
          <RouteResult route={cycled} showDay onPress={nothing} />
          <RouteResult route={{ ...direct, routeIsPossible: false }} showDay onPress={nothing} />
        </Wide>
      ),
    },
  },
  {
    name: 'RoutePanelHeader',
    states: {
      'every step': (
        <Wide>
          <RoutePanelHeader showDay route={long} />
        </Wide>
      ),
      'one step': (
        <Wide>
          <RoutePanelHeader showDay={false} route={walked} />
        </Wide>
      ),
    },
  },
  {
    name: 'RouteplannerLocationItem',
    states: {
      'in lists': (
        <Wide>
          <RouteplannerLocationItem data={here} onPress={nothing} />
          <RouteplannerLocationItem data={station} searchParam="ever" onPress={nothing} />
          <RouteplannerLocationItem data={market} onPress={nothing} onRemovePressed={nothing} />
        </Wide>
      ),
    },
  },
  {
    name: 'RouteplannerRecentRouteItem',
    states: {
      'opened before': (
        <View style={{ alignSelf: 'stretch' }}>
          <RouteplannerRecentRouteItem data={recent} />
        </View>
      ),
    },
  },
  { name: 'RouteTransportTypePicker', states: { 'to be switched': <Picker /> } },
  {
    name: 'PlaceIcon',
    states: Object.fromEntries(
      [{}, { isFavorite: true }, { isRecent: true }].map(marks => [
        Object.keys(marks)[0] ?? 'any place',
        <Beside key="all">
          {Object.values(SuggestionType).map(type => (
            <PlaceIcon key={type} type={type} {...marks} />
          ))}
          <PlaceIcon isCurrentLocation {...marks} />
        </Beside>,
      ]),
    ),
  },
  {
    name: 'TransportsIcon',
    states: {
      all: (
        <Beside>
          {ALL_POSSIBLE_ROUTE_TRANSPORTS.map(transport => (
            <TransportsIcon key={transport} travelType={transport} />
          ))}
        </Beside>
      ),
    },
  },
  {
    name: 'Operators',
    states: {
      all: (
        <Beside>
          {Object.values(TransportOperator).map(operator => {
            const Logo = getProviderLogoForOperator(operator);
            return <Logo key={operator} large />;
          })}
        </Beside>
      ),
    },
  },
];
