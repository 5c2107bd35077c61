import { useLineAnnouncementsQuery } from '@/backend/graphqlOperations';
import { useRefetchLost } from '@/backend/useRefetchLost';
import { getUnseenAnnouncements } from '@/announcements/unseen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { safeParseISO } from '@/utils/dateUtils';
import { getSeenLineAnnouncements, markLineAnnouncementsSeen } from './store';

interface Question {
  lineId: string;
  /** ISO 8601; by default now. */
  timestamp?: string;
  /** Failed requests are repeated when this changes, that is with each new timetable. */
  arrived: unknown;
}

/** The announcements for a line, and those that weren't shown yet on a line or ride screen. */
export const useLineAnnouncements = ({ lineId, timestamp, arrived }: Question) => {
  const dispatch = useAppDispatch();
  const seenIds = useAppSelector(getSeenLineAnnouncements);
  const answer = useLineAnnouncementsQuery({
    variables: { input: { lineId, timestamp: safeParseISO(timestamp)?.toISOString() } },
    fetchPolicy: 'no-cache',
  });
  useRefetchLost(arrived, answer);
  const announcements = answer.data?.lineAnnouncements;
  const unseen = getUnseenAnnouncements(seenIds, announcements);
  return {
    announcements,
    unseen,
    markAllAsRead: () => dispatch(markLineAnnouncementsSeen((unseen ?? []).map(({ id }) => id))),
  };
};
