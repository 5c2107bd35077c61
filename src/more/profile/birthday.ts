import { clamp, formatISO } from 'date-fns';
import { format } from '@/utils/dateUtils';

/**
 * A day of birth is the same everywhere, but it is sent as a moment with the phone's offset. Noon in Greenwich names the
 * same day for the company; only at the far side of the world it is taken to the edge of the phone's own day.
 */
export const writeBirthday = (date: Date) => {
  const day = format(date, 'yyyy-MM-dd');
  const start = new Date(`${day}T00:00:00`);
  const end = new Date(`${day}T23:59:59`);
  return formatISO(clamp(`${day}T12:00:00Z`, { start, end }));
};
