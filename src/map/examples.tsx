import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/shared/Button';
import { sheets } from './gallery/sheets';
import { Map, type MapCoordinate, type MapMarker, type MarkerState, type PearlCord } from './MapView';
import { QUVA } from '@/shared/moreIcons';
import type { Example } from '@/shared/Gallery';

type Props = Parameters<typeof Map>[0];

const at = (up: number, aside: number): MapCoordinate => ({
  latitude: 50.8503 + up / 1000,
  longitude: 4.3517 + aside / 1000,
});
const region = { ...at(0, 0), latitudeDelta: 0.009, longitudeDelta: 0.009 };

const states: MarkerState[] = [
  'ACTIVE',
  'INACTIVE',
  'INACTIVE_FAVORITE',
  'INACTIVE_NOT_SERVED',
  'INACTIVE_REMOVED',
  'ACTIVE_FAVORITE',
  'ACTIVE_NOT_SERVED',
  'ACTIVE_REMOVED',
];
const markers = states.map((state, index): MapMarker => ({
  id: String(303000 + index),
  coordinate: at(index < 4 ? 2 : -2, ((index % 4) - 1.5) * 2.5),
  state,
  calloutTitle: state,
  calloutSubtitle: String(303000 + index),
}));
const crowd = Array.from({ length: 60 }, (_, index): MapMarker => ({
  id: String(304000 + index),
  coordinate: at(Math.sin(index) * index * 0.25, Math.cos(index) * index * 0.4),
  state: index % 9 ? 'INACTIVE' : 'INACTIVE_FAVORITE',
  calloutTitle: `Stop ${index}`,
}));

const course = [at(-2, -5), at(-1, -3), at(0, 0), at(0.5, 2.5), at(2, 5)];
const cord: PearlCord = {
  coordinates: course,
  startMarker: { coordinate: course[0]! },
  endMarker: { coordinate: course[4]! },
  markers: course.slice(1, 4).map(coordinate => ({ coordinate })),
  tintColor: '#c8102e',
  directionArrows: true,
  label: {
    type: 'PearlCordLineBoxLabel',
    coordinate: at(0.25, 1.25),
    label: '12',
    backgroundColor: '#c8102e',
    borderColor: '#c8102e',
    textColor: '#ffffff',
    image: QUVA,
  },
};
const detour: PearlCord = {
  coordinates: [course[1]!, at(-2.5, -1), at(-2, 1), course[3]!],
  markers: [{ coordinate: course[2]!, visual: 'ALERT' }],
  tintColor: '#d91712',
  dotted: true,
};

/** Maps need much processing power, so each is only shown on request. */
const Shown = (props: Props) => {
  const [isShown, setShown] = useState(false);
  if (!isShown) return <Button type="secondary" text="Show" onPress={() => setShown(true)} />;
  return (
    <View style={{ width: '100%', height: 420 }}>
      <Map region={region} style={{ flex: 1 }} {...props} />
    </View>
  );
};

/** Moves the vehicle by one street with each press. */
const Ride = () => {
  const [step, setStep] = useState(2);
  const vehicle = { ...course[step]!, heading: 60 + step * 20, vehicleType: 'TRAM' } as const;
  return (
    <Shown
      pearlCords={[detour, cord]}
      vehicle={vehicle}
      onNavigatePress={() => setStep((step + 1) % course.length)}
    />
  );
};

export const mapExamples: Example[] = [
  ...sheets,
  {
    name: 'Map',
    states: {
      'stops in every state': <Shown markers={markers} showCenterUserLocationButton />,
      'many stops, with callouts and walking distances': (
        <Shown
          markers={crowd}
          clusteringEnabled
          calloutButtonLabel="View stop"
          distanceCircles={{ coordinate: at(0, 0), shortDistanceRadius: 330, longDistanceRadius: 660 }}
          region={{ ...region, latitudeDelta: 0.03, longitudeDelta: 0.03 }}
        />
      ),
      'a ride with a detour': <Ride />,
    },
  },
];
