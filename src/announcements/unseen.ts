import type { AnnouncementEvent, Announcements } from '@/backend/graphqlOperations';
import { isPresent } from '@/utils/typeGuards';
import { isChangeEvent } from './changes/kinds';

/** What may pop up: detours and disturbances are for those who look for them. */
export const filterSupportedAnnouncements = (item: AnnouncementEvent) =>
  isChangeEvent(item) ? item : undefined;

/** The changes that still have to pop up; undefined while nothing is known. */
export const getUnseenAnnouncements = (seenIds: string[], announcements?: Announcements | null) => {
  if (!announcements) return undefined;
  return [...(announcements.active ?? []), ...(announcements.future ?? [])]
    .map(filterSupportedAnnouncements)
    .filter(isPresent)
    .filter(({ id, allowPopup }) => allowPopup && !seenIds.includes(id));
};
