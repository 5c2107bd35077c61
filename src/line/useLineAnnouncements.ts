import { useLineAnnouncementsQuery } from '@/backend/graphqlOperations';
import { getUnseenAnnouncements } from '@/announcements/unseen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { safeParseISO } from '@/utils/dateUtils';
import { getSeenLineAnnouncements, markLineAnnouncementsSeen } from './store';

/** What is announced for a line, and what of it no screen of a line or ride has shown yet. */
export const useLineAnnouncements = (lineId: string, timestamp?: string) => {
  const dispatch = useAppDispatch();
  const seenIds = useAppSelector(getSeenLineAnnouncements);
  const { data, refetch } = useLineAnnouncementsQuery({
    variables: { input: { lineId, timestamp: safeParseISO(timestamp)?.toISOString() } },
    fetchPolicy: 'no-cache',
  });
  const announcements = data?.lineAnnouncements;
  const unseen = getUnseenAnnouncements(seenIds, announcements);
  return {
    announcements,
    unseen,
    markAllAsRead: () => dispatch(markLineAnnouncementsSeen((unseen ?? []).map(({ id }) => id))),
    /** Asks again for what did not come. */
    complete: () => {
      if (!announcements) refetch().catch(() => undefined);
    },
  };
};
