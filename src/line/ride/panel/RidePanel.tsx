import { useCallback, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { AnnouncementBanner } from '@/announcements/AnnouncementBanner';
import type {
  Announcements,
  Line,
  RidePassage,
  RidesTimetable,
  RidesTimetableFetchReason,
  Stop,
} from '@/backend/graphqlOperations';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { PanelSheet } from '@/shared/PanelSheet';
import type { SheetIndex } from '@/shared/Sheet';
import { SheetScrollView } from '@/shared/SheetScroll';
import { LiveContext } from '@/signs/LiveContext';
import { RetrievedAt } from '@/signs/RetrievedAt';
import { panelStates, type PanelState } from '@/shared/panelStates';
import { getHighlightedIndex } from '../../nextStop';
import type { FollowedRide } from '../alarm/alarmAt';
import { RidePanelContent } from '../stops/RidePanelContent';
import { RideScreenSkeleton } from '../stops/RideScreenSkeleton';
import type { BannerType } from '../useLiveRide';
import type { RideContent } from '../useRideTimetable';
import { RideFailure } from './RideFailure';
import { RidePanelContext } from './RidePanelContext';
import { RidePanelHandle } from './RidePanelHandle';
import { RidePanelHeader } from './RidePanelHeader';
import { ScrollToHighlightedButton } from './ScrollToHighlightedButton';
import { useNextStopScroll } from './useNextStopScroll';
import { usePanelMovement } from './usePanelMovement';

interface Props {
  rideId?: string;
  line?: Line | null;
  announcements?: Announcements | null;
  ride?: RidesTimetable | null;
  error?: Error;
  content: RideContent;
  /** Also during a refresh, while the last times are shown. */
  isLoading: boolean;
  /** When the times were received, if they are no longer being refreshed. */
  heldSince?: Date;
  bannerType?: BannerType;
  showRecenterButton: boolean;
  onRecenterMap: () => void;
  onRefresh: (fetchReason: RidesTimetableFetchReason) => void;
  onPanelStateChanged: (state: PanelState) => void;
  onBack: () => void;
  onPressStop: (stop: Stop) => void;
  /** Called by the line in the header, with the time of the ride's first departure. */
  onPressLine: (line: Line, timestamp?: string) => void;
  /** Called by the button below the last stop. */
  onPressTimetable: (line: Line) => void;
  followed?: FollowedRide;
  isVehicleSeen?: boolean;
}

const visibleParts = [undefined, 0.7, 0.98];
const HANDLE = 24;
const noPassages: RidePassage[] = [];

const styles = StyleSheet.create({
  up: { position: 'absolute', top: 16, right: 16 },
  down: { position: 'absolute', bottom: 16, right: 16 },
  body: { flex: 1 },
});

/** The stops of a ride, in a sheet above the map. */
export const RidePanel = ({
  rideId,
  line,
  announcements,
  ride,
  error,
  content,
  isLoading,
  heldSince,
  bannerType,
  showRecenterButton,
  onRecenterMap,
  onRefresh,
  onPanelStateChanged,
  onBack,
  onPressStop,
  onPressLine,
  onPressTimetable,
  followed,
  isVehicleSeen,
}: Props) => {
  const { panel } = useTheme().rideScreen;
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const [position, setPosition] = useState<number>();
  const { isMoving, followDrag } = usePanelMovement();
  const [screenHeight, setScreenHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(0);

  const passages = (content === 'timetable' && ride?.passages) || noPassages;
  const highlightedIndex = getHighlightedIndex(passages);
  const visiblePart = visibleParts[position ?? 1];
  const visibleHeight =
    visiblePart && screenHeight ? screenHeight * visiblePart - headerHeight - HANDLE : undefined;
  const nextStop = useNextStopScroll({ highlightedIndex, count: passages.length, visibleHeight });

  const refocus = () => {
    nextStop.scrollToHighlighted();
    onRecenterMap();
  };
  const isHighest = position === 2;
  const renderHandle = useCallback(
    (index: SheetIndex) => <RidePanelHandle animatedIndex={index} isHighest={isHighest} />,
    [isHighest],
  );
  const isRideCancelled = ride?.isRideCancelled ?? false;
  const hidesVehicle = isRideCancelled || content === 'failed';
  const context = {
    rideId,
    ride: hidesVehicle ? undefined : ride,
    isVehicleSeen,
    line,
    bannerType: hidesVehicle ? undefined : bannerType,
    showRecenterButton,
    refocus,
  };

  return (
    <RidePanelContext value={context}>
      <View
        pointerEvents="box-none"
        style={StyleSheet.absoluteFill}
        onLayout={({ nativeEvent }) => setScreenHeight(nativeEvent.layout.height)}
      >
        <PanelSheet
          name="RidePanel"
          index={1}
          snapPoints={[headerHeight ? headerHeight + HANDLE : '25%', '70%', '98%']}
          backgroundStyle={{ backgroundColor: panel.background }}
          renderHandle={renderHandle}
          onChange={index => {
            setPosition(index);
            onPanelStateChanged(panelStates[index]!);
          }}
          onDragChange={followDrag}
        >
          <RidePanelHeader
            line={line}
            ride={ride}
            isLoading={isLoading}
            content={content}
            onPressLine={onPressLine}
            onRefresh={() => onRefresh('REFRESH_BUTTON')}
            onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
          />
          <View style={styles.body}>
            {content !== 'failed' && <RetrievedAt date={heldSince} />}
            {content === 'loading' && <RideScreenSkeleton />}
            {content === 'failed' && (
              <RideFailure
                error={error}
                hasShown={Boolean(ride)}
                line={line}
                onBack={onBack}
                onTryAgain={() => onRefresh('ERROR_STATE_REFRESH_BUTTON')}
              />
            )}
            {passages.length > 0 && (
              <SheetScrollView
                {...nextStop.listProps}
                showsVerticalScrollIndicator={false}
                style={screenReaderEnabled && { maxHeight: visibleHeight }}
              >
                <AnnouncementBanner
                  line={line}
                  announcements={announcements}
                  analyticsEvent="PRESS_DISRUPTIONS_RIDE_BANNER"
                  onLayout={({ nativeEvent }) => nextStop.updateHeadHeight(nativeEvent.layout.height)}
                />
                <LiveContext value={!heldSince}>
                  <RidePanelContent
                    line={line}
                    passages={passages}
                    isRideCancelled={isRideCancelled}
                    highlightedIndex={highlightedIndex}
                    updateHeightAtIndex={nextStop.updateHeightAtIndex}
                    followed={followed}
                    onPressStop={onPressStop}
                    onPressTimetable={onPressTimetable}
                  />
                </LiveContext>
              </SheetScrollView>
            )}
            <ScrollToHighlightedButton
              visual="UP"
              isVisible={nextStop.position === 'UP' && position !== 0}
              onPress={refocus}
              style={styles.up}
            />
          </View>
        </PanelSheet>
        <ScrollToHighlightedButton
          visual="DOWN"
          isVisible={nextStop.position === 'DOWN' && position !== 0 && !isMoving}
          onPress={refocus}
          style={styles.down}
        />
      </View>
    </RidePanelContext>
  );
};
