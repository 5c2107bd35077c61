import {
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { Stop } from '@/backend/graphqlOperations';
import { LocationDialogs, type LocationObstacle } from '@/map/LocationDialogs';
import { isLocationConsentGiven } from '@/store/consents';
import { requestLocationPermission } from '@/store/devicePermissions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { NearbyStopsPanel, type NearbyStopsPanelCommands } from '../nearby/NearbyStopsPanel';
import { useIsLocationReady } from '@/store/locationReady';
import { SearchMap, type SearchMapCommands } from './SearchMap';

export interface StopsAroundCommands {
  /** Opens the panel with nearby stops completely. */
  raisePanel: () => void;
  /** Shows the search box again, which the raised panel covers. */
  lowerPanel: () => void;
  askForLocation: () => void;
}

interface Props {
  ref?: Ref<StopsAroundCommands>;
  onStopPress: (stop: Stop) => void;
  /** Search results replace the list. */
  isCovered: boolean;
  /** Search results also cover the map, which then doesn't update. */
  isMapCovered: boolean;
  /** The screen was opened to see nearby stops. */
  isPanelWanted: boolean;
  bannersHeight: number;
  /** Above the map and below the panel. */
  children: ReactNode;
}

const styles = StyleSheet.create({
  // Also removes it from the browser's tab order.
  covered: { visibility: 'hidden' } as ViewStyle,
});

/** The map of stops with the list of nearby ones. Asks for missing permissions. */
export const StopsAround = ({
  ref,
  onStopPress,
  isCovered,
  isMapCovered,
  isPanelWanted,
  bannersHeight,
  children,
}: Props) => {
  const dispatch = useAppDispatch();
  const map = useRef<SearchMapCommands>(null);
  const panel = useRef<NearbyStopsPanelCommands>(null);
  const isLocationReady = useIsLocationReady();
  const hasConsent = useAppSelector(isLocationConsentGiven);
  const wasAsked = useAppSelector(preferencesSelectors.isLocationPermissionPopupShown);
  const hasCircles = useAppSelector(preferencesSelectors.shouldShowDistanceCircles);
  const [isUserCentered, setUserCentered] = useState(false);
  const [obstacle, setObstacle] = useState<LocationObstacle>();

  useImperativeHandle(ref, () => ({
    raisePanel: () => panel.current?.snapToIndex(2),
    lowerPanel: () => {
      if (panel.current?.getSnapIndex() === 2) panel.current.snapToIndex(1);
    },
    askForLocation: () => setObstacle('not-allowed'),
  }));

  const askOnce = useEffectEvent(() => {
    if (hasConsent && !wasAsked) requestLocationPermission().catch(() => undefined);
  });
  useEffect(() => askOnce(), []);

  const getPanelIndex = useCallback(() => panel.current?.getSnapIndex() ?? 0, []);
  const goToTraveller = async () => {
    await map.current?.goToTraveller().catch(() => setObstacle('not-found'));
  };

  const pressLocation = async () => {
    if (!isLocationReady) return setObstacle('not-allowed');
    await goToTraveller();
    void logEvent('PRESS_GOTO_CURRENT_LOCATION_ON_MAP');
  };

  const pressCircles = () => {
    if (!isLocationReady) return setObstacle('not-allowed');
    dispatch(preferencesActions.setShowDistanceCircles(!hasCircles));
    if (hasCircles) {
      void logEvent('PRESS_HIDE_WALKINGDISTANCE_ON_SEARCH');
      return;
    }
    void logEvent('PRESS_SHOW_WALKINGDISTANCE_ON_SEARCH');
    map.current?.goToTraveller({ showsCircles: true }).catch(() => undefined);
  };

  const stopAsking = () => setObstacle(undefined);
  return (
    <>
      <View style={[StyleSheet.absoluteFill, isMapCovered && styles.covered]}>
        <SearchMap
          ref={map}
          onStopPress={onStopPress}
          onUserCenteredChange={setUserCentered}
          getPanelIndex={getPanelIndex}
        />
      </View>
      {children}
      {!isCovered && (
        <NearbyStopsPanel
          ref={panel}
          shouldHaveFocus={isPanelWanted}
          bannersHeight={bannersHeight}
          isUserLocationCentered={isUserCentered}
          onMyLocationPressed={pressLocation}
          areDistanceCirclesEnabled={hasCircles}
          onDistanceCirclesPressed={pressCircles}
        />
      )}
      <LocationDialogs obstacle={obstacle} onClose={stopAsking} onTryAgain={goToTraveller} />
    </>
  );
};
