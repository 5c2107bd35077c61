import { useEffect, useRef } from 'react';
import type { RouteResult } from '@/backend/graphqlOperations';
import { LocationButton } from '@/map/LocationButton';
import { getLocation } from '@/store/location';
import { useIsLocationReady } from '@/store/locationReady';
import { RouteMap } from './RouteMap';
import { useCentering } from './useCentering';

/** In degrees. */
const TOWN = { latitudeDelta: 0.05, longitudeDelta: 0.07 };
/** Where the position isn't known. */
const LARGEST_TOWN = { latitude: 50.85, longitude: 4.35, ...TOWN };

/** The map beside the planner in a wide window. Begins with the town around the traveller. */
export const PlannerMap = ({ route }: { route?: RouteResult }) => {
  const { map, isCentered, center, leave } = useCentering();
  const isLocationReady = useIsLocationReady();
  /** By the traveller, who may be faster than the position. */
  const wasMoved = useRef(false);
  useEffect(() => {
    if (!isLocationReady) return;
    getLocation().then(
      place => wasMoved.current || map.current?.begin({ ...place, ...TOWN }),
      () => undefined,
    );
  }, [map, isLocationReady]);
  const move = () => {
    wasMoved.current = true;
    leave();
  };

  return (
    <>
      <RouteMap ref={map} route={route} firstRegion={LARGEST_TOWN} handlePanDrag={move} />
      <LocationButton
        isUserLocationCentered={isCentered}
        onPress={() => void center()}
        style={{ position: 'absolute', right: 12, bottom: 40 }}
      />
    </>
  );
};
