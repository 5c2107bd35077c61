import { TICKET_EXPIRY_PREFIX } from '@/notifications/ids';

/** "103" followed by the end in seconds without its first three digits, since ids on Android are 32-bit integers. */
export const getNotificationIdForTicket = ({ validUntil }: { validUntil?: string | null }) =>
  `${TICKET_EXPIRY_PREFIX}${String(Math.floor(Date.parse(validUntil ?? '') / 1000)).slice(3)}`;

export const isNotificationIdForActiveTicket = (id: number | string) =>
  String(id).startsWith(String(TICKET_EXPIRY_PREFIX));
