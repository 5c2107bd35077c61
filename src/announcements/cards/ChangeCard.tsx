import { useTheme } from 'styled-components/native';
import { useNavigate } from '@/navigation/navigation';
import { AddedStop, ChangedStop, RemovedStop } from '@/shared/icons';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { LineBox } from '@/signs/LineBox';
import { LineBoxRow } from '@/signs/LineBoxRow';
import { getPropertyForLanguage } from '@/utils/translate';
import { changedLinesOf } from '../changes/changedLines';
import { screenOf, type ChangeEvent, type Subject } from '../changes/kinds';
import { AnnouncementCard } from './AnnouncementCard';
import { badgeColor, getColor } from './colors';
import { DateBadge } from './DateBadge';

const stopIcons: Partial<Record<string, typeof AddedStop>> = {
  ChangeStopEvent: ChangedStop,
  NewStopEvent: AddedStop,
  RemoveStopEvent: RemovedStop,
};

/** A new, changed or removed stop or line. Empty without the stop or line. */
export const ChangeCard = ({ event, stop, line }: Subject & { event: ChangeEvent }) => {
  const theme = useTheme();
  const navigate = useNavigate();
  const screen = screenOf(event, { stop, line });
  if (!screen) return null;
  const StopIcon = stopIcons[event.__typename ?? ''];
  const lines = event.__typename === 'ChangeStopEvent' ? changedLinesOf(event) : [];
  return (
    <AnnouncementCard
      color={getColor(event)}
      picture={StopIcon ? <StopIcon large /> : line && <LineBox line={line} />}
      title={getPropertyForLanguage(event.cardTitle)}
      accessibilityLabel={getPropertyForLanguage(event.cardAccessibilityLabel) || undefined}
      onPress={() => navigate(screen)}
      dates={
        <DateBadge
          text={getPropertyForLanguage(event.dateBadge)}
          background={badgeColor(theme, getColor(event))}
        />
      }
    >
      <PartialBoldText content={getPropertyForLanguage(event.cardDescription)} />
      {lines.length > 0 && <LineBoxRow accessible showAll lines={lines} />}
    </AnnouncementCard>
  );
};
