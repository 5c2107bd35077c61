import type { ChangeStopEvent, NewStopEvent, RemoveStopEvent, Stop } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import {
  AddedStop,
  RemovedStop,
  VisuallyImpairedChanged,
  WheelchairAssistanceChanged,
  WheelchairChanged,
} from '@/shared/icons';
import { LinesChanged, LocationChanged, StopNameChanged, ZappelIcon } from '@/shared/moreIcons';
import { LineBoxRow } from '@/signs/LineBoxRow';
import { t } from '@/utils/translate';
import { changedLinesOf } from './changedLines';
import { ChangeRow } from './ChangeRow';
import { ContentLink } from './ContentLink';

const ALL_BOXES = 99;

export const NewStopEventContent = ({ event }: { event: NewStopEvent }) => (
  <>
    <ChangeRow sign={<AddedStop large />} label={event.stopLabel} />
    <ChangeRow sign={<ZappelIcon large />} label={event.zappelLabel} style={{ marginTop: 4 }} />
  </>
);

export const RemoveStopEventContent = ({ event }: { event: RemoveStopEvent }) => (
  <ChangeRow sign={<RemovedStop large />} label={event.stopLabel} />
);

interface Props {
  event: ChangeStopEvent;
  stop: Stop;
  /** Adds a link to the map of a moved stop. Not used in the pop-up. */
  navigateFromContent?: boolean;
}

export const ChangeStopEventContent = ({ event, stop, navigateFromContent = false }: Props) => {
  const navigate = useNavigate();
  const { newLocation } = event;
  const oldLocation = stop.coordinate;
  return (
    <>
      <ChangeRow sign={<StopNameChanged large />} label={event.nameLabel} />
      <ChangeRow sign={<LocationChanged large />} label={event.locationLabel}>
        {navigateFromContent && newLocation && oldLocation && (
          <ContentLink
            text={t('change_stop_event_show_location_on_map')}
            onPress={() =>
              navigate({
                name: Screens.CHANGE_STOP_LOCATION_MAP,
                params: { stop, oldLocation, newLocation },
              })
            }
          />
        )}
      </ChangeRow>
      <ChangeRow
        sign={<WheelchairAssistanceChanged large />}
        label={event.wheelchairAssistanceAccessibilityLabel}
      />
      <ChangeRow sign={<WheelchairChanged large />} label={event.wheelchairAccessibilityLabel} />
      <ChangeRow sign={<VisuallyImpairedChanged large />} label={event.visualAccessibilityLabel} />
      <ChangeRow sign={<LinesChanged large />} label={event.changedLinesLabel}>
        <LineBoxRow accessible boxLimit={ALL_BOXES} lines={changedLinesOf(event)} />
      </ChangeRow>
    </>
  );
};
