import { useCallback, useContext, useLayoutEffect, useState } from 'react';
import { subMinutes } from 'date-fns';
import type { RouteResultStep } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { PanelContext } from '@/shared/PanelContext';
import type { PanelState } from '@/shared/panelStates';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useIsWide } from '@/shared/useIsWide';
import { safeParseISO } from '@/utils/dateUtils';
import { headerFavoriteButton } from './RouteFavoriteButton';
import { RouteMap } from './map/RouteMap';
import { RoutePanel } from './panel/RoutePanel';
import { openStepInMaps } from './map/polyline';
import { useCentering } from './map/useCentering';
import type { GenericStepStop } from './steps/stops';

/** A planned route on the map, with its steps in a panel. */
export const RouteScreen = ({ route: { params }, navigation }: ScreenProps<'ROUTE_DETAILS'>) => {
  const {
    route,
    routeInput,
    showDay = false,
    isDepartureFavorite = false,
    isArrivalFavorite = false,
  } = params;
  const navigate = useNavigate();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const { map, isCentered, center, leave } = useCentering();
  const [panelState, setPanelState] = useState<PanelState>('HALF');
  const isWide = useIsWide();
  // Beside the planner, whose map shows the route.
  const hasMap = useContext(PanelContext) !== 'beside';

  useLayoutEffect(
    () => navigation.setOptions({ headerRight: headerFavoriteButton(routeInput) }),
    [navigation, routeInput],
  );

  const changePanelState = (state: PanelState) => {
    setPanelState(state);
    if (state !== 'CLOSED') leave();
  };

  /** Opens the step on a map, or with a screen reader directions in the phone's map app. */
  const openStep = useCallback(
    (step: RouteResultStep) => {
      if (screenReaderEnabled) void openStepInMaps(step);
      else navigate({ name: Screens.ROUTE_STEP, params: { step } });
    },
    [navigate, screenReaderEnabled],
  );

  const openStop = useCallback(
    ({ id, timestamp, delayInMinutes = 0 }: GenericStepStop) => {
      if (!id) return;
      // Starts a little earlier, so that the planned vehicle is also listed if it is ahead of its timetable.
      const moment = safeParseISO(timestamp);
      const from = moment && subMinutes(moment, 1 + Math.max(0, -delayInMinutes)).toISOString();
      navigate({ name: Screens.STOP, params: { halteNummer: id, timestamp: from } });
    },
    [navigate],
  );

  return (
    <NonCenteredSceneContainer>
      {hasMap && <RouteMap ref={map} route={route} panelState={panelState} handlePanDrag={leave} />}
      <RoutePanel
        route={route}
        routeInput={routeInput}
        showDay={showDay}
        retrievedAt={params.retrievedAt}
        isDepartureFavorite={isDepartureFavorite}
        isArrivalFavorite={isArrivalFavorite}
        onPanelStateChanged={changePanelState}
        showUserRecenterButton={hasMap && (panelState === 'CLOSED' || isWide)}
        isUserLocationCentered={isCentered}
        onRecenterToUserLocation={() => void center()}
        onStepPress={openStep}
        onStopPress={openStop}
      />
    </NonCenteredSceneContainer>
  );
};
