import { View } from 'react-native';
import type {
  ChangeLineEvent,
  Line,
  LineColors,
  NewLineEvent,
  RemoveLineEvent,
} from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { RouteChanged, TimetableChanged, ZappelIcon } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { LineBox } from '@/signs/LineBox';
import { getStartOfExploitationDay } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { ChangeRow } from './ChangeRow';
import { ContentLink } from './ContentLink';

interface Props<Event> {
  event: Event;
  line: Line;
  /** Adds a link to the new timetable. Not used in the pop-up. */
  navigateFromContent?: boolean;
}

/** The width of a line's badge, so that all labels are aligned. */
const besideBadges = { marginHorizontal: 7 };

/** Opens the timetable from the day of the change on, or today's if that has passed. */
const TimetableLink = ({ event, line }: Props<NewLineEvent | ChangeLineEvent>) => {
  const navigate = useNavigate();
  const open = () => {
    const start = getStartOfExploitationDay(event.timestamp ?? new Date());
    navigate({
      name: Screens.LINE,
      params: {
        entityNumber: line.entityNumber ?? 0,
        number: String(line.number ?? ''),
        directionCode: line.directionCode ?? '',
        timestamp: start > new Date() ? start.toISOString() : undefined,
      },
    });
  };
  return <ContentLink text={t('line_change_event_show_timetable')} onPress={open} />;
};

export const NewLineEventContent = ({ event, line, navigateFromContent = false }: Props<NewLineEvent>) => (
  <>
    <ChangeRow sign={<LineBox line={line} />} label={event.lineLabel} />
    <ChangeRow sign={<RouteChanged large style={besideBadges} />} label={event.routeLabel} />
    {navigateFromContent && !line.isFlex && (
      <ChangeRow sign={<TimetableChanged large style={besideBadges} />} label={event.timetableLabel}>
        <TimetableLink event={event} line={line} />
      </ChangeRow>
    )}
    {line.isFlex && (
      <ChangeRow sign={<ZappelIcon large style={besideBadges} />} label={event.zappelLabel ?? {}} />
    )}
  </>
);

export const RemoveLineEventContent = ({ event, line }: Props<RemoveLineEvent>) => (
  <ChangeRow sign={<LineBox line={line} />} label={event.lineLabel} />
);

interface Identity {
  numberPublic?: string | null;
  colors?: LineColors | null;
  description?: string | null;
}

const withoutGaps = (colors?: LineColors | null) =>
  Object.fromEntries(Object.entries(colors ?? {}).filter(([, color]) => color));

/** The line with an earlier or later name. Missing fields are taken from the current line. */
const NamedLine = ({ line, numberPublic, colors, description }: Identity & { line: Line }) => (
  <>
    <LineBox
      line={{
        ...line,
        numberPublic: numberPublic ?? line.numberPublic,
        colors: { ...line.colors, ...withoutGaps(colors) },
      }}
      showState={false}
    />
    <Text style={{ flex: 1 }}>{description ?? line.description}</Text>
  </>
);

const nameRow = { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16 } as const;

const hasPassed = (timestamp?: string | null) => Date.parse(timestamp ?? '') < Date.now();

const Renaming = ({ event, line }: Props<ChangeLineEvent>) => {
  const verb = hasPassed(event.timestamp)
    ? 'change_line_event_name_became'
    : 'change_line_event_name_becomes';
  return (
    <>
      <View style={nameRow}>
        <NamedLine
          line={line}
          numberPublic={event.oldLinePublicNr}
          colors={event.oldLineColors}
          description={event.oldLineDescription}
        />
      </View>
      <View style={nameRow}>
        <Text medium>{t(verb)}</Text>
        <NamedLine
          line={line}
          numberPublic={event.newLinePublicNr}
          colors={event.newLineColors}
          description={event.newLineDescription}
        />
      </View>
    </>
  );
};

export const ChangeLineEventContent = ({
  event,
  line,
  navigateFromContent = false,
}: Props<ChangeLineEvent>) => {
  const isRenamed = event.newLineColors || event.newLineDescription || event.newLinePublicNr;
  return (
    <>
      {isRenamed && <Renaming event={event} line={line} />}
      <ChangeRow sign={<RouteChanged large style={besideBadges} />} label={event.routeLabel} />
      <ChangeRow sign={<TimetableChanged large style={besideBadges} />} label={event.timetableLabel}>
        {navigateFromContent && <TimetableLink event={event} line={line} />}
      </ChangeRow>
    </>
  );
};
