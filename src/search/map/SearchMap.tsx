import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { Stop } from '@/backend/graphqlOperations';
import { Map, type MapHandle, type MapRegion } from '@/map/MapView';
import { useIsFocused } from '@/navigation/useIsFocused';
import { memoised } from '@/shared/memoised';
import { notchSize } from '@/shared/sizes';
import { placeOf } from '@/signs/places';
import { useMarkerState } from '@/signs/useMarkerState';
import { useMapStops } from '@/stop/useMapStops';
import { isIOS } from '@/store/deviceInfo';
import { useAppSelector } from '@/store/hooks';
import { getLocation } from '@/store/location';
import { useIsLocationReady } from '@/store/locationReady';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { t } from '@/utils/translate';
import { getDistanceCirclesRadii, getShownDistanceCircles } from '../distanceCircles';
import { regionAround } from './regionAround';
import { StopPickerModal } from './StopPickerModal';

export interface SearchMapCommands {
  /** Rejects if the position can't be found. */
  goToTraveller: (options?: { showsCircles?: boolean }) => Promise<void>;
}

interface Props {
  ref?: Ref<SearchMapCommands>;
  onStopPress: (stop: Stop) => void;
  onUserCenteredChange: (isCentered: boolean) => void;
  /** The index of the panel's snap point. */
  getPanelIndex: () => number;
}

const SEARCHBOX_END = notchSize + 64;
const FIRST_REGION: MapRegion = { latitude: 50.85, longitude: 4.35, latitudeDelta: 1.5, longitudeDelta: 0.8 };

/** In metres: covers the map's region with the distance circles. */
const RADIUS_WITH_CIRCLES = 500;

const getRadius = () =>
  preferencesSelectors.shouldShowDistanceCircles(getState())
    ? RADIUS_WITH_CIRCLES
    : getDistanceCirclesRadii().longDistanceRadius;

const AllStops = ({ ref, onStopPress, onUserCenteredChange, getPanelIndex }: Props) => {
  const map = useRef<MapHandle>(null);
  const region = useRef<MapRegion>(undefined);
  const target = useRef(FIRST_REGION);
  const hasStarted = useRef(false);
  const isFocused = useIsFocused();
  const isLocationReady = useIsLocationReady();
  const circles = useAppSelector(getShownDistanceCircles);
  const { calculateMarkerState } = useMarkerState();
  const { stops, load, followRegion, measureFrom } = useMapStops({
    getRadius,
    step: 1 / 2,
    firstCentre: FIRST_REGION,
  });
  const [cluster, setCluster] = useState<Stop[]>();

  const markers = useMemo(
    () =>
      stops.flatMap(stop => {
        const coordinate = placeOf(stop);
        if (!coordinate) return [];
        return {
          id: stop.id,
          coordinate,
          state: calculateMarkerState(stop),
          calloutTitle: stop.name ?? undefined,
          calloutSubtitle: stop.id,
        };
      }),
    [stops, calculateMarkerState],
  );

  const goToTraveller = async ({ showsCircles = Boolean(circles) } = {}) => {
    onUserCenteredChange(true);
    measureFrom(target.current);
    const isHalfCovered = getPanelIndex() === 1;
    try {
      const place = await getLocation();
      const radius = showsCircles ? getDistanceCirclesRadii().longDistanceRadius : undefined;
      target.current = regionAround(place, { radius, isHalfCovered, current: region.current });
      map.current?.moveToRegion({ ...target.current, animated: true });
      // On iOS they are loaded when the movement ends.
      if (!isIOS()) load(place);
    } catch (error) {
      onUserCenteredChange(false);
      throw error;
    }
  };
  useImperativeHandle(ref, () => ({ goToTraveller }));

  const start = useEffectEvent(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    goToTraveller().catch(() => undefined);
  });
  useEffect(() => {
    if (isFocused && isLocationReady) start();
  }, [isFocused, isLocationReady]);

  return (
    <>
      <Map
        ref={map}
        region={FIRST_REGION}
        markers={markers}
        clusteringEnabled
        calloutButtonLabel={t('map_callout_view_stop_button')}
        coveredAbove={SEARCHBOX_END}
        distanceCircles={circles}
        onRegionChange={reported => {
          region.current = reported;
          followRegion(reported);
        }}
        onPanDrag={() => onUserCenteredChange(false)}
        onMarkerPressed={id => {
          const pressed = stops.find(stop => stop.id === id);
          if (pressed) onStopPress(pressed);
        }}
        onClusterPressed={members =>
          setCluster(members.flatMap(({ id }) => stops.find(stop => stop.id === id) ?? []))
        }
        style={StyleSheet.absoluteFill}
      />
      <StopPickerModal
        isVisible={Boolean(cluster)}
        stops={cluster}
        onStopPress={onStopPress}
        cancel={() => setCluster(undefined)}
      />
    </>
  );
};

/**
 * The stops in the visible part of the map, which starts at the traveller's position. With an explicit comparison,
 * since plain `memo` in React 19.2 keeps outdated effect events.
 */
export const SearchMap = memoised(AllStops, shallowEqual);
