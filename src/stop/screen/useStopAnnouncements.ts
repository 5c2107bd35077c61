import { useStopAnnouncementsQuery } from '@/backend/graphqlOperations';
import { useRefetchLost } from '@/backend/useRefetchLost';
import { getUnseenAnnouncements } from '@/announcements/unseen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getSeenStopAnnouncements, markStopAnnouncementsSeen } from '../store';

interface Question {
  stopId: string;
  /** ISO 8601; by default now. */
  timestamp?: string;
  /** True while the departures are loading. */
  skip: boolean;
  /** Failed requests are repeated when this changes, that is with each new answer for the departures. */
  arrived: unknown;
}

/** The announcements for a stop, and those that weren't shown yet. */
export const useStopAnnouncements = ({ stopId, timestamp, skip, arrived }: Question) => {
  const dispatch = useAppDispatch();
  const seenIds = useAppSelector(getSeenStopAnnouncements);
  const answer = useStopAnnouncementsQuery({
    variables: { input: { stopId, timestamp } },
    skip,
    fetchPolicy: 'no-cache',
  });
  useRefetchLost(arrived, answer);
  const announcements = answer.data?.stopAnnouncements;
  const unseen = getUnseenAnnouncements(seenIds, announcements);
  const markAllAsRead = () => dispatch(markStopAnnouncementsSeen((unseen ?? []).map(({ id }) => id)));
  return { announcements, unseen, markAllAsRead };
};
