import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { AnnouncementBanner } from '@/announcements/AnnouncementBanner';
import { AnnouncementsDialog } from '@/announcements/AnnouncementsDialog';
import type { ScreenProps } from '@/navigation/navigation';
import type { LineScreenParams } from '@/navigation/params';
import { hapticSuccess } from '@/shared/haptics';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { ZappelCTACard } from '@/shared/ZappelCTACard';
import { getDirectionCode, getLineGroupId, getLineId } from '@/signs/getLineGroupId';
import { LineHeader } from '@/signs/LineHeader';
import { RetrievedAt } from '@/signs/RetrievedAt';
import { useOpenRide } from '@/signs/useOpenRide';
import { useOpenStop } from '@/signs/useOpenStop';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';
import { lineScreenState } from './day/lineScreenState';
import { headerFavoriteButton } from './day/LineFavoriteButton';
import { LineRemovedState } from './day/LineRemovedState';
import {
  LineErrorState,
  LineLastInPlanningState,
  LineNextInPlanningState,
  NoServiceState,
} from './day/notices';
import { useLineDay } from './day/useLineDay';
import { useLineAnnouncements } from './useLineAnnouncements';
import { LineScreenSkeleton } from './timetable/LineScreenSkeleton';
import { TimetableGrid } from './timetable/TimetableGrid';

type Props = ScreenProps<'Line'>;

const isComplete = ({ entityNumber, number, directionCode }: Partial<LineScreenParams> = {}) =>
  [entityNumber, number, directionCode].every(part => isPresent(part) && part !== '');

export const LineScreen = (props: Props) => {
  const { route, navigation } = props;
  const isKnown = isComplete(route.params);
  useEffect(() => {
    if (!isKnown) navigation.goBack();
  }, [isKnown, navigation]);
  return isKnown ? <LineDay {...props} /> : null;
};

/** The line and the date are only kept in the screen's parameters, so that the page's address is always right. */
const LineDay = ({ route, navigation }: Props) => {
  const { params } = route;
  const openStop = useOpenStop();
  const openRide = useOpenRide();
  const { entityNumber, number, timestamp, visualisation = timestamp ? 'date' : 'now' } = params;
  const lineId = getLineId(params);
  const lineGroupId = getLineGroupId(entityNumber, number);
  const day = useLineDay(lineId, timestamp);
  const { date, line, grid, namedLine } = day;
  const isFlex = params.isFlex || !!line?.isFlex;
  const content = lineScreenState({ ...day, isFlex });
  const { announcements, unseen, markAllAsRead } = useLineAnnouncements({ lineId, timestamp, arrived: grid });
  const banner = (
    <AnnouncementBanner
      line={line}
      announcements={announcements}
      analyticsEvent="PRESS_DISRUPTIONS_LINE_BANNER"
    />
  );
  const otherDirection = line?.lineIdInOtherDirection;

  const logVisit = useEffectEvent(() =>
    logEvent('VIEW_LINE', { id: number, entityNumber, lineNumber: number, directionCode: lineId }),
  );
  useEffect(() => void logVisit(), []);

  const { numberPublic, description } = line ?? {};
  useLayoutEffect(() => {
    const title = t(isFlex ? 'flex_screen_title' : 'line_title');
    navigation.setOptions({
      // The title of the browser's tab.
      title: [title, numberPublic, description].filter(Boolean).join(' '),
      headerTitle: title,
      headerRight: headerFavoriteButton(lineGroupId, numberPublic),
    });
  }, [navigation, isFlex, lineGroupId, numberPublic, description]);

  const show = (moment?: string) => navigation.setParams({ timestamp: moment, visualisation });
  const switchDirection = (otherId: string) => {
    if (!timestamp) day.leaveAt(new Date());
    navigation.setParams({ directionCode: getDirectionCode(otherId, params) });
    hapticSuccess();
  };

  return (
    <NonCenteredSceneContainer
      backgroundColor={isFlex || line?.isRemoved ? 'screen.background' : 'lineScreen.background'}
    >
      <LineHeader
        line={namedLine}
        showTransportType={false}
        date={date}
        setDate={(chosen, mode) => {
          if (mode === 'now') day.leaveAt(chosen);
          show(mode === 'now' ? undefined : chosen.toISOString());
        }}
        initialVisualisation={visualisation}
        loading={day.isLoading}
        onRefresh={() => {
          day.refresh();
          void logEvent('PRESS_REFRESH_LINE');
        }}
        onLineDirectionSwitch={otherDirection ? () => switchDirection(otherDirection) : undefined}
      />
      <RetrievedAt date={day.heldSince} />
      {line && content !== 'loading' && content !== 'timetable' && banner}
      {content === 'removed' && line && <LineRemovedState line={line} date={date} />}
      {content === 'flex' && (
        <ScrollView contentContainerStyle={{ padding: 16 }}>
          <ZappelCTACard />
        </ScrollView>
      )}
      {content === 'failed' && <LineErrorState onTryAgain={day.refresh} />}
      {content === 'loading' && <LineScreenSkeleton />}
      {content === 'startsLater' && line?.nextInPlanning && (
        <LineNextInPlanningState
          currentSearchDate={date}
          nextInPlanningDate={line.nextInPlanning}
          onPress={() => show(line.nextInPlanning ?? undefined)}
        />
      )}
      {content === 'notPlannedYet' && line?.lastInPlanning && (
        <LineLastInPlanningState lastInPlanningDate={line.lastInPlanning} />
      )}
      {content === 'timetable' && line && (
        <TimetableGrid
          line={line}
          rows={grid?.rows ?? []}
          head={banner}
          onPressStop={openStop}
          onPressRide={openRide}
        />
      )}
      {content === 'noService' && <NoServiceState date={date} />}
      {unseen && line && (
        <AnnouncementsDialog announcements={unseen} line={line} onMarkAllAsRead={markAllAsRead} />
      )}
    </NonCenteredSceneContainer>
  );
};
