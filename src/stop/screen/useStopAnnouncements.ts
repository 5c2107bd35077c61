import { useStopAnnouncementsQuery } from '@/backend/graphqlOperations';
import { useRefetchLost } from '@/backend/useRefetchLost';
import { getUnseenAnnouncements } from '@/announcements/unseen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getSeenStopAnnouncements, markStopAnnouncementsSeen } from '../store';

interface Question {
  stopId: string;
  /** ISO 8601; now where none was chosen. */
  timestamp?: string;
  /** Nothing is asked while the board is still on its way. */
  skip: boolean;
  /** The departures: with each new answer the announcements are asked for again if they were lost. */
  arrived: unknown;
}

/** What is announced for a stop, and what of it no stop screen has shown yet. */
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
