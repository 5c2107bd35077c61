import type { AnnouncementEvent, Announcements } from '@/backend/graphqlOperations';
import { isPresent } from '@/utils/typeGuards';
import { isChangeEvent } from './changes/kinds';

/** Detours and disturbances are not shown in the pop-up. */
export const filterSupportedAnnouncements = (item: AnnouncementEvent) =>
  isChangeEvent(item) ? item : undefined;

/** The changes that weren't shown yet; undefined until the announcements are loaded. */
export const getUnseenAnnouncements = (seenIds: string[], announcements?: Announcements | null) => {
  if (!announcements) return undefined;
  return [...(announcements.active ?? []), ...(announcements.future ?? [])]
    .map(filterSupportedAnnouncements)
    .filter(isPresent)
    .filter(({ id, allowPopup }) => allowPopup && !seenIds.includes(id));
};
