import { useContext, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { useWindowDimensions } from 'react-native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { PanelSheet } from '@/shared/PanelSheet';
import type { SheetCommands, SheetIndex } from '@/shared/Sheet';
import { useIsWide } from '@/shared/useIsWide';
import { notchSize } from '@/shared/sizes';
import { useIsLocationReady } from '@/store/locationReady';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { useNearbyStops } from '../useNearbyStops';
import { MapButtons, type MapButtonsProps } from './MapButtons';
import { NearbyStopsHandle } from './NearbyStopsHandle';
import { NearbyStopsList } from './NearbyStopsList';
import { snapPointsOf } from './snapPoints';

export interface NearbyStopsPanelCommands {
  snapToIndex: (index: number) => void;
  getSnapIndex: () => number;
}

interface Props extends MapButtonsProps {
  ref?: Ref<NearbyStopsPanelCommands>;
  /** Moves the screen reader's focus to the list, if the screen was opened for it. */
  shouldHaveFocus: boolean;
  /** The height of the banners that cover the lower end of the panel. */
  bannersHeight: number;
}

/** The nearby stops, nearest first, in a sheet above the map. Without permission only the map's buttons. */
export const NearbyStopsPanel = (props: Props) => {
  if (useIsLocationReady()) return <Panel {...props} />;
  return (
    <MapButtons
      {...props}
      areDistanceCirclesEnabled={false}
      isUserLocationCentered={false}
      style={{ bottom: 16 + props.bannersHeight }}
    />
  );
};

const Panel = ({ ref, shouldHaveFocus, bannersHeight, ...buttons }: Props) => {
  const sheet = useRef<SheetCommands>(null);
  const { height } = useWindowDimensions();
  const isWide = useIsWide();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const isWatched = useIsLookedAt();
  const [position, setPosition] = useState(0);
  const nearby = useNearbyStops('NEARBY_STOPS_PANEL');
  const { data, loading, isFollowing, hasLocationError, fetch, startAutoUpdate, stopAutoUpdate } = nearby;

  useImperativeHandle(ref, () => ({
    snapToIndex: index => {
      try {
        sheet.current?.snapToIndex(index);
      } catch {
        // On phones a sheet can't be moved before its layout: then the list keeps its position.
      }
    },
    getSnapIndex: () => position,
  }));

  useEffect(() => void fetch(), [fetch]);

  useEffect(() => {
    if (isWatched) startAutoUpdate();
    else stopAutoUpdate();
  }, [isWatched, startAutoUpdate, stopAutoUpdate]);

  const isHighest = position === 2;
  const renderHandle = (index: SheetIndex) => (
    <NearbyStopsHandle
      {...buttons}
      animatedIndex={index}
      isHighest={isHighest}
      isOverMap={!screenReaderEnabled}
      isLoading={loading}
      onRefresh={fetch}
    />
  );

  return (
    <PanelSheet
      ref={sheet}
      name="NearbyStops"
      snapPoints={snapPointsOf({ height, notchSize, bannersHeight, screenReaderEnabled, isWide })}
      onChange={setPosition}
      renderHandle={renderHandle}
    >
      <NearbyStopsList
        stops={data}
        // When the traveller has moved, the old list stays until the new one is loaded.
        isLoading={loading && !(isFollowing && data)}
        hasLocationError={hasLocationError}
        retry={fetch}
        shouldHaveFocus={shouldHaveFocus}
        bannersHeight={bannersHeight}
      />
    </PanelSheet>
  );
};
