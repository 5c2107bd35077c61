import { clamp, formatISO } from 'date-fns';
import { format } from '@/utils/dateUtils';

/**
 * The date is sent as a time with the phone's offset. Noon UTC is the same day for the server in nearly all time
 * zones; where it isn't, the nearest time of the phone's own day is used.
 */
export const writeBirthday = (date: Date) => {
  const day = format(date, 'yyyy-MM-dd');
  const start = new Date(`${day}T00:00:00`);
  const end = new Date(`${day}T23:59:59`);
  return formatISO(clamp(`${day}T12:00:00Z`, { start, end }));
};
