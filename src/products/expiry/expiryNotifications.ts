import { TICKET_EXPIRY_PREFIX } from '@/notifications/ids';

/**
 * "103" and the end in seconds without its first three digits, so that the whole still fits the numbers by which
 * Android knows a notification.
 */
export const getNotificationIdForTicket = ({ validUntil }: { validUntil?: string | null }) =>
  `${TICKET_EXPIRY_PREFIX}${String(Math.floor(Date.parse(validUntil ?? '') / 1000)).slice(3)}`;

export const isNotificationIdForActiveTicket = (id: number | string) =>
  String(id).startsWith(String(TICKET_EXPIRY_PREFIX));
