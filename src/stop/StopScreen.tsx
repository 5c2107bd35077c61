import { Suspense, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { AnnouncementBanner } from '@/announcements/AnnouncementBanner';
import { AnnouncementsDialog } from '@/announcements/AnnouncementsDialog';
import { useRefetchLost } from '@/backend/useRefetchLost';
import type { StopPassage } from '@/backend/graphqlOperations';
import type { LocationObstacle } from '@/map/LocationDialogs';
import { prepareMap } from '@/map/prepareMap';
import type { ScreenProps } from '@/navigation/navigation';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import type { PanelState } from '@/shared/panelStates';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useAfterFirstScreen } from '@/shared/startOrder';
import { getLocation } from '@/store/location';
import { isLocationReady } from '@/store/locationReady';
import { getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { untilPainted } from '@/utils/untilPainted';
import type { DepartureListCommands } from './list/DepartureList';
import type { StopMapCommands } from './map/StopMap';
import { StopPanel } from './panel/StopPanel';
import { headerFavoriteButton } from './screen/StopFavoriteButton';
import { useMoment } from './screen/useMoment';
import { usePickerPrompt } from './screen/usePickerPrompt';
import { useStop } from './screen/useStop';
import { useStopAnnouncements } from './screen/useStopAnnouncements';
import { useStopVisits } from './screen/useStopVisits';

const logger = createLogger('StopScreen');

// Loaded separately, since the departures can be read without them.
const StopMap = lazyWithRetry(async () => {
  // React may render the map before the browser has painted the departures.
  await untilPainted();
  prepareMap();
  return (await import('./map/StopMap')).StopMap;
});
const LocationDialogs = lazyWithRetry(async () => (await import('@/map/LocationDialogs')).LocationDialogs);
const RTPickerModal = lazyWithRetry(async () => (await import('./RTPickerModal')).RTPickerModal);

export const StopScreen = ({ route, navigation }: ScreenProps<'Stop'>) => {
  // Pressing another stop on the map changes these parameters, and with them the page's address.
  const { halteNummer: stopId, timestamp, stop: given } = route.params;
  const map = useRef<StopMapCommands>(null);
  const board = useRef<DepartureListCommands>(null);
  const moment = useMoment(timestamp);
  const [panelState, setPanelState] = useState<PanelState>('HALF');
  const [departures, setDepartures] = useState<StopPassage[]>();
  const [isUserCentered, setUserCentered] = useState(false);
  const [obstacle, setObstacle] = useState<LocationObstacle>();
  const [isPicking, setPicking] = usePickerPrompt();
  // The map takes as long to create as everything else, so it waits for the departures, up to a second.
  const isLate = useAfterFirstScreen();

  const { stop: found, answer, isMissing } = useStop(stopId, moment.date);
  useRefetchLost(departures, answer);
  // `given` may still be the stop that was shown before.
  const stop = [found, given].find(known => known?.id === stopId);
  useStopVisits(stop, departures);
  const [isBoardThere, setBoardThere] = useState(false);
  // Once mounted it stays, also when another stop or day is loading.
  if (!isBoardThere && (isMissing || (stop && (departures || isLate)))) setBoardThere(true);
  const { announcements, unseen, markAllAsRead } = useStopAnnouncements({
    stopId,
    timestamp: moment.chosen?.toISOString(),
    skip: !isBoardThere,
    arrived: departures,
  });

  useEffect(() => {
    const title = t('stop_title');
    // The title of the browser's tab.
    navigation.setOptions({
      title: stop?.name ?? title,
      headerTitle: title,
      headerRight: headerFavoriteButton(stopId, stop),
    });
  }, [navigation, stopId, stop]);

  const centerOnUser = useCallback(async () => {
    if (!isLocationReady(getState())) return setObstacle('not-allowed');
    try {
      map.current?.moveToUserLocation(await getLocation());
      setUserCentered(true);
    } catch (failure) {
      logger.warn('error recentering to location', failure);
      setObstacle('not-found');
    }
  }, []);

  // Memoised, since the map needn't render with each refresh of the departures.
  const stopMap = useMemo(
    () => (
      <Suspense fallback={null}>
        <StopMap
          ref={map}
          currentStop={stop}
          panelState={panelState}
          onStopPress={pressed => navigation.setParams({ halteNummer: pressed.id, stop: pressed })}
          onPanDrag={() => setUserCentered(false)}
        />
      </Suspense>
    ),
    [stop, panelState, navigation],
  );

  return (
    <NonCenteredSceneContainer>
      {isBoardThere && stopMap}
      <StopPanel
        key={timestamp}
        ref={board}
        currentStopId={stopId}
        stop={stop}
        isStopMissing={isMissing}
        moment={moment}
        banner={
          <AnnouncementBanner
            stop={stop}
            announcements={announcements}
            analyticsEvent="PRESS_DISRUPTIONS_STOP_BANNER"
          />
        }
        onDeparturesUpdate={setDepartures}
        onShowPersonalizeModal={() => setPicking(true)}
        onPanelStateChanged={setPanelState}
        onPressCenterUserLocation={centerOnUser}
        isUserLocationCentered={isUserCentered}
      />
      {unseen && stop && !isPicking && (
        <AnnouncementsDialog announcements={unseen} stop={stop} onMarkAllAsRead={markAllAsRead} />
      )}
      {obstacle && (
        <Suspense fallback={null}>
          <LocationDialogs
            obstacle={obstacle}
            onClose={() => setObstacle(undefined)}
            onTryAgain={centerOnUser}
          />
        </Suspense>
      )}
      {isPicking && (
        <Suspense fallback={null}>
          <RTPickerModal
            visible={isPicking}
            cancel={() => setPicking(false)}
            onSelect={() => {
              setPicking(false);
              board.current?.scrollToStart();
            }}
          />
        </Suspense>
      )}
    </NonCenteredSceneContainer>
  );
};
