import { useLineAnnouncementsQuery } from '@/backend/graphqlOperations';
import { useRefetchLost } from '@/backend/useRefetchLost';
import { getUnseenAnnouncements } from '@/announcements/unseen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { safeParseISO } from '@/utils/dateUtils';
import { getSeenLineAnnouncements, markLineAnnouncementsSeen } from './store';

interface Question {
  lineId: string;
  /** ISO 8601; now where none was chosen. */
  timestamp?: string;
  /** The times beside them: with each new answer they are asked for again if they were lost. */
  arrived: unknown;
}

/** What is announced for a line, and what of it no screen of a line or ride has shown yet. */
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
