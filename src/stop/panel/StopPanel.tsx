import {
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';
import type { Stop, StopPassage } from '@/backend/graphqlOperations';
import { getConfig, getRealtimeStopUpdateInterval } from '@/config/remoteConfig';
import type { Visualisation } from '@/signs/dateTimeStrings';
import { useIsFocused } from '@/navigation/useIsFocused';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { PanelSheet } from '@/shared/PanelSheet';
import type { SheetIndex } from '@/shared/Sheet';
import { useInterval } from '@/shared/sharedHooks';
import { isDeparted } from '@/signs/departures';
import { LiveContext } from '@/signs/LiveContext';
import { RetrievedAt } from '@/signs/RetrievedAt';
import { useCardPassages } from '@/signs/StopPassages';
import { useOpenAllLines, useOpenLine } from '@/signs/useOpenLine';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { panelStates, type PanelState } from '@/shared/panelStates';
import { DepartureList, type DepartureListCommands } from '../list/DepartureList';
import { StopHeader } from '../StopHeader';
import type { StopMoment } from '../screen/useMoment';
import { StopPanelContext } from '../StopPanelContext';
import { boardWindow } from './boardWindow';
import { StopPanelHandle } from './StopPanelHandle';
import { useTimetable } from './useTimetable';

interface Props {
  ref?: Ref<DepartureListCommands>;
  currentStopId: string;
  stop?: Stop | null;
  /** The stop couldn't be loaded, or doesn't exist. */
  isStopMissing: boolean;
  moment: StopMoment;
  /** Between the header and the departures. */
  banner?: ReactNode;
  onDeparturesUpdate: (departures?: StopPassage[]) => void;
  onShowPersonalizeModal: () => void;
  onPanelStateChanged: (state: PanelState) => void;
  onPressCenterUserLocation: () => void;
  isUserLocationCentered: boolean;
}

const REVEALED_AT_ONCE = 3;
const LOW = 540;

/** A stop's departures, in a sheet above the map. */
export const StopPanel = ({
  ref,
  currentStopId,
  stop,
  isStopMissing,
  moment,
  banner,
  onDeparturesUpdate,
  onShowPersonalizeModal,
  onPanelStateChanged,
  onPressCenterUserLocation,
  isUserLocationCentered,
}: Props) => {
  const openLine = useOpenLine();
  const openAllLines = useOpenAllLines();
  const isFocused = useIsFocused();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const showsLastStops = useAppSelector(preferencesSelectors.areLastStopsVisible);
  const [revealed, setRevealed] = useState({ stopId: currentStopId, count: 0 });
  const [position, setPosition] = useState(1);
  /** In a low window (zoomed, or a phone in landscape) the header scrolls with the departures. */
  const isLow = useWindowDimensions().height < LOW;
  const [barHeight, setBarHeight] = useState(0);

  const { date, mode } = moment;
  const skip = Boolean(stop?.isRemoved || stop?.redirectId);
  const timetable = useTimetable({ stopId: currentStopId, chosen: moment.chosen, skip });
  const { passages, heldSince, loading, hasError, isFetching, refreshNow } = timetable;

  const cardPassages = useCardPassages(currentStopId);
  // Else the answer would move its departures, by last stops between them or without the marker above them.
  const startsWithCard = mode === 'now' && !showsLastStops && !isLow;
  const earlier = revealed.stopId === currentStopId ? revealed.count : 0;
  // Undefined for the present, which changes with every refresh and would render the list twice.
  const from = mode === 'date' ? date : undefined;
  const board = useMemo(() => passages && boardWindow(passages, from, earlier), [passages, from, earlier]);
  const known = board?.passages ?? (startsWithCard ? cardPassages : undefined);
  const shown = useMemo(
    () =>
      known?.filter(passage => (showsLastStops || !passage.isLastStop) && !(isLow && isDeparted(passage))),
    [known, showsLastStops, isLow],
  );
  const departures = board && shown;
  const report = useEffectEvent(onDeparturesUpdate);
  useEffect(() => report(departures), [departures]);

  useInterval(() => {
    if (!loading && isFocused && !skip) moment.followClock();
  }, getRealtimeStopUpdateInterval(getConfig()));

  const changeDate = (chosen: Date, chosenMode: Visualisation, reset: boolean) => {
    if (chosen === date) return;
    if (reset) setRevealed({ stopId: currentStopId, count: 0 });
    moment.choose(chosen, chosenMode);
    void timetable.changeMoment(chosen, reset);
  };

  const measureBar = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setBarHeight(nativeEvent.layout.height),
    [],
  );
  const renderHandle = useCallback(
    (index: SheetIndex) => <StopPanelHandle animatedIndex={index} position={position} />,
    [position],
  );
  const context = useMemo(
    () => ({ stop, departures, isUserLocationCentered, onPressCenterUserLocation }),
    [stop, departures, isUserLocationCentered, onPressCenterUserLocation],
  );

  const head = (
    <>
      <StopHeader
        id={currentStopId}
        title={stop?.name ?? (isStopMissing ? currentStopId : '')}
        stop={stop}
        date={date}
        visualisation={mode}
        isRefreshing={loading}
        onSetDate={changeDate}
        onLinePressed={openLine}
        onOpenAllLines={openAllLines}
        onRefreshPress={() => {
          void logEvent('PRESS_REFRESH_STOP');
          void refreshNow('REFRESH_BUTTON', hasError || !passages);
        }}
        onStopBarLayout={measureBar}
      />
      {banner}
      {!skip && <RetrievedAt date={heldSince} />}
    </>
  );

  return (
    <StopPanelContext value={context}>
      <PanelSheet
        name="StopPanel"
        index={1}
        snapPoints={
          screenReaderEnabled ? ['98%', '98%', '98%'] : [barHeight ? barHeight + 24 : '25%', '70%', '98%']
        }
        onChange={index => {
          setPosition(index);
          onPanelStateChanged(panelStates[index]!);
        }}
        renderHandle={renderHandle}
      >
        {!isLow && head}
        <LiveContext value={!heldSince}>
          <DepartureList
            // A new list, since the header's jump into the old one would count as scrolling.
            key={isLow ? 'low' : 'high'}
            ref={ref}
            header={isLow ? head : undefined}
            results={departures}
            cardPassages={board ? undefined : shown}
            date={date}
            dateTimeVisualisation={mode}
            stopId={currentStopId}
            stop={stop}
            isFetching={isFetching}
            hasError={hasError}
            hasMorePassagesToShow={board?.hasMore ?? false}
            showMoreItems={() => setRevealed({ stopId: currentStopId, count: earlier + REVEALED_AT_ONCE })}
            onRefreshPress={async reason => {
              if (skip) return;
              if (reason === 'PULL_TO_REFRESH') void logEvent('PULL_TO_REFRESH_STOP');
              await refreshNow(reason, true);
            }}
            onChangeTimestamp={changeDate}
            showPersonalizeModal={onShowPersonalizeModal}
          />
        </LiveContext>
      </PanelSheet>
    </StopPanelContext>
  );
};
